namespace Game;

public sealed partial class BasicRunnerController
{
    public bool SlideInProgress { get; set; }
    internal bool SlideRequestPending { get; set; }
    internal bool SlideStopRequested { get; set; }
    /// <summary>The runner rolls when he lands next.</summary>
    internal bool RollRequestPending { get; set; }
    // In seconds; the runner covers the same distance at any speed.
    internal float SlideDuration { get; set; }
    internal float RollDuration { get; set; }
    internal float SlideClipLength { get; set; }
    internal RoutineHandle SlideLoopHandle { get; set; }

    /// <summary>On the ground the runner slides; in a jump he comes down at once and rolls on.</summary>
    public override void Slide(float swipe)
    {
        if (!TakesInput) return;
        if (StuntInProgress)
        {
            EndStunt(impactOnLanding: true);
            return;
        }
        if (MovementState is MoveState.Jumping or MoveState.QuickLanding)
        {
            if (RollRequestPending) return;
            LandQuickly();
        }
        else
        {
            if (SlideRequestPending) return;
            JumpRequestPending = false;
            SlideRequestPending = JumpCancelRequested = true;
            UpdateSlideDurations();
        }
        GameStateFlags.AddRunStatistic(StatId.CountSlide, 1);
    }

    /// <summary>The runner drops fast, and rolls where he comes down.</summary>
    private void LandQuickly()
    {
        JumpRequestPending = false;
        JumpCancelRequested = RollRequestPending = true;
        ChangeMovementState(MoveState.QuickLanding);
    }

    private void StopSlide()
    {
        SlideRequestPending = false;
        SlideStopRequested = true;
    }

    private void UpdateSlideDurations()
    {
        SlideDuration = Settings.SlideDistance / TargetMovementSpeed;
        RollDuration = Settings.QuickLandingRollDistance / TargetMovementSpeed;
    }

    private IEnumerator<Wait> SlideLoop()
    {
        float duration = SlideDuration, recovery = Time.Delta / SlideDuration;
        while (true)
        {
            SlideStopRequested = false;
            if (!CanBeginSlide())
            {
                yield return Wait.NextFrame;
                if (UseSlideSlowDown) SpeedFactor = MathX.Clamp01(SpeedFactor + recovery);
                continue;
            }
            if (RollRequestPending)
            {
                ChangeMovementState(MoveState.Rolling);
                duration = RollDuration;
                RollRequestPending = false;
            }
            else
            {
                ChangeMovementState(MoveState.Sliding);
                duration = SlideDuration;
                SlideRequestPending = false;
            }
            if (FirstPersonSkill.FirstPersonActive) CameraController.instance!.ActivateFirstPersonSlidingCamera();
            SlideInProgress = true;
            SetActiveCollider(SlideCollider);
            double startTime = Time.Now;
            bool triggerReset = false;
            do
            {
                yield return Wait.NextFrame;
                if (!SlideStopRequested) continue;
                if (!SlideRequestPending) break;
                // The next slide follows this one; its animation must not begin yet.
                if (!triggerReset) CharacterAnimator.ResetTrigger(SlideId);
                triggerReset = true;
                SlideStopRequested = false;
            }
            while (Time.Now - startTime < (MovementState == MoveState.Sliding ? SlideClipLength : duration));

            if (MovementState != MoveState.Running && !IsDead)
            {
                ChangeMovementState(MoveState.Running);
                // The change of state has taken back what the change of lane had just asked for.
                if (LaneChangeInProgress) SetTrigger(CurrentLane > SettledLane ? ChangeLaneRightId : ChangeLaneLeftId);
            }
            // The camera rises also after a slide that something else has ended.
            CameraController cameras = CameraController.instance!;
            if (cameras.ActiveCamera == cameras.FirstPersonSliding) cameras.ActivateFirstPersonRunningCamera();
            SetActiveCollider(StandCollider);
            SlideInProgress = false;
            GameLog.Write(this, GameLogLevel.DLevel2, $"Slide took {Time.Now - startTime} seconds");
        }
    }

    private bool CanBeginSlide() => (SlideRequestPending || RollRequestPending) && !LaneChangeInProgress && !JumpInProgress
        && !DropInProgress && MovementState is MoveState.Running or MoveState.Rolling or MoveState.ClimbingRamp;
}
