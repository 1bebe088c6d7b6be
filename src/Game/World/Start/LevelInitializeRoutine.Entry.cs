namespace Game;

// How the player comes into the run: out of the menu's building, or down from the sky.
internal sealed partial class LevelInitializeRoutine
{
    /// <summary>The node of the building, which opens like a door.</summary>
    private const string Station = "KivBase";
    /// <summary>The camera leaves the menu when the player has walked so much of the way.</summary>
    private const float CameraLeaves = 0.7f;
    /// <summary>Seconds until the camera no longer sees the floor before the player, where the street's paving takes its place.</summary>
    private const float CameraLooksAway = 0.3f;
    // After so many seconds and frames the run begins wherever the camera is.
    private const float CameraSeconds = 5;
    private const int CameraFrames = 150;
    /// <summary>However slow the computer is, a frame counts for no more.</summary>
    private const float LongestFrame = 0.33f;
    private const float AnimatorSeconds = 2;

    private RoutineHandle cameraLeaves;

    /// <summary>What the open door shows of the street at first.</summary>
    private const float FirstSight = 60;

    private bool IsStreetInSight => level.ActiveBlocks.Exists(static block => block.IsBlockActivated && block.Position.Z >= FirstSight);

    private static List<Node> StationObjects => Main.instance!.LoadingScreenObjects;

    private void WalkToTheDoor()
    {
        float seconds = Player.PlayAnimation("MoveToPos", RunnerClips.MoveToPosition);
        Player.MyAnimator.Unscaled = true;
        Player.MyAnimator.SetTrigger(MovementController.PrepareID);
        if (Player.CapeAnimator != null) Player.CapeAnimator.Unscaled = true;
        Player.SetCapeTrigger(MovementController.PrepareID);
        cameraLeaves = Routines.Shared.Run(MoveCamera(CameraLeaves * seconds));

        static IEnumerator<Wait> MoveCamera(float delay)
        {
            yield return Wait.RealSeconds(delay);
            CameraController.instance.Live()?.ActivateMiddleCamera();
            yield return Wait.RealSeconds(CameraLooksAway);
        }
    }

    /// <summary>The door opens while the camera comes round the player.</summary>
    private IEnumerable<Wait> LeaveStation()
    {
        CameraController cameras = CameraController.instance!;
        float seconds = CameraSeconds;
        for (int frames = CameraFrames; ; frames--)
        {
            bool turns = cameras.ActiveCamera == cameras.Middle, waits = seconds >= 0 || frames >= 0;
            bool opens = (turns || !waits) && OpenDoors();
            if (!opens && (!waits || turns && !cameras.rigBrain.IsBlending)) break;
            yield return Wait.NextFrame;
            Pump();
            seconds -= MathF.Min(LongestFrame, Time.UnscaledDelta);
        }
    }

    /// <summary>The street's light comes in as the door opens. False when all is open.</summary>
    private bool OpenDoors()
    {
        bool opens = false;
        float progress = 0;
        foreach (Node part in StationObjects)
        {
            if ((part.Live()?.Get<Animator>()).Live() is not { } door) continue;
            if (door.Enabled)
            {
                AnimatorState state = door.State();
                progress = MathF.Max(progress, state.NormalizedTime);
                opens |= state.NormalizedTime < 1 || state.InTransition;
                continue;
            }
            door.Enabled = opens = true;
            if (part.Name == Station) AudioSystem.instance!.playEffectClip(SoundEffectId.OpenDoor, force: false);
        }
        (Vector4 direction, Color light, Color ambient) = LevelController.LightingFrom(level.SceneDirectionalLight);
        Player.SetLightingValuesLerpFromMenu(direction, light, ambient, progress);
        return opens;
    }

    private static IEnumerable<Wait> RemoveStation()
    {
        for (int i = StationObjects.Count - 1; i >= 0; i--)
        {
            Tools.Destroy(StationObjects[i]);
            yield return Wait.NextFrame;
        }
        StationObjects.Clear();
    }

    /// <summary>The player falls in two phases, down to the ground and up onto his feet. A black picture clears meanwhile.</summary>
    private IEnumerable<Wait> Land(BundleLoadRequest? effectLoad)
    {
        while (level.energyController.gameplayCanvas == null && IsOpening(PanelId.UiCanvas_GamePlay)) yield return Wait.NextFrame;
        Flash(1);
        LoadingScreenBase.instance.Live()?.ShowScreenDarkenImmediate(show: false);
        Main.instance!.DestroyLoadingScreenObjects();
        LevelController.TakePlayerAlong();
        Player.MyTransform.LocalScale = Vector3.One;
        Player.MyTransform.Position = new Vector3(0, LevelController.GetGroundYPos(), 0);
        level.RunningCameraDolly.TriggerAll(immediate: true);
        CameraController cameras = CameraController.instance!;
        cameras.rigBrain.Blends = cameras.cutAllBlends;
        cameras.ActivateMiddleCamera();
        for (int i = 0; i < 2; i++)
        {
            yield return Wait.NextFrame;
            Pump();
        }
        cameras.rigBrain.Blends = cameras.defaultCustomBlends;
        level.SetMainCharacterLightingValues();
        float fall = LengthOf(AnimationClipType.SHL_Part_3_Phase_1_Landing), rise = LengthOf(AnimationClipType.SHL_Part_3_Phase_2_Landing);
        while (effectLoad is { IsDone: false })
        {
            yield return Wait.NextFrame;
            Pump();
        }
        LetTimeRun();
        ShowChased();
        bool unscaled = Player.MyAnimator.Unscaled;
        Player.MyAnimator.Unscaled = false;
        yield return Wait.NextFrame;
        Pump();

        Player.EnableCharacter();
        level.ChangeGameMode(GameMode.SuperHero, distance: 0);
        AnimatorParameterCache.ResetTriggers(Player.MyAnimator);
        Player.SuperHeroRunner.ControlState = ControlFlags.AnimationControl;
        Player.SuperHeroRunner.SetTrigger(MovementController.SuperHeroLandId);
        GameLog.Write(level, GameLogLevel.DLevel2, $"super hero effect");
        Node? effect = effectLoad?.AssetTransform.Live()?.Copy();
        if (effect != null) effect.Active = false;
        for (float left = AnimatorSeconds; left > 0 && !Player.MyAnimator.State().Is("Super Hero Land Phase 1"); left -= Time.Delta)
        {
            GameLog.Write(level, GameLogLevel.DLevel2, $"Wait animator");
            Pump();
            yield return Wait.NextFrame;
        }

        // The character's first frame has let the energies run.
        level.energyController.paused = true;
        ShadowController? shadow = Player.Shadow.Live()?.Get<ShadowController>();
        Player.EnableShadow(Player.MyTransform.Position);
        bool isDown = false;
        for (float elapsed = 0; elapsed < fall + rise; elapsed += Time.Delta)
        {
            if (shadow != null) shadow.customScale = elapsed < fall ? new Vector3(elapsed / fall + 0.01f) : Vector3.Zero;
            Flash(1 - MathF.Min(1, elapsed));
            if (!isDown && elapsed >= fall)
            {
                isDown = true;
                Player.SuperHeroRunner.TouchDown(effect);
            }
            yield return Wait.NextFrame;
            Pump();
        }
        Flash(0);
        if (shadow != null) shadow.customScale = Vector3.Zero;
        Player.SuperHeroRunner.SetFlying(false);
        Player.SuperHeroRunner.ControlState = ControlFlags.FullControl;
        level.EndGameMode(0);
        Player.MyAnimator.Unscaled = unscaled;
    }

    private float LengthOf(AnimationClipType clip) =>
        ResLoad.instance!.characterInfoAsset.GetAnimationClip(Player.currentCharacter, clip).Live()?.Length ?? 0;

    /// <summary>Whom the player will run after moves from now on.</summary>
    private void ShowChased()
    {
        if (level.missionObject.Live()?.animator.Live() is Animator animator) animator.Enabled = true;
    }

    /// <summary>Whom a mission lets the player run after may show himself first. Then his autopilot steers him.</summary>
    private IEnumerable<Wait> BeginChase()
    {
        if (level.missionObject.Live() is not { } chased) yield break;
        ShowChased();
        if (chased.startAnimDuration > 0)
        {
            // Who has come down from the sky is off already.
            if (IsTeleport) chased.animator.Live()?.SetTrigger("Run");
            yield return Wait.Seconds(chased.startAnimDuration);
            foreach (Node? prop in chased.startProps) Tools.Destroy(prop);
            if (chased.prop != null) chased.prop.LocalPosition = new Vector3(-2.36f, 0.046f, -0.175f);
        }
        if (chased.autopilot != null) chased.autopilot.Enabled = true;
    }
}
