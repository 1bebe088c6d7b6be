/*
 * Turns a jump request into a rise and fall along a height curve. Jump leaves the request, and
 * JumpLoop, a routine without an end, tries it frame by frame until CanBeginJump agrees, so a jump
 * can wait for a lane change to finish. BeginArc then fixes height, curve and duration, and the
 * loop feeds the shared Movement until the runner lands, the arc ends or JumpCancelRequested
 * breaks it off.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    public bool JumpInProgress { get; set; }
    internal bool JumpRequestPending { get; set; }
    /// <summary>The jump is to end where the runner is.</summary>
    internal bool JumpCancelRequested { get; set; }
    /// <summary>How steeply the jump rises, in degrees; below 0 it falls.</summary>
    public float JumpAngle { get; set; }
    internal RoutineHandle JumpLoopHandle { get; set; }

    /// <summary>What lies closer to the floor than this is on it.</summary>
    private const float FloorTolerance = 0.01f;

    public bool IsInAir => JumpInProgress || DropInProgress
        || !OnHighGround && MyTransform.Position.Y > LevelController.GetGroundYPos();

    private bool IsAtFloor => MyTransform.Position.Y < LevelController.GetLayerYPos(LaneLayer.Bottom) + FloorTolerance;

    public override void Jump(float swipe)
    {
        if (!TakesInput || StuntInProgress)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Jump blocked, ControlState: {ControlState} StuntInProgress: {StuntInProgress}");
            return;
        }
        GameStateFlags.AddRunStatistic(StatId.CountJump, 1);
        // CanBeginJump turns a sliding runner away, so the slide has to stop before the request
        // can be met.
        if (MovementState == MoveState.Sliding) SlideStopRequested = true;
        if (!JumpRequestPending) RequestJump();
        else if (Time.Scale > 0) GameLog.Write(this, GameLogLevel.DLevel2, $"Jump request already pending");
    }

    private void StopJump()
    {
        JumpRequestPending = false;
        JumpCancelRequested = true;
        MainController.HandleTapEnd();
    }

    private IEnumerator<Wait> JumpLoop()
    {
        while (true)
        {
            // A cancel that came while no jump was running is dropped here, or it would break off
            // the next one.
            JumpCancelRequested = false;
            if (!CanBeginJump())
            {
                yield return Wait.NextFrame;
                continue;
            }
            JumpInProgress = true;
            JumpRequestPending = GlideInProgress = false;
            ChangeMovementState(MoveState.Jumping);
            JumpArc arc = BeginArc();
            double lastTime = Time.Now;
            float startY = MyTransform.Position.Y, progress = 0, height = 0;
            // The first landing test comes one frame later, before progress has grown. A runner
            // who is still within FloorTolerance of the floor by then counts as landed.
            MainController.Model.MoveBody(MyTransform.Position + new Vector3(0, 0.2f, 0), StepSeconds);

            while (!Main.instance!.menuIsLoading)
            {
                float next = arc.Height * arc.Curve.At(progress);
                // Only the difference to the last height is added, so other movers can add theirs
                // too: heights of 1 and then 1.3 add 0.3.
                Movement.Y += next - height;
                height = next;
                JumpAngle = Movement.Z < 0.001f ? 90 : float.RadiansToDegrees(MathF.Atan2(Movement.Y, Movement.Z));
                yield return Wait.NextFrame;
                // The runner keeps the height that he has.
                if (JumpCancelRequested) break;
                bool landed = OnHighGround || IsAtFloor;
                if (!landed)
                {
                    ChangeMovementState(MoveState.Jumping);
                    progress += (float)(Time.Now - lastTime) / arc.Duration;
                    lastTime = Time.Now;
                    if (progress < 1) continue;
                    // The arc has ended without a landing: the rest of the way to the starting
                    // height is made up in one step.
                    Movement.Y += startY - MyTransform.Position.Y;
                }
                CheckHighGround();
                break;
            }
            JumpInProgress = false;
        }
    }

    private bool CanBeginJump()
    {
        if (!JumpRequestPending || LaneChangeInProgress || MovementState is not (MoveState.Running or MoveState.ClimbingRamp)) return false;
        CheckHighGround();
        if (OnHighGround || IsAtFloor) return true;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Tried to jump while in the air");
        return false;
    }

    /// <summary>The faster the runner, the farther he jumps.</summary>
    private JumpArc BeginArc()
    {
        BasicRunnerSettings s = Settings;
        (float height, float distance, Curve curve) = PogostickSkill.PogostickActive
            ? (s.PogostickJumpHeight, s.PogostickJumpDistance, s.PogostickJumpCurve)
            : (s.JumpHeight, s.JumpDistance, s.JumpCurve);
        if (IsOnRamp)
        {
            // A jump from the foot of a ramp is half as high again, one from its top as high as ever.
            float ground = LevelController.GetGroundYPos(), rise = RampHeight - ground;
            // Halfway up the factor is 1 + 0.5 * 0.5 = 1.25. The test also keeps a rise of 0 from
            // being the divisor.
            if (rise > 0) height *= 1 + 0.5f * (1 - (MyTransform.Position.Y - ground) / rise);
        }
        int steps = LaneObject.General.SpeedIncreaseSteps - 1;
        // With distance 10, speeds of 10 and 20 and 5 steps, each speed increase adds (20 - 10) /
        // 5 = 2, so three of them make the jump 16 long.
        float growth = steps < 1 ? 0 : (distance * s.MaxMovementSpeed / s.MovementSpeed - distance) / steps
            * GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount);
        return new JumpArc(height, curve, (distance + growth) / TargetMovementSpeed);
    }

    private readonly record struct JumpArc(float Height, Curve Curve, float Duration);
}
