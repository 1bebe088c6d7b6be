/*
 * Polls the runner once a frame and turns finished jumps, slides and glides into progress for the
 * daily missions. The routine watches one move at a time: entering another state replaces the
 * watched one, then the switch judges whether the current one has ended. Jumps and slides need an
 * obstacle, found by vertical line casts, that lies behind the runner when the move ends; glides
 * need none. IsJumpOver separates a landing that counts from one that does not. The routine ends
 * itself after a report that leaves no mission to track.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    internal RoutineHandle TrackerHandle { get; set; }

    private enum Watched { Nothing, Jump, Slide, Glide }

    /// <summary>Tells the day's missions what the runner has jumped over, slid under and how far he has glided.</summary>
    private IEnumerator<Wait> JumpSlideGlideTracker()
    {
        DataHandler data = DataHandler.instance!;
        Watched watched = Watched.Nothing;
        // The first obstacle found during the move, and the one under the runner at take-off,
        // which must not count as jumped over.
        LaneObject? over = null, from = null;
        bool highJump = false;
        float glideStart = 0, glideTime = 0;
        yield return Wait.NextFrame;
        while (true)
        {
            // A state counts as begun only if it is not the one already watched. A slide that
            // breaks off a jump therefore takes its place, and that jump is dropped unjudged.
            Watched begun = MovementState == MoveState.Sliding && watched != Watched.Slide ? Watched.Slide
                : MovementState == MoveState.Jumping && watched != Watched.Jump ? Watched.Jump
                : GlideInProgress && watched != Watched.Glide ? Watched.Glide : Watched.Nothing;
            if (begun != Watched.Nothing)
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Started tracking {begun.ToString().ToLowerInvariant()}");
                watched = begun;
                over = null;
                if (begun == Watched.Jump)
                {
                    highJump = PogostickSkill.PogostickActive;
                    from = FindBelow();
                }
                else if (begun == Watched.Glide) (glideStart, glideTime) = (MyTransform.Position.Z, 0);
            }

            bool reported = false;
            switch (watched)
            {
                case Watched.Jump:
                    // Only the first obstacle other than the take-off one is kept; later ones in
                    // the same jump are not counted.
                    if (over == null && FindBelow().Live() is { } below && below != from) over = below;
                    if (!IsJumpOver(out bool completed)) break;
                    watched = Watched.Nothing;
                    // HasPassed is false for null, so past this line there is an obstacle to read
                    // the height from.
                    if (!completed || !HasPassed(over)) break;
                    // Two layers count only if the pogo stick was active when the jump began;
                    // otherwise the result is None and nothing is reported.
                    DailyMissionType jumped = over!.LaneObjectHeight switch
                    {
                        LaneObjectHeightType.OneLayer => DailyMissionType.JumpOver_LaneObjectH1,
                        LaneObjectHeightType.TwoLayers when highJump => DailyMissionType.JumpOver_LaneObjectH2,
                        _ => DailyMissionType.None,
                    };
                    reported = jumped != DailyMissionType.None;
                    if (reported) data.TryAddDailyMissionProgress(jumped, argument: 0, 1);
                    break;
                case Watched.Slide:
                    if (over == null) over = FindAbove();
                    if (MovementState == MoveState.Sliding) break;
                    watched = Watched.Nothing;
                    reported = HasPassed(over);
                    if (reported) data.TryAddDailyMissionProgress(DailyMissionType.SlideUnder_LaneObject, argument: 0, 1);
                    break;
                case Watched.Glide:
                    glideTime += Time.Delta;
                    if (GlideInProgress) break;
                    watched = Watched.Nothing;
                    reported = true;
                    // Both casts cut off the fraction: a glide from Z 100 to 137.8 lasting 2.9
                    // seconds adds 37 and 2.
                    data.TryAddDailyMissionProgress(DailyMissionType.Glide_Distance, argument: 0,
                        (int)MathF.Abs(MyTransform.Position.Z - glideStart));
                    data.TryAddDailyMissionProgress(DailyMissionType.Glide_Time, argument: 0, (int)glideTime);
                    break;
            }
            // Asked only after a report, so the routine keeps running until some move has counted.
            if (reported && !data.NeedToTrackDailyMissions) yield break;
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Whether the jump that is watched has ended, and whether it counts.</summary>
    private bool IsJumpOver(out bool completed)
    {
        bool onFloor = MyTransform.Position.Y <= LevelController.GetGroundYPos() + 0.1f, interrupted = false;
        completed = false;
        switch (MovementState)
        {
            case MoveState.Jumping:
                completed = onFloor || OnHighGround;
                break;
            case MoveState.Dropping or MoveState.QuickLanding:
                break;
            default:
                // Back in another state, he must be on the floor itself: landing on an obstacle,
                // or leaving the jump in mid-air, ends it without counting.
                interrupted = !onFloor || OnHighGround;
                completed = !interrupted && MovementState is MoveState.Running or MoveState.Rolling;
                break;
        }
        // While dropping or landing quickly nothing is decided until both the jump and the drop
        // are over, and then it does not count.
        return completed || interrupted || !JumpInProgress && !DropInProgress;
    }

    private bool HasPassed(LaneObject? obstacle) => obstacle != null && MyTransform.Position.Z > obstacle.Node.Position.Z;

    private LaneObject? FindBelow() => FindVertically(StandCollider.Center, -10);

    /// <summary>Looks from the runner's feet: standing, his middle would be inside what he slides under.</summary>
    private LaneObject? FindAbove() => FindVertically(Vector3.Zero, 10);

    private LaneObject? FindVertically(Vector3 offset, float way)
    {
        Vector3 from = MyTransform.Position + offset;
        return Physics.Line(from, from + new Vector3(0, way, 0), LayerIds.LayerMask_Ground, out Hit hit)
            ? SlowMotionController.LaneObjectOfCollider(hit.Collider) : null;
    }
}
