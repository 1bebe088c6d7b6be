/*
 * Holds the character's life cycle and decides which movement controller drives him. OnCreate ties
 * game modes to controllers, CheckGameMode looks up the one for the present mode, and
 * ChangeActiveController hands over to it. The other parts of the class send their moves, hits and
 * deaths to ActiveController, so it has to be set before any of them runs. Invulnerability is a
 * flag here, which a routine can clear after a time.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>How the character moves in each mode of the game. In one that is missing here he goes on as before.</summary>
    private readonly Dictionary<GameMode, MovementController> controllers = [];

    protected override void OnCreate()
    {
        cameraImpulseSource = Node.GetBelow<ImpulseSource>(inactive: true);
        MyTransform = Node;
        Model = Node.Get<ModelJoint>()!;
        ActiveController = BasicRunner;
        controllers[GameMode.Default] = BasicRunner;
        controllers[GameMode.WallRun] = WallRunner;
        controllers[GameMode.SuperHero] = SuperHeroRunner;
        // The controllers may not be made yet: nothing of theirs is called.
        foreach (MovementController controller in controllers.Values) controller.Enabled = false;
    }

    protected override void OnStart()
    {
        SetState(PlayerState.Alive);
        SetItemHighJumpEnabled(false);
        MainModel.LocalScale = new Vector3(LaneObject.General.CharacterScale);
    }

    /// <summary>
    /// The controller has its turn before the keys are read, and keys count only while input
    /// reaches the run.
    /// </summary>
    protected override void OnFrame()
    {
        ActiveController.SlowStart();
        if (InputActions.instance.Live()?.ReachesRun == true) CheckKeyboardInput();
    }

    /// <summary>Only who is alive uses up his energies.</summary>
    private void SetState(PlayerState state)
    {
        State = state;
        EnergyController energies = LevelController.instance!.energyController;
        if (state == PlayerState.Alive) energies.SetEnergyValue(EnergyType.Power, LaneObject.General.MaxPower);
        energies.paused = state != PlayerState.Alive;
    }

    public void EnableCharacter()
    {
        Enabled = true;
        // He starts from the basic runner, and CheckGameMode then switches on whatever the mode
        // asks for.
        ActiveController = BasicRunner;
        PreviousController = null;
        IsInvulnerable = holdInProgress = false;
        CheckGameMode(0);
    }

    public void DisableCharacter()
    {
        DisableAllControllers();
        Enabled = false;
        // The model; it may have leant forward.
        MyTransform.Child(2).Euler = Vector3.Zero;
    }

    public void DisableAllControllers()
    {
        foreach (MovementController controller in controllers.Values) controller.DisableController();
        // No mode of the game leads to some of them.
        if (ActiveController.Enabled) ActiveController.DisableController();
    }

    /// <summary>Chooses how the character moves; the change takes that much of the road.</summary>
    public void CheckGameMode(float distance)
    {
        // Holds are turned off for every mode first; only the basic runner may turn them on again
        // below.
        InputActions.instance!.ProcessHolds = InputActions.instance.ProcessHoldAfterSwipe = false;
        if (!controllers.TryGetValue(LevelController.instance!.CurrentGameMode, out MovementController? next)) return;
        // The super hero keeps the curve of the road as it is; the others bring their own.
        ChangeActiveController(next, distance, changeCurve: next != SuperHeroRunner);
        ShowShadow(next == BasicRunner);
        if (next == WallRunner) WallRunner.allowTwoSides = false;
        if (next == BasicRunner) BasicRunner.CheckEnableProcessHolds();
    }

    private void ShowShadow(bool visible)
    {
        if (Shadow != null) Shadow.Active = visible;
    }

    public void ChangeActiveController(MovementController next, float distance, bool changeCurve)
    {
        MovementController? before = ActiveController.Live();
        // The old controller stops before the new one starts, so that the two do not move him
        // together.
        if (before != null && before != next) before.DisableController();
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"ChangeActiveController from {before.Live()?.GetType().Name} to {next.GetType().Name} HitCount {next.HitCount}");
        PreviousController = before;
        ActiveController = next;
        // The lane has to be handed over before EnableController, which may already need it.
        if (before != null) next.CurrentLane = before.CurrentLane;
        // Asking again for a controller that is running does not restart it and leaves the curve
        // alone.
        if (next.Enabled) return;
        next.EnableController(distance);
        if (changeCurve) LevelController.instance!.curveController.ChangeCurveSettings(next.GetCurveSettings());
    }

    public void SetInvulnerable(float duration) => SetInvulnerable(value: true, duration);

    /// <summary>Without a duration the character stays as he is set.</summary>
    public void SetInvulnerable(bool value, float duration)
    {
        // An older routine has to go first, or its end would clear the flag in the middle of the
        // new time.
        Routines.Shared.Kill(InvulnerabilityHandle);
        // A value of false takes effect at once, whatever the duration.
        if (value && duration > 0) InvulnerabilityHandle = Routines.Shared.Run(InvulnerabilityRoutine(duration));
        else IsInvulnerable = value;
    }

    private IEnumerator<Wait> InvulnerabilityRoutine(float duration)
    {
        // The time of the present frame counts already. With a duration of 0.05 and frames of
        // 0.02, the passes at 0.02 and 0.04 set the flag, and 0.06 ends the loop and clears it.
        for (float elapsed = Time.Delta; elapsed < duration; elapsed += Time.Delta)
        {
            IsInvulnerable = true;
            yield return Wait.NextFrame;
        }
        IsInvulnerable = false;
    }
}
