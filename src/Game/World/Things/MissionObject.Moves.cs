/*
 * Jump, Slide and ChangeLane start routines that run over several frames beside UpdatePosition,
 * which places the object along the road. A jump does not set the height itself: it hands its rise
 * to frameOffset, which UpdatePosition adds and then clears. The progress flags refuse a second
 * move of the same kind and tell StayOnGround to leave a jump alone and to ignore gates during a
 * slide. A lane change may overlap with either of the others.
 */
namespace Game;

// The moves of the object, for which its autopilot asks. The strength of a swipe means nothing to them.
public sealed partial class MissionObject
{
    /// <summary>The object jumps higher and farther than the player.</summary>
    private const float JumpFactor = 1.2f;

    public bool LaneChangeInProgress { get; private set; }
    public bool JumpInProgress { get; private set; }
    public bool SlideInProgress { get; private set; }

    private static float PlayerSpeed => LevelController.instance!.MainCharacterController.ActiveController.TargetMovementSpeed;

    public void Jump(float ignored)
    {
        if (!SlideInProgress && !JumpInProgress && !OnHighGround) Run(JumpRoutine());
    }

    public void Slide(float ignored)
    {
        if (!SlideInProgress && !JumpInProgress) Run(SlideRoutine());
    }

    public void ChangeLane(Lane lane)
    {
        if (lane != currentLane && !LaneChangeInProgress) Run(LaneRoutine(lane));
    }

    private IEnumerator<Wait> LaneRoutine(Lane lane)
    {
        LaneChangeInProgress = true;
        yield return Wait.NextFrame;
        // currentLane keeps the old lane until the routine ends, so it still gives the starting
        // point here.
        float from = LevelController.GetLaneXPos(currentLane, 1), to = LevelController.GetLaneXPos(lane, 1);
        animator.Live()?.SetTrigger(from >= to ? MovementController.ChangeLaneLeftId : MovementController.ChangeLaneRightId);
        GameLog.Write(this, GameLogLevel.DLevel2, "MissionObject ChangeLane");
        float duration = 2 * Settings.LaneChangeDuration;
        for (float elapsed = 0; elapsed < duration;)
        {
            elapsed += Time.Delta;
            // Capped at 1, so the last pass puts the object exactly on the new lane however long
            // the frame was.
            laneX = float.Lerp(from, to, MathF.Min(1, elapsed / duration));
            Node.Position = Node.Position with { X = laneX };
            yield return Wait.NextFrame;
        }
        currentLane = lane;
        yield return Wait.NextFrame;
        LaneChangeInProgress = false;
    }

    private IEnumerator<Wait> JumpRoutine()
    {
        JumpInProgress = true;
        yield return Wait.NextFrame;
        float startY = Node.Position.Y, progress = 0, height = 0, duration = JumpDuration();
        // Lifts the object off the floor first. The landing test compares with floor during the
        // first half and could otherwise end the jump on its first pass.
        Node.Position += new Vector3(0, 0.2f, 0);
        AnimatorParameterCache.SetOnlyTrigger(animator, "Jump");
        GameLog.Write(this, GameLogLevel.DLevel2, "MissionObject Jump");
        bool landed = false;
        while (progress < 1 && !landed)
        {
            float next = JumpFactor * Settings.JumpHeight * Settings.JumpCurve.At(progress);
            // Only the change since the last frame is added, because the earlier rise is already
            // in Node.Position: heights of 1 and then 1.5 add 1 and then 0.5.
            frameOffset.Y += next - height;
            height = next;
            yield return Wait.NextFrame;
            progress += Time.Delta / duration;
            // The object may come down onto a roof.
            landed = Node.Position.Y <= (progress > 0.5f ? GroundOf(LookBelow()) : floor);
        }
        // When the curve ends before a landing was seen, this closes the gap to the starting
        // height or to the ground below, whichever is higher.
        if (!landed) frameOffset.Y += MathF.Max(startY, GroundOf(LookBelow())) - Node.Position.Y;
        // JumpInProgress stays set for one more frame, since StayOnGround assigns frameOffset.Y
        // once it is clear and could overwrite the correction.
        yield return Wait.NextFrame;
        JumpInProgress = false;
    }

    private IEnumerator<Wait> SlideRoutine()
    {
        SlideInProgress = true;
        yield return Wait.NextFrame;
        AnimatorParameterCache.SetOnlyTrigger(animator, "Slide");
        GameLog.Write(this, GameLogLevel.DLevel2, "MissionObject Slide");
        // Fixed at the start, so a change of the player's speed during the slide does not alter
        // its length in seconds.
        float duration = Settings.SlideDistance / PlayerSpeed;
        for (float elapsed = 0; elapsed < duration; elapsed += Time.Delta) yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        SlideInProgress = false;
    }

    /// <summary>Seconds of a jump, which leads the farther the faster the run has become.</summary>
    private static float JumpDuration()
    {
        BasicRunnerSettings s = Settings;
        float distance = JumpFactor * s.JumpDistance;
        // With one configured step or fewer the growth is left out, which also avoids dividing by
        // zero.
        int steps = LaneObject.General.SpeedIncreaseSteps - 1;
        if (steps > 0)
            distance *= 1 + (s.MaxMovementSpeed / s.MovementSpeed - 1) / steps * GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount);
        // JumpFactor counts twice, in the distance and here. For a JumpDistance of 10, a speed
        // growth factor of 1.5 and a player speed of 15, the distance is 18 and the jump lasts
        // 1.44 seconds.
        return JumpFactor * distance / PlayerSpeed;
    }
}
