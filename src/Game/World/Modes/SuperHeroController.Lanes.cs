namespace Game;

public sealed partial class SuperHeroController
{
    /// <summary>True also while the hero turns back.</summary>
    public bool LaneChangeInProgress { get; private set; }
    /// <summary>A lane change was asked for, and has not begun yet.</summary>
    public bool LaneChangeRequestPending { get; private set; }
    /// <summary>The request leads back to the lane that the hero is leaving.</summary>
    public bool LaneChangeInterruptionPending { get; private set; }
    public RoutineHandle LaneChangeHandle { get; private set; }

    public override void MoveRight(float swipe) => Move(1, Lane.Right, StatId.CountSwipeRight);
    public override void MoveLeft(float swipe) => Move(-1, Lane.Left, StatId.CountSwipeLeft);

    private void Move(int side, Lane last, StatId counter)
    {
        if (!TakesInput || CurrentLane == last) return;
        GameStateFlags.AddRunStatistic(counter, 1);
        RequestedLane = (Lane)((int)CurrentLane + side);
        if (SettledLane == RequestedLane) LaneChangeInterruptionPending = true;
        LaneChangeRequestPending = true;
    }

    /// <summary>Every flight begins in the middle, wherever the last one ended.</summary>
    internal void BeginInMiddle()
    {
        CurrentLane = SettledLane = Lane.Middle;
        // What a lane change wrote at the end of the last flight was never done.
        Movement = Vector3.Zero;
        DropLaneRequest();
    }

    /// <summary>Who lands changes no lane any more.</summary>
    internal void DropLaneRequest() => LaneChangeRequestPending = LaneChangeInterruptionPending = false;

    private IEnumerator<Wait> LaneChangeRoutine()
    {
        float startX = 0, endX = 0;
        while (true)
        {
            LaneChangeInterruptionPending = false;
            if (!LaneChangeRequestPending)
            {
                LaneChangeInProgress = false;
                yield return Wait.NextFrame;
                continue;
            }
            bool returns = LaneChangeInProgress && RequestedLane == SettledLane;
            LaneChangeInProgress = true;
            LaneChangeRequestPending = false;
            CurrentLane = RequestedLane;

            float startProgress = 0, endProgress = 1, duration = ModeSettings.LaneChangeDuration;
            if (returns)
            {
                startProgress = WayBack(startX, endX);
                endProgress = 0;
                duration *= startProgress;
            }
            else
            {
                startX = MyTransform.Position.X;
                endX = LevelController.GetLaneXPos(CurrentLane, 1);
            }
            ActivateLaneCamera(CurrentLane);
            AnimatorParameterCache.ResetTriggers(CharacterAnimator);
            CharacterAnimator.SetTrigger(startX < endX ? ChangeLaneRightId : ChangeLaneLeftId);

            double startTime = Time.Now;
            // A way of no length has no duration either.
            for (float passed = 0; ; passed = duration > 0 ? (float)(Time.Now - startTime) / duration : 1)
            {
                bool arrived = passed >= 1;
                float way = ModeSettings.LaneChangeMovementCurve.At(MathX.Lerp(startProgress, endProgress, passed));
                Movement.X = (arrived ? returns ? startX : endX : MathX.Lerp(startX, endX, way)) - MyTransform.Position.X;
                if (arrived) SettledLane = CurrentLane;
                yield return Wait.NextFrame;
                if (arrived || LaneChangeInterruptionPending) break;
            }
        }
    }

    private static void ActivateLaneCamera(Lane lane)
    {
        CameraController cameras = CameraController.instance!;
        switch (lane)
        {
            case Lane.Right: cameras.ActivateSuperHeroLandingRightCamera(); break;
            case Lane.Middle: cameras.ActivateSuperHeroLandingMiddleCamera(); break;
            case Lane.Left: cameras.ActivateSuperHeroLandingLeftCamera(); break;
        }
    }
}
