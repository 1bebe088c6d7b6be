namespace Game;

public sealed partial class WallRunController
{
    private RoutineHandle jumpHandle;

    internal bool LaneChangeActive { get; set; }
    internal bool LaneChangeRequested { get; set; }
    /// <summary>The runner turns back in the air.</summary>
    internal bool LaneChangeInterruptRequested { get; set; }
    /// <summary>The jump is to end where the runner is.</summary>
    internal bool LaneChangeStopRequested { get; set; }

    private float JumpDuration => allowTwoSides ? ModeSettings.MidWallLaneChangeDuration : ModeSettings.LaneChangeDuration;

    public override void MoveRight(float swipe) => Move(Lane.Right, WallSide.RightSide, StatId.CountSwipeRight);
    public override void MoveLeft(float swipe) => Move(Lane.Left, WallSide.LeftSide, StatId.CountSwipeLeft);

    /// <summary>Where a middle wall stands the runner jumps onto it first, and from there only to the side on whose face he is.</summary>
    private void Move(Lane side, WallSide face, StatId counter)
    {
        if (!TakesInput || CurrentLane == side) return;
        GameStateFlags.AddRunStatistic(counter, 1);
        if (CurrentLane != Lane.Middle) RequestJumpToLane(allowTwoSides && !RoofJumpActive ? Lane.Middle : side);
        else if (CurrentSide == face) RequestJumpToLane(side);
    }

    /// <summary>A jump is only counted: walls are left to the side.</summary>
    public override void Jump(float swipe)
    {
        if (TakesInput && CurrentLane != Lane.Middle) GameStateFlags.AddRunStatistic(StatId.CountJump, 1);
    }

    public override void Slide(float swipe) { }
    public override bool Hold() => true;
    public override void Release() { }

    public override void ForceStopAllMovement() => LaneChangeStopRequested = RoofJumpStopRequested = BounceStopRequested = true;

    public override void InterruptAllMovement()
    {
        LaneChangeRequested = RoofJumpRequested = false;
        LaneChangeInterruptRequested = RoofJumpInterruptRequested = true;
    }

    /// <summary>A request for the wall where a jump began turns it round; one for any other wall waits for its end.</summary>
    public void RequestJumpToLane(Lane lane)
    {
        if (lane == Lane.Middle && !allowTwoSides) return;
        RequestedLane = lane;
        if ((RoofJumpActive || LaneChangeActive || BounceActive) && lane == SettledLane)
        {
            LaneChangeInterruptRequested = RoofJumpInterruptRequested = true;
            GameLog.Write(this, "JumpToLane interrupted");
            return;
        }
        LaneChangeRequested = true;
        RoofJumpRequested = false;
        GameLog.Write(this, "RequestJumpToLane");
    }

    /// <summary>
    /// Sends the runner from the middle to the wall whose face he looks at. On his way to the middle he carries on to the far one.
    /// </summary>
    private void LeaveMidWall()
    {
        if (CurrentLane != Lane.Middle) return;
        bool toLeft = CurrentSide == WallSide.LeftSide != LaneChangeActive;
        RequestJumpToLane(toLeft ? Lane.Left : Lane.Right);
    }

    private IEnumerator<Wait> JumpToLaneRoutine()
    {
        while (true)
        {
            LaneChangeInterruptRequested = LaneChangeStopRequested = false;
            if (!LaneChangeRequested || RoofJumpActive || BounceActive)
            {
                LaneChangeActive = false;
                // A blow has thrown him back to the middle wall, and it has ended meanwhile.
                if (Enabled && !IsDead && !allowTwoSides) LeaveMidWall();
                yield return Wait.NextFrame;
                continue;
            }
            LaneChangeActive = true;
            LaneChangeRequested = false;
            float startX = GetWallLaneX(CurrentLane), endX = GetWallLaneX(RequestedLane), height = 0;
            TurnableProgress progress = new(JumpDuration);
            DestinationLane = RequestedLane;
            SetCurrentLane(RequestedLane, rememberPrevious: true);
            if (!allowTwoSides) AdjustCameraToLane(RequestedLane);
            ApplyWallPose();
            do
            {
                yield return Wait.NextFrame;
                if (LaneChangeStopRequested) break;
                if (LaneChangeInterruptRequested && progress.TurnBack(JumpDuration))
                {
                    SetCurrentLane(SettledLane, rememberPrevious: false);
                    AdjustCameraToLane(SettledLane);
                    ApplyWallPose();
                }
                progress.Advance();
                Movement.X += MathX.Lerp(startX, endX, ModeSettings.LaneChangeMovementCurve.At(progress.Value)) - MyTransform.Position.X;
                float next = ModeSettings.LaneChangeJumpHeight * ModeSettings.LaneChangeJumpCurve.At(progress.Value);
                Movement.Y += next - height;
                height = next;
            }
            while (!progress.IsOver);
            LaneChangeActive = false;
            // Who has left the walls meanwhile is led down by the runner.
            if (Enabled) LaneChangeEnded();
        }
    }

    public void LaneChangeEnded()
    {
        GameLog.Write(this, "LaneChangeEnded");
        Movement.Y = 0;
        MainController.Model.MoveBody(MyTransform.Position with { Y = WallY }, StepSeconds);
    }
}
