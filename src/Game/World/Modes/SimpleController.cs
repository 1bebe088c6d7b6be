namespace Game;

/// <summary>
/// What ways of moving along rails, ropes and balloons share: they need no loops, and a gesture does nothing unless they say so. No
/// mode of the game leads to one of them yet.
/// </summary>
public abstract class SimpleController : MovementController
{
    public override JobStatus StartMovementLoops() => JobStatus.Done;
    public override void ResumeRoutines() { }
    public override void PauseRoutines() { }
    public override void Jump(float swipe) { }
    public override void Slide(float swipe) { }
    public override bool Hold() => true;
    public override void Release() { }
    public override void ForceStopAllMovement() { }
    public override void InterruptAllMovement() { }

    public override void HeadOnCollision(LaneObject hit)
    {
        ForceStopAllMovement();
        MainController.HeadOnCollision(hit);
    }

    public override void SideCollision(LaneObject hit)
    {
        ForceStopAllMovement();
        MainController.SideCollision();
    }

    public override void ChangeMovementState(MoveState state)
    {
        if (state == MovementState) return;
        int trigger = state switch
        {
            MoveState.Jumping => JumpId,
            MoveState.Dropping or MoveState.FreeFalling => DropId,
            MoveState.Sliding => SlideId,
            MoveState.QuickLanding => LandQuicklyId,
            MoveState.Rolling => RollId,
            MoveState.Running or MoveState.ClimbingRamp => RunId,
            _ => 0,
        };
        if (trigger != 0) CharacterAnimator.SetTrigger(trigger);
        MovementState = state;
    }

    /// <summary>No asset describes these ways yet: they are as fast as the runner, and the world bends as for him.</summary>
    private protected void InitSettingsLikeRunner(MovementSettings settings)
    {
        BasicRunnerSettings runner = LaneObject.General.BasicRunnerSettings;
        (settings.MovementSpeed, settings.MaxMovementSpeed) = (runner.MovementSpeed, runner.MaxMovementSpeed);
        (settings.CurveSettings, settings.CharacterForwardRotation) = (runner.CurveSettings, runner.CharacterForwardRotation);
        InitSettings(settings);
    }

    private protected void BeginInMiddle(LaneLayer layer)
    {
        SettledLane = Lane.Middle;
        CurrentLayer = layer;
        MyTransform.Position = new Vector3(LevelController.GetLaneXPos(Lane.Middle, 1), LevelController.GetLayerYPos(layer),
            MyTransform.Position.Z);
    }
}
