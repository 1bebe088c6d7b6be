/*
 * Leads the runner onto the tunnel walls and back to the road, and starts, pauses and resumes the
 * three movement loops. StartMovementLoops has to be called until it returns Done. Leaving the
 * mode does not end the loops: DisableController raises stop flags and clears the requests, and
 * the loops then idle until something is asked of them again.
 */
namespace Game;

public sealed partial class WallRunController
{
    /// <summary>How long the runner's body is seen to turn upright when he is back on the road.</summary>
    private const float UprightSeconds = 0.3f;

    // Each loop starts in a step of its own.
    private byte slowStartStage;
    private bool entered;

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettings(LaneObject.General.WallRunSettings);
    }

    protected override void OnEnable()
    {
        SettledLane = Lane.Left;
        CurrentLayer = LaneLayer.Middle;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // ApplyWallPose only sets TargetRotation; the turn itself happens here, bit by bit, and
        // not while time stands still.
        if (Time.Scale > 0) MyTransform.LocalRotation = MathX.Blend(MyTransform.LocalRotation, TargetRotation, Time.Delta * 5);
    }

    protected override void OnLate()
    {
        base.OnLate();
        CharacterAnimator.SetFloat(XPositionId, MyTransform.Position.X);
    }

    /// <summary>Leads the runner onto the nearer wall, which takes that much of the road.</summary>
    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        entered = true;
        GroundY = LevelController.GetGroundYPos();
        // PointOnWall reads GroundY and Offset, so both must be set before it is called. A roof
        // jump changes Offset, which is why it is set afresh on each entry.
        Offset = ModeSettings.WallOffset;
        Vector2 line = PointOnWall(ModeSettings.RunAngle);
        (WallX, WallY) = (line.X, line.Y);

        Vector3 position = MyTransform.Position;
        SetCurrentLane(position.X >= 0 ? Lane.Right : Lane.Left, rememberPrevious: true);
        SettledLane = DestinationLane = RequestedLane = CurrentLane;
        LaneChangeRequested = RoofJumpRequested = BounceRequested = false;
        LevelController.instance!.RunningCameraDolly.TriggerY(GroundY, immediate: true);
        AdjustCameraToLane(CurrentLane);
        ApplyWallPose();
        // Drops the run trigger that ApplyWallPose has just set, so that the jump is played; the
        // shift and the target rotation stay.
        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        CharacterAnimator.SetTrigger(JumpId);
        Vector3 end = new(GetWallLaneX(CurrentLane), WallY, position.Z + forwardOffset);
        if (forwardOffset > 0.01f) Routines.Shared.Run(EnterWallRoutine(end));
        else MyTransform.Position = end;
    }

    private IEnumerator<Wait> EnterWallRoutine(Vector3 end)
    {
        yield return Wait.For(TransitionTo(end));
        // The mode may have ended during the transition, and the wall pose would then tilt a
        // runner who is on the road.
        if (Enabled) ApplyWallPose();
    }

    public override void DisableController()
    {
        base.DisableController();
        ForceStopAllMovement();
        // What still waited would begin on the road.
        LaneChangeRequested = RoofJumpRequested = BounceRequested = false;
        // A runner who was never on a wall is told to stop, too.
        if (!entered) return;
        entered = LaneChangeActive = RoofJumpActive = BounceActive = false;
        // Takes back the shift that ApplyWallPose gave the visuals.
        MainController.Visuals.LocalPosition = Vector3.Zero;
        MainController.Visuals.LocalEuler = new Vector3(Settings.CharacterForwardRotation, 0, 0);
        MainController.Model.TurnBody(Quaternion.Identity, UprightSeconds);
        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        SetDefaultMovementState();
        CharacterAnimator.SetTrigger(RunId);
    }

    public override JobStatus StartMovementLoops()
    {
        // The first three calls start one loop each and ask for another call; the fourth returns
        // Done. The stage is never set back, so later calls start no second copy.
        switch (slowStartStage)
        {
            case 0: jumpHandle = Routines.Shared.Run(JumpToLaneRoutine()); break;
            case 1: roofJumpHandle = Routines.Shared.Run(RoofJumpRoutine()); break;
            case 2: bounceHandle = Routines.Shared.Run(BottomBounceRoutine()); break;
            default: return JobStatus.Done;
        }
        slowStartStage++;
        return JobStatus.CallAgain;
    }

    public override void PauseRoutines()
    {
        Routines.Shared.Pause(jumpHandle);
        Routines.Shared.Pause(roofJumpHandle);
        Routines.Shared.Pause(bounceHandle);
    }

    public override void ResumeRoutines()
    {
        Routines.Shared.Resume(jumpHandle);
        Routines.Shared.Resume(roofJumpHandle);
        Routines.Shared.Resume(bounceHandle);
    }
}
