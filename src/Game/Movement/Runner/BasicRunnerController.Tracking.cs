/*
 * Offers the start and stop of near-miss tracking and two tracking routines, each with a property
 * for its handle. The handles are not written here, so that is left to other code.
 */
namespace Game;

// What daily missions and near misses count.
public sealed partial class BasicRunnerController
{
    internal RoutineHandle NearMissHandle { get; set; }
    internal RoutineHandle TrackerHandle { get; set; }

    public void StartNearMissTracking(LaneObject laneObject, Vector3 collisionPoint) => NotYet.Say();
    public void StopNearMissTracking() => NotYet.Say();
    internal IEnumerator<Wait> NearMissTracker(Vector3 collisionPoint) => NotYet.Routine();
    internal IEnumerator<Wait> JumpSlideGlideTracker() => NotYet.Routine();
}
