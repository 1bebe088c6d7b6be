/*
 * Fills one group placement with copies of a template, a child for each call of Place.
 * BlockContentJob.Step drives it: the first step runs only the empty Prepare, then the index
 * counts up to ChildObjectCount. Each child is set up, registered with its parent and at last
 * handed to MirrorColliders.
 */
namespace Game;

/// <summary>Places the children of a group, one a call.</summary>
public sealed class AttachedLaneObjectJob(BlockPromise promise, LaneObject parent, int placementIndex, Node template)
    : BlockContentJob(promise)
{
    protected override int Count => Template.LaneObjects[placementIndex].ChildObjectCount;

    protected override void Prepare() { }

    protected override JobStatus Place(int index, JobQueue queue)
    {
        ref readonly BlockInfo.LaneObject placement = ref Template.LaneObjects[placementIndex];
        LaneObject child = template.Copy(parent.MyColliderHolder).Get<LaneObject>()!;
        child.Setup(Block, index, placement, isChild: true, parent);
        Block.SetupLaneObject(child.Node, placement, RandomIndex, Promise.speed, asChild: true, index);
        parent.SetChild(index, child);
        if (child.LaneObjectGraphics != null) child.LaneObjectGraphics.SetParent(parent.LaneObjectGraphics.Live());
        MirrorColliders(child, placement);
        return JobStatus.Done;
    }

    /// <summary>A placement that mirrors the object turns its boxes inside out, which this undoes.</summary>
    internal static void MirrorColliders(LaneObject laneObject, in BlockInfo.LaneObject placement)
    {
        // The minimum with zero differs from zero only if a component is negative, so unmirrored
        // scales stop here.
        if (!placement.CustomPosition || Vector3.Min(placement.Scale, Vector3.Zero) == Vector3.Zero) return;
        Vector3 signs = new(MathF.Sign(placement.Scale.X), MathF.Sign(placement.Scale.Y), MathF.Sign(placement.Scale.Z));
        if (laneObject.RampCollider != null) laneObject.RampCollider.LocalScale = signs;
        if (laneObject.MyColliderHolder == null) return;
        laneObject.MyColliderHolder.LocalScale = signs;
        List<BoxCollider> boxes = [];
        laneObject.MyColliderHolder.GetAllBelow(boxes, inactive: true);
        // With signs of (-1, 1, 1) a centre at x = 0.5 moves to -0.5, which the holder's scale
        // turns back to 0.5. A second call would flip the centres again but not the scale, so call
        // this once for an object.
        foreach (BoxCollider box in boxes) box.Center *= signs;
    }
}
