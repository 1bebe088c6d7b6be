/*
 * Sets the running controller up, drives its frames and switches it on and off. StartMovementLoops
 * has to be called again and again until it reports Done, since one call starts one loop.
 * DisableController asks the loops to break off, while PauseRoutines and ResumeRoutines hold and
 * release the routines in OwnRoutines. OnEnableController brings lane, jump, stunt, ramp and
 * animation back to plain running before it resumes them.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>
    /// At a speed multiplier of 2 the animation runs at 1 + 0.45 * 1 = 1.45.
    /// </summary>
    private const float StepGrowth = 0.45f;

    // Each loop starts in a step of its own.
    private byte slowStartStage;

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettings(LaneObject.General.BasicRunnerSettings);
        SettledLane = Lane.Middle;
        GroundCheckOffset = MyTransform.Position - GroundCheck.Position;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Clip? slide = ResLoad.instance!.characterInfoAsset.GetAnimationClip(MainController.currentCharacter, AnimationClipType.Slide);
        // Without a slide clip the length is 0.
        SlideClipLength = slide.Live()?.Length ?? 0;
    }

    protected override void OnEnable() => SettledLane = LevelController.GetClosestLane(MyTransform.Position.X);
    protected override void OnDisable() => PauseRoutines();

    protected override void OnFrame()
    {
        // During a lane change the snap would pull the runner to the nearest lane and work against
        // LaneChangeLoop.
        if (TakesInput && !LaneChangeInProgress) SnapToLane();
        base.OnFrame();
        // At twice the speed the runner's legs go a little faster, and his steps are longer.
        CharacterAnimator.SetFloat(RunSpeedId, 1 + StepGrowth * (SpeedModifiedMult - 1));
        // Halfway between base and top speed gives 0.5. Without an increase the division is left
        // out, which matters when both speeds are equal.
        CameraController.instance!.OpenView(SpeedIncreased > 0 ? SpeedIncreased / (Settings.MaxMovementSpeed - Settings.MovementSpeed) : 0);
    }

    protected override void OnLate()
    {
        base.OnLate();
        StayAboveFloor();
        TrackStuntArea();
    }

    public override void DisableController()
    {
        base.DisableController();
        ForceStopAllMovement();
    }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        UpdateSlideDurations();
        Vector3 position = MyTransform.Position;
        CurrentLane = LevelController.GetClosestLane(position.X);
        Vector3 target = new(LevelController.GetLaneXPos(CurrentLane, 1), LevelController.GetGroundYPos(), position.Z + forwardOffset);
        // A launch pad can reach the runner while the road turns. Once it has turned he gets back the control that he lost.
        if (ControlState == ControlFlags.NoControl && MainController.State == PlayerState.Alive
            && !LevelController.instance!.RotatingWithJunction)
            ControlState = ControlFlags.FullControl;
        // A real step forward is made as a transition; an offset of 0.01 or less moves the body
        // straight to the target.
        if (forwardOffset > 0.01f) TransitionTo(target);
        else MainController.Model.MoveBody(target, StepSeconds);

        // The animator is asked too, because a runner can be off the ground without a jump of his
        // own. The cancel flags come first, so that a paused JumpLoop leaves its arc when it
        // resumes.
        if (JumpInProgress || JumpRequestPending || MovementState == MoveState.Jumping || !CharacterAnimator.GetBool(OnGroundId))
        {
            ForceStopAllMovement();
            CancelJump(duration: 0, backToRunning: true);
        }
        JumpInProgress = DropInProgress = SlideInProgress = RollRequestPending = false;
        ReturnToView(CurrentLane);
        if (IsRiding) EndStunt(false);
        else ResetStuntCamera();
        if (IsOnRamp) ExitRamp();
        // Whatever the runner did before, his animation starts to run.
        MovementState = MoveState.Dead;
        ChangeMovementState(MoveState.Running);
        if (CheckEnableProcessHolds()) DataHandler.instance!.CheckGlideTutorial();
        // The old tracker goes before a new one starts, or two would run side by side after a
        // second enabling.
        Routines.Shared.Kill(TrackerHandle);
        TrackerHandle = DataHandler.instance!.NeedToTrackDailyMissions ? Routines.Shared.Run(JumpSlideGlideTracker()) : default;
        MainController.EnableShadow(target);
        ResumeRoutines();
    }

    /// <summary>Shows the runner from his lane, or the road through his eyes, after other cameras have shown him.</summary>
    private void ReturnToView(Lane lane)
    {
        if (FirstPersonSkill.FirstPersonActive) CameraController.instance!.ActivateFirstPersonRunningCamera();
        else AdjustCameraToLane(lane);
    }

    public override JobStatus StartMovementLoops()
    {
        // Calls one to four start a loop each and ask for another call; the fifth returns Done.
        // The stage is not set back here, so further calls start nothing.
        switch (slowStartStage)
        {
            case 0: LaneChangeLoopHandle = Routines.Shared.Run(LaneChangeLoop()); break;
            case 1: JumpLoopHandle = Routines.Shared.Run(JumpLoop()); break;
            case 2: SlideLoopHandle = Routines.Shared.Run(SlideLoop()); break;
            case 3: VerticalSpeedLoopHandle = Routines.Shared.Run(VerticalSpeedLoop()); break;
            default: return JobStatus.Done;
        }
        slowStartStage++;
        return JobStatus.CallAgain;
    }

    public override void PauseRoutines()
    {
        foreach (RoutineHandle routine in OwnRoutines) Routines.Shared.Pause(routine);
    }

    public override void ResumeRoutines()
    {
        foreach (RoutineHandle routine in OwnRoutines) Routines.Shared.Resume(routine);
    }

    /// <summary>
    /// Built anew at each reading, because handles such as TrackerHandle are replaced during play.
    /// A new routine that should stop with the controller has to be added here.
    /// </summary>
    private RoutineHandle[] OwnRoutines =>
    [
        LaneChangeLoopHandle, JumpLoopHandle, SlideLoopHandle, VerticalSpeedLoopHandle, HaltRunningHandle, DropDownFallHandle,
        TrackerHandle, PerformStuntHandle, StuntRideHandle, NearMissHandle,
    ];
}
