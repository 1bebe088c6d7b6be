namespace Game;

public sealed partial class BasicRunnerController
{
    public bool LaneChangeInProgress { get; set; }
    public bool LaneChangeRequestPending { get; set; }
    /// <summary>The request is to be read again: the runner turns back.</summary>
    internal bool LaneChangeCancelRequested { get; set; }
    /// <summary>The runner hops on his way over.</summary>
    internal bool LaneChangeHop { get; set; }
    internal RoutineHandle LaneChangeLoopHandle { get; set; }

    /// <summary>A lane change is as good as over after this part: whoever wants to jump or slide need not wait for the rest.</summary>
    private const float EnoughOfLaneChange = 2 / 3f;

    public override void MoveRight(float swipe) => Move(1, Lane.Right, StatId.CountSwipeRight);
    public override void MoveLeft(float swipe) => Move(-1, Lane.Left, StatId.CountSwipeLeft);

    private void Move(int side, Lane last, StatId counter)
    {
        if (!TakesInput || InStuntArea == StuntAreaState.Yes && !StuntInProgress)
        {
            GameLog.Write(this, GameLogLevel.DLevel2,
                $"Movement blocked ControlState {ControlState} InStuntArea {InStuntArea} StuntInProgress {StuntInProgress}");
            return;
        }
        if (CurrentLane == last) return;
        GameStateFlags.AddRunStatistic(counter, 1);
        ChangeLane((Lane)((int)CurrentLane + side), ignored: false);
    }

    /// <summary>Asks for a lane, whatever holds the player's own input back.</summary>
    public void ChangeLane(Lane lane, bool ignored)
    {
        if (lane == CurrentLane) return;
        RequestedLane = lane;
        // Back to the lane that the runner has left: he turns round on the way.
        if (lane == SettledLane) LaneChangeCancelRequested = true;
        LaneChangeRequestPending = true;
        JumpRequestPending = false;
        StopSlideAndRoll();
    }

    private void StopSlideAndRoll()
    {
        StopSlide();
        RollRequestPending = false;
    }

    /// <summary>Keeps the runner in the middle of his lane while he runs straight on.</summary>
    private void SnapToLane()
    {
        Vector3 position = MyTransform.Position;
        // The lane is read anew also when the last change was broken off.
        CurrentLane = SettledLane = LevelController.GetClosestLane(position.X);
        float x = LevelController.GetLaneXPos(CurrentLane, 1);
        if (position.X != x) MyTransform.Position = position with { X = x };
        if (FirstPersonSkill.FirstPersonActive) return;
        CameraController cameras = CameraController.instance!;
        if (GetLaneCamera(CurrentLane).Live() is { } camera && cameras.ActiveCamera != camera) cameras.SetCameraActive(camera);
    }

    internal static VirtualCamera? GetLaneCamera(Lane lane) => lane switch
    {
        Lane.Middle => CameraController.instance!.Middle,
        Lane.Right => CameraController.instance!.Right,
        Lane.Left => CameraController.instance!.Left,
        _ => null,
    };

    public override void ForceStopAllMovement()
    {
        LaneChangeRequestPending = false;
        LaneChangeCancelRequested = true;
        StopJump();
        StopSlide();
    }

    public override void InterruptAllMovement() => ForceStopAllMovement();

    private IEnumerator<Wait> LaneChangeLoop()
    {
        float startX = 0, endX = 0, startY = 0, turnX = 0;
        while (!Main.instance!.menuIsLoading)
        {
            LaneChangeCancelRequested = false;
            if (!LaneChangeRequestPending)
            {
                LaneChangeHop = LaneChangeInProgress = false;
                yield return Wait.NextFrame;
                continue;
            }
            LaneChangeRequestPending = false;
            if (RequestedLane == CurrentLane) continue;

            bool returns = RequestedLane == SettledLane && LaneChangeInProgress;
            LaneChangeInProgress = true;
            CurrentLane = RequestedLane;
            if (MovementState == MoveState.Sliding) StopSlide();
            if (!FirstPersonSkill.FirstPersonActive) AdjustCameraToLane(CurrentLane);
            AudioSystem.instance!.playEffectClip(SoundEffectId.Change, force: false);

            float startProgress = 0, endProgress = 1, duration = Settings.LaneChangeDuration;
            if (returns)
            {
                startProgress = WayBack(startX, endX);
                endProgress = 0;
                turnX = MyTransform.Position.X;
                duration *= startProgress;
                StopNearMissTracking();
            }
            else
            {
                startX = MyTransform.Position.X;
                endX = LevelController.GetLaneXPos(CurrentLane, 1);
                startY = MyTransform.Position.Y;
                LaneChangeHop = !DropInProgress && !JumpInProgress && !StuntInProgress;
            }
            if (StuntState != StuntPhase.PerformingStunt) SetTrigger(endX > startX ? ChangeLaneRightId : ChangeLaneLeftId);
            if (duration <= 0.001f) duration = 0.1f;

            double startTime = Time.Now;
            float progress = 0, height = HopAt(startProgress);
            bool onRampBefore = IsOnRamp;
            while (!Main.instance.menuIsLoading)
            {
                (float from, float to) = returns ? (turnX, startX) : (startX, endX);
                Movement.X = MathX.LerpFree(from, to, Settings.LaneChangeMovementCurve.At(progress)) - MyTransform.Position.X;
                if (LaneChangeHop)
                {
                    float next = HopAt(MathX.Lerp(startProgress, endProgress, progress));
                    Movement.Y += next - height;
                    height = next;
                }
                yield return Wait.NextFrame;
                if (LaneChangeCancelRequested)
                {
                    StopNearMissTracking();
                    break;
                }
                progress = (float)(Time.Now - startTime) / duration;
                bool isAwaited = (JumpRequestPending || SlideRequestPending) && !LaneChangeRequestPending;
                // Who gets onto a ramp on the way stands on its lane at once.
                if (progress < (isAwaited ? EnoughOfLaneChange : 1) && (!IsOnRamp || onRampBefore)) continue;
                Vector3 position = MyTransform.Position, rest = new(to - position.X, 0, 0);
                // The hop ends where it began, but not inside a ramp, nor inside what the runner was put onto meanwhile.
                if (LaneChangeHop && (!IsOnRamp || onRampBefore))
                    rest.Y = position.Y - startY > Settings.LaneChangeJumpHeight + FloorTolerance ? -height : startY - position.Y;
                Movement.X = rest.X;
                Movement.Y += rest.Y;
                if (progress < 1) MainController.Model.Lag(-rest, StepSeconds);
                break;
            }
            // The new request counts at once.
            if (LaneChangeCancelRequested) continue;
            SettledLane = CurrentLane;
            if (IsOnRamp && onRampBefore) ExitRamp();
            yield return Wait.NextFrame;
        }
    }

    private float HopAt(float t) => Settings.LaneChangeJumpCurve.At(t) * Settings.LaneChangeJumpHeight;
}
