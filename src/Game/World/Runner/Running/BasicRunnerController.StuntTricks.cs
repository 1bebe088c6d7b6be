/*
 * Performs a single trick, either as part of a scooter ride or as a jump in a stunt area.
 * PerformStunt draws a trick, shows it on character, vehicle and display, and lifts the runner
 * along a curve; only the jump then waits for the ground and cleans up after itself.
 * OverrideStuntClips gives the animator the clips that the drawn index selects.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>
    /// In seconds. At 60 frames a second each frame adds about 0.01 to the progress, so a trick
    /// takes some 100 frames.
    /// </summary>
    private const float TrickTime = 1.667f;
    /// <summary>So often a trick is drawn until it is one that the character has learnt.</summary>
    private const int MostDraws = 100;

    /// <summary>
    /// While it runs, IsRiding is true and the ride waits at the top of its ramp.
    /// </summary>
    public RoutineHandle PerformStuntHandle { get; set; }
    /// <summary>Nothing in the game reads it yet.</summary>
    internal int StuntClipOverrideCount { get; set; }

    /// <summary>Shows one of the character's tricks. Without a ride it is a jump, which ends where the runner lands.</summary>
    internal IEnumerator<Wait> PerformStunt(bool waitForLanding)
    {
        StuntState = StuntPhase.PerformingStunt;
        MainController.SetInvulnerable(value: true, duration: 0);
        GameStateFlags.AddRunStatistic(StatId.StuntsPerformed, 1);
        yield return Wait.NextFrame;
        UIController.instance!.Tween_FlipTopLeftResource(TopLeftResource.Stunts);

        Stunt[] stunts = ResLoad.instance!.characterInfoAsset.GetStunts(MainController.currentCharacter);
        // A character without tricks still makes the jump, only without the animation.
        if (stunts.Length > 0)
        {
            int index = DrawStunt(stunts);
            GameLog.Write(this, GameLogLevel.DLevel2, $"PerformStunt {index} timing {StuntTiming}");
            ShowTrick(stunts[index], index);
        }

        StuntVehicleSettings settings = LaneObject.General.stuntVehicleSettings;
        float progress = 0, height = 0, tilt = ModelTilt;
        while (progress < 1)
        {
            progress += Time.Delta / TrickTime;
            float next = settings.stuntJumpHeight * settings.stuntJumpCurve.At(progress);
            // Movement.Y is added to, so only the growth since the last frame goes in: from 0.5 to
            // 0.8 on the curve adds 0.3.
            Movement.Y += next - height;
            height = next;
            ModelTilt = MathX.Lerp(tilt, Settings.CharacterForwardRotation, progress);
            yield return Wait.NextFrame;
        }
        if (waitForLanding)
        {
            StuntState = StuntPhase.None;
            // Ends near the floor, or once neither jump nor drop is in progress, as on a higher
            // surface.
            while (MyTransform.Position.Y > LevelController.GetGroundYPos() + 0.1f && (JumpInProgress || DropInProgress))
                yield return Wait.NextFrame;
            MainController.SetInvulnerable(value: false, duration: 0);
            SetForwardRotation();
            InStuntArea = StuntAreaState.No;
            ResetStuntCamera();
            MainController.DestroyVehicle();
        }
        PerformStuntHandle = default;
    }

    /// <summary>How far the model leans back, in degrees.</summary>
    private float ModelTilt
    {
        // Brings the angle into the range from -180 to 180: 350 becomes -10, so the blend back
        // takes the short way round.
        get => MathF.IEEERemainder(CharacterAnimator.Node.Euler.X, 360);
        set => CharacterAnimator.Node.Euler = new Vector3(value, 0, 0);
    }

    private int DrawStunt(Stunt[] stunts)
    {
        // The array must not be empty, which PerformStunt checks. If no draw finds an unlocked
        // trick, the last one drawn is shown.
        int index = 0;
        for (int draw = 0; draw < MostDraws; draw++)
        {
            index = Rng.Shared.Range(0, stunts.Length);
            if (DataHandler.instance!.IsCharacterStuntUnlocked(MainController.currentCharacter, stunts[index].StuntType)) break;
        }
        return index;
    }

    private void ShowTrick(Stunt stunt, int index)
    {
        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        CharacterAnimator.SetTrigger("Stunt");
        CharacterAnimator.SetInt("StuntType", index);
        // Not every vehicle has a trigger for the trick; an empty name leaves its animator alone.
        string own = MainController.CurrentModel.GetStuntTrigger(MainController.currentVehicleType, index);
        if (own.Length > 0 && MainController.VehicleAnimator != null) MainController.VehicleAnimator.SetTrigger(own);
        if (StuntDisplay.Live() is not { } display) return;
        display.stuntViewFinalized = false;
        display.UpdateStuntViewFinal(StuntTiming, stunt);
        display.StuntStarted(StuntTiming, stunt.StuntType, stunt);
    }

    /// <summary>The rider's controller has a clip for each trick; the character's own ones take their place.</summary>
    public void OverrideStuntClips(Clip[]? clips)
    {
        if (clips is not { Length: > 0 }) return;
        Animator animator = MainController.MyAnimator;
        // The controller is wrapped once; later calls find the wrapper and reuse it.
        if (animator.Controller.Live() is not OverrideController own)
            animator.Controller = own = new OverrideController(animator.Controller!);
        AnimationClipOverrides list = new(own.Overrides.Count);
        // Starting from the present overrides keeps those that are not replaced: two clips change
        // Stunt0 and Stunt1 only.
        list.AddRange(own.Overrides);
        for (int i = 0; i < clips.Length; i++) list.SetOverride(string.Create(CultureInfo.InvariantCulture, $"Stunt{i}"), clips[i]);
        StuntClipOverrideCount = clips.Length;
        own.SetOverrides(list);
    }
}
