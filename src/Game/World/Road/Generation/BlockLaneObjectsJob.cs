/*
 * Turns the lane object placements of a block template into nodes, one placement a call. Prepare
 * requests the needed templates, and Place waits for them, then makes either a copied object or an
 * empty group holder and records it in the block under the placement's index. Children are not
 * made here: their template goes to an AttachedLaneObjectJob. Collectables are left out unless
 * instantiation is forced, and HasOwnObject and HasOwnChildren keep requesting and placing in
 * agreement on that.
 */
namespace Game;

/// <summary>Places obstacles and triggers, one a call; the children of groups get a job of their own.</summary>
public sealed class BlockLaneObjectsJob(BlockPromise promise, bool forceInstantiate) : BlockContentJob(promise, forceInstantiate)
{
    /// <summary>Two for each placement: the object and its group's children.</summary>
    private readonly LaneObjectTemplatePreloader templates = new(2 * promise.Template.LaneObjects.Length);

    protected override int Count => Template.LaneObjects.Length;

    /// <summary>Whether an object of the type comes from a pool, later.</summary>
    private bool IsPooled(LaneObjectType type) => !ForceInstantiate && LayerIds.IsCollectableObjectType(type);

    protected override void Prepare()
    {
        for (int i = 0; i < Count; i++)
        {
            ref readonly BlockInfo.LaneObject placement = ref Template.LaneObjects[i];
            // Placement i owns slots 2i and 2i + 1, so placement 3 has its object in slot 6 and
            // its children in slot 7.
            if (HasOwnObject(placement))
                templates.RequestLaneObject(2 * i, Template.Site, placement.ObjectType, placement.UsesSharedAsset,
                    placement.ObjectAssetIndex);
            if (HasOwnChildren(placement))
                templates.RequestLaneObject(2 * i + 1, Template.Site, placement.ChildObjectType, placement.ChildUsesSharedAsset,
                    placement.ChildObjectAssetIndex);
        }
    }

    /// <summary>
    /// A group with a parent has its own object even if the type is pooled; a plain group has none,
    /// only a holder.
    /// </summary>
    private bool HasOwnObject(in BlockInfo.LaneObject placement) =>
        placement.GroupType == LaneObjectGroupType.GroupWithParent
        || (placement.GroupType == LaneObjectGroupType.SingleObject && !IsPooled(placement.ObjectType));

    /// <summary>
    /// In a plain group one pooled type, of the object or the child, is enough to leave the
    /// children out.
    /// </summary>
    private bool HasOwnChildren(in BlockInfo.LaneObject placement) =>
        placement.GroupType == LaneObjectGroupType.GroupWithParent
        || (placement.GroupType == LaneObjectGroupType.Group && !IsPooled(placement.ObjectType) && !IsPooled(placement.ChildObjectType));

    protected override JobStatus Place(int index, JobQueue queue)
    {
        // Both slots must be ready before anything is made, since a later call for the same index
        // would otherwise place the object twice.
        if (!templates.IsReady(2 * index) || !templates.IsReady(2 * index + 1)) return JobStatus.AsyncLoad;
        ref readonly BlockInfo.LaneObject placement = ref Template.LaneObjects[index];
        // Set before the early return below, so that pooled objects with a random lane count too.
        if (placement.RandomizeLane) Block.ContainsRandomizedObjects = true;
        LaneObject? placed = placement.GroupType == LaneObjectGroupType.Group ? MakeHolder(placement)
            : HasOwnObject(placement) ? PlaceObject(index, placement) : null;
        // Null for a pooled single object or a missing template; the block's entry for this index
        // is then not set here.
        if (placed == null) return JobStatus.Done;

        placed.Setup(Block, index, placement, isChild: placement.GroupType == LaneObjectGroupType.SingleObject, parent: null);
        Block.SetupLaneObject(placed.Node, placement, RandomIndex, Promise.speed, asChild: false, childIndex: 0);
        Block.MyLaneObjects[index] = placed;
        if (!HasOwnChildren(placement)) return JobStatus.Done;
        Node? child = templates.CompleteLaneObject(2 * index + 1, Template.Site, placement.ChildObjectType, placement.ChildUsesSharedAsset,
            placement.ChildObjectAssetIndex);
        // The children hang on the object placed above, so their job is queued only once that
        // exists. Without a child template the object or holder stays alone.
        if (child != null) queue.AddJob(new AttachedLaneObjectJob(Promise, placed, index,
            child).WithRandomIndex(RandomIndex), afterCurrent: true);
        return JobStatus.Done;
    }

    private LaneObject MakeHolder(in BlockInfo.LaneObject placement)
    {
        // The counter goes up with each holder, which tells groups of the same type apart by name.
        Node node = new("Group_of_" + placement.ChildObjectType + " " + ByteOrderUtil.IntToText(++Block.LaneObjectCounter));
        Block.PlaceLaneObject(node, placement);
        LaneObject holder = node.Add<LaneObject>();
        holder.ObjectType = placement.ChildObjectType;
        // A holder has no template to bring colliders or graphics, so its own node stands in for
        // both.
        holder.MyColliderHolder = holder.LaneObjectGraphics = node;
        return holder;
    }

    private LaneObject? PlaceObject(int index, in BlockInfo.LaneObject placement)
    {
        Node? template = templates.CompleteLaneObject(2 * index, Template.Site, placement.ObjectType, placement.UsesSharedAsset,
            placement.ObjectAssetIndex);
        if (template == null)
        {
            // Keeps the place: lanes are drawn only where every placement has its node.
            _ = new Node("Missing", Block.LaneObjectsHolder);
            return null;
        }
        LaneObject placed = template.Copy(Block.LaneObjectsHolder).Get<LaneObject>()!;
        Block.PlaceLaneObject(placed.Node, placement);
        // Comes after the placing, on the copy, so the shared template keeps its colliders.
        AttachedLaneObjectJob.MirrorColliders(placed, placement);
        return placed;
    }
}
