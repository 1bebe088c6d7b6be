/*
 * Sweeps a box along the road ahead of the character and turns the colliders it meets into a list
 * of distinct, active lane objects.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    private const int MostCollectables = 30;

    /// <summary>All that lies ahead to be collected, on every lane and at every height.</summary>
    public List<LaneObject> GetCollectablesInFront(float distance)
    {
        // No more than 30 colliders are taken in one call; what lies beyond that number is missing
        // from the answer.
        Hit[] hits = new Hit[MostCollectables];
        Vector3 center = ActiveController.GetCenterInWorld() + new Vector3(0, 0, distance / 2);
        // The box stays on the middle lane whichever lane he runs in, so that it reaches both
        // sides alike.
        center.X = LevelController.GetLaneXPos(Lane.Middle, 1);
        float width = LevelController.LaneWidth;
        int count = Physics.SweepBox(center, new Vector3(4 * width, 8 * width, distance), Vector3.UnitZ, distance,
            LayerIds.LayerMask_Collectable, hits);
        List<LaneObject> found = new(count);
        // Two colliders may belong to one object, which must be listed once.
        foreach (ref readonly Hit hit in hits.AsSpan(0, count))
            if (SlowMotionController.LaneObjectOfCollider(hit.Collider).Live() is { Node.ActiveInTree: true } collectable
                && !found.Contains(collectable))
                found.Add(collectable);
        return found;
    }
}
