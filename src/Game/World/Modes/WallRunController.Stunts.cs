/*
 * Runs the roof jump and the bounce through the water as two endless routines, each idle until its
 * request flag is set. While one of them is active the jump loop starts nothing. Each step works
 * out where the runner should be and adds the gap from his present position to Movement. The lane
 * changes at the start of a motion, not at its end, and SettledLane keeps the old one for a way
 * back.
 */
namespace Game;

// Two more ways to the other wall. No gesture asks for them so far.
public sealed partial class WallRunController
{
    private RoutineHandle roofJumpHandle, bounceHandle;

    internal bool RoofJumpActive { get; set; }
    internal bool RoofJumpRequested { get; set; }
    internal bool RoofJumpInterruptRequested { get; set; }
    internal bool RoofJumpStopRequested { get; set; }
    /// <summary>
    /// A bounce can't be turned back: InterruptAllMovement leaves it alone, and BounceStopRequested
    /// breaks it off.
    /// </summary>
    internal bool BounceActive { get; set; }
    internal bool BounceRequested { get; set; }
    internal bool BounceStopRequested { get; set; }

    /// <summary>The runner leaps over the roof and turns around himself.</summary>
    private IEnumerator<Wait> RoofJumpRoutine()
    {
        while (true)
        {
            // Cleared on each pass, so that an interrupt or stop that came while nothing ran can't
            // hit the next jump.
            RoofJumpInterruptRequested = RoofJumpStopRequested = false;
            if (!RoofJumpRequested || LaneChangeActive || BounceActive)
            {
                RoofJumpActive = false;
                yield return Wait.NextFrame;
                continue;
            }
            RoofJumpActive = true;
            RoofJumpRequested = false;
            bool fromLeft = CurrentLane == Lane.Left, pastMiddle = false;
            // With a RunAngle of -20, a jump from the left goes from 200 degrees over 90, the top,
            // to -20.
            float runAngle = ModeSettings.RunAngle, startAngle = fromLeft ? 180 - runAngle : runAngle, endAngle = 180 - startAngle;
            TurnableProgress progress = new(ModeSettings.RoofRotationDuration);
            DestinationLane = RequestedLane = fromLeft ? Lane.Right : Lane.Left;
            AdjustCameraToLane(Lane.Middle);
            SetCurrentLane(RequestedLane, rememberPrevious: true);
            do
            {
                yield return Wait.NextFrame;
                if (allowTwoSides)
                {
                    // The middle wall is in the runner's way.
                    RoofJumpActive = RoofJumpRequested = RoofJumpInterruptRequested = false;
                    // RoofJumpActive has to be false by now: otherwise RequestJumpToLane would
                    // take a request for SettledLane as a turn back and ask for no jump.
                    Lane lane = pastMiddle ? RequestedLane : SettledLane;
                    RequestJumpToLane(lane);
                    AdjustCameraToLane(lane);
                    break;
                }
                if (RoofJumpStopRequested)
                {
                    MyTransform.LocalRotation = Quaternion.Identity;
                    break;
                }
                // The flag stays set, but TurnBack accepts it only once. Raw then counts the way
                // back: turned at 0.6 of a 1 s jump, it takes 0.6 s, and the camera reaches for
                // the old wall after 0.3 s.
                if (RoofJumpInterruptRequested && progress.TurnBack(ModeSettings.RoofRotationDuration))
                {
                    if (pastMiddle) AdjustCameraToLane(Lane.Middle);
                    pastMiddle = false;
                    SetCurrentLane(SettledLane, rememberPrevious: false);
                }
                progress.Advance();
                if (!pastMiddle && progress.Raw >= 0.5f)
                {
                    pastMiddle = true;
                    AdjustCameraToLane(CurrentLane);
                }
                float angle = MathX.Lerp(startAngle, endAngle, progress.Value);
                // PointOnWall reads this next. With a RunAngle of -20, 200 degrees gives 20 / 20,
                // the whole offset, 190 gives half, and 180 to 0 gives none.
                Offset = ModeSettings.WallOffset * MathF.Max(0, MathF.Abs(angle - 90) - 90) / MathF.Abs(runAngle);
                Vector2 point = PointOnWall(angle);
                MyTransform.LocalRotation = MathX.FromEuler(0, 0, progress.Value * (fromLeft ? -360 : 360));
                Movement.X += point.X - MyTransform.Position.X;
                Movement.Y += point.Y - MyTransform.Position.Y;
            }
            while (!progress.IsOver);
            if (Enabled) ApplyWallPose();
            RoofJumpActive = false;
        }
    }

    /// <summary>The runner drops into the water below, and bounces up onto the other wall.</summary>
    private IEnumerator<Wait> BottomBounceRoutine()
    {
        int count = 0;
        while (true)
        {
            BounceStopRequested = false;
            if (!BounceRequested)
            {
                count = 0;
                BounceActive = false;
                yield return Wait.NextFrame;
                continue;
            }
            // Counts bounces with no idle pass between them. From the second on, a bounce takes a
            // quarter of the time and goes straight to the other wall.
            count++;
            MainController.SetInvulnerable(value: true, duration: 0);
            CharacterAnimator.ResetTrigger(RunId);
            CharacterAnimator.SetTrigger(DropId);
            BounceActive = true;
            BounceRequested = false;
            double startTime = Time.Now;
            float duration = ModeSettings.BottomBounceDuration / (count > 1 ? 4 : 1), t;
            AdjustCameraToLane(Lane.Middle);
            SetCurrentLane(CurrentLane == Lane.Left ? Lane.Right : Lane.Left, rememberPrevious: true);
            Vector3 start = MyTransform.Position, end = new(GetWallLaneX(CurrentLane), WallY, 0);
            // CurrentLane is already the goal, so the lowest point lies on the opposite side.
            Vector3 bottom = new(CurrentLane == Lane.Left ? 2.25f : -2.25f, GroundY + WaterLevel - 2, 0);
            bool past = false;
            do
            {
                yield return Wait.NextFrame;
                if (BounceStopRequested) break;
                t = duration > 0 ? (float)(Time.Now - startTime) / duration : 1;
                // The first quarter is the fall, the rest the rise: 0.25 is the bottom, 0.625 half
                // the way up.
                Vector3 point = count > 1 ? MathX.Lerp(start, end, t) : t < 0.25f ? MathX.Lerp(start, bottom, 4 * t)
                    : Bounce(start, bottom, end, (t - 0.25f) / 0.75f);
                if (!past && t > 0.5f)
                {
                    past = true;
                    AdjustCameraToLane(CurrentLane);
                }
                Movement.X += point.X - MyTransform.Position.X;
                Movement.Y += point.Y - MyTransform.Position.Y;
            }
            while (t < 1);
            if (Enabled) ApplyWallPose();
            // A stop leads through here too, so it also ends the invulnerability.
            MainController.SetInvulnerable(value: false, duration: 0);
            BounceActive = false;
        }
    }

    /// <summary>The deeper the runner fell, the higher he flies.</summary>
    private Vector3 Bounce(Vector3 start, Vector3 bottom, Vector3 end, float t)
    {
        Vector3 point = MathX.Lerp(bottom, end, t);
        // The fall is counted from the tunnel's top down to the start. With a height of 4, a fall
        // of 2 scales the curve by 4 * 0.5 = 2, and a fall of 6 by the full 4.
        float height = ModeSettings.BottomBounceCurveHeight, fall = MathF.Abs(GroundY + TunnelPivotY + TunnelRadius - start.Y);
        point.Y += ModeSettings.BottomBounceCurve.At(MathX.Clamp01(t)) * height * MathX.Clamp01(fall / height);
        return point;
    }
}
