/*
 * Answers collisions, deaths, the end of a run and its continuation. Each stop first ends all
 * movement, then sets what control is left and, where needed, starts routines that slow the runner
 * or let him sink. Their handles are kept so that RunContinued can end them before the run goes
 * on.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    internal RoutineHandle HaltRunningHandle { get; set; }
    internal RoutineHandle DropDownFallHandle { get; set; }

    /// <summary>The runner bumps against something beside him and goes back to the lane he came from.</summary>
    public override void SideCollision(LaneObject hit)
    {
        // Has to come first: it looks for a jump or a drop, and the state is changed below.
        ForbidGlidingInAir();
        ForceStopAllMovement();
        ChangeMovementState(IsOnRamp ? MoveState.ClimbingRamp : MoveState.Running);
        if (SettledLane != CurrentLane)
        {
            // The way back is asked for as an ordinary lane change, and a waiting jump is dropped
            // in its favour.
            RequestedLane = SettledLane;
            LaneChangeRequestPending = LaneChangeCancelRequested = true;
            JumpRequestPending = false;
            StopSlideAndRoll();
        }
        MainController.SideCollision();
        // The side is told by X alone: an obstacle at -2 beside a runner at 0 is on his left.
        CharacterAnimator.SetTrigger(hit.Node.Position.X < MyTransform.Position.X ? SideCollisionLeftId : SideCollisionRightId);
        MainController.SetCapeTrigger("Pose");
    }

    public override void HeadOnCollision(LaneObject hit)
    {
        ForbidGlidingInAir();
        ForceStopAllMovement();
        MainController.HeadOnCollision(hit);
    }

    /// <summary>The runner cannot glide until he touches the ground again.</summary>
    private void ForbidGlidingInAir()
    {
        if (MovementState is MoveState.Jumping or MoveState.Dropping) GlidingEnabled = false;
    }

    public override void CollisionDeath()
    {
        ForceStopAllMovement();
        // He still moves but takes no input. The speed of 0 below stops him at once, while the
        // other endings slow him down through HaltRunning.
        ControlState = ControlFlags.MovementControl;
        SpeedUpModifier = 0;
    }

    public override void DropDownDeath()
    {
        ForceStopAllMovement();
        ControlState = ControlFlags.MovementControl;
        if (FirstPersonSkill.FirstPersonActive) AdjustCameraToCurrentLane();
        UIController.instance!.UpdatePowerCountText(0);
        // In this state StayAboveFloor lets him pass through the floor.
        ChangeMovementState(MoveState.FreeFalling);
        HaltRunningHandle = Routines.Shared.Run(HaltRunning());
        DropDownFallHandle = Routines.Shared.Run(DropDownFall());
    }

    public override void TargetReached()
    {
        ForceStopAllMovement();
        ControlState = ControlFlags.MovementControl;
        HaltRunningHandle = Routines.Shared.Run(HaltRunning());
    }

    public override void RunContinued()
    {
        base.RunContinued();
        Routines.Shared.Kill(HaltRunningHandle);
        Routines.Shared.Kill(DropDownFallHandle);
        DropInProgress = false;
        MainController.EnableShadow(MyTransform.Position);
    }

    public override void ResumeAfterContinue()
    {
        base.ResumeAfterContinue();
        // If he is still dead after the base call, his state is left alone.
        if (MainController.State == PlayerState.Dead) return;
        ChangeMovementState(MoveState.Running);
        MainController.EnableShadow(MyTransform.Position);
    }

    private IEnumerator<Wait> HaltRunning()
    {
        double startTime = Time.Now;
        float before = SpeedUpModifier;
        for (float t = 0; t < 1;)
        {
            yield return Wait.NextFrame;
            // The slowdown takes 0.1 seconds: from 1 the modifier is at 0.5 after 0.05.
            t = (float)(Time.Now - startTime) / 0.1f;
            SpeedUpModifier = MathX.Lerp(before, 0, t);
        }
    }

    /// <summary>The runner sinks out of sight.</summary>
    private IEnumerator<Wait> DropDownFall()
    {
        MainController.DisableShadow();
        // Starting at 2 and gaining 4 a second, he would sink about 24 in 3 seconds, but
        // ApplyMovement keeps him from going lower than 20 below the ground.
        float speed = 2;
        for (double end = Time.Now + 3; Time.Now < end;)
        {
            yield return Wait.NextFrame;
            speed += Time.Delta * 4;
            MyTransform.Position -= new Vector3(0, speed * Time.Delta, 0);
        }
    }
}
