/*
 * Fills the collectable placements of a block with pooled items; placements of other kinds count
 * as done at once. Place sends a group to FillGroup and a single object to PlaceSingle, which asks
 * ChoosePowerUp when the type is still open. Both get items from Take, set them up and register
 * them, and only then call Begin. Begin relies on the pool item that Take stored on the object.
 */
namespace Game;

/// <summary>Takes the collectables of a block from their pools, and decides about power-ups.</summary>
public sealed partial class BlockCollectablesJob(BlockPromise promise) : BlockContentJob(promise)
{
    /// <summary>
    /// Step reads this on each call, so a block marked for destruction halfway ends the job at its
    /// next step.
    /// </summary>
    protected override int Count => Block.MyStatus == BlockStatus.ToBeDestoyed || IsStage ? 0 : Template.LaneObjects.Length;

    /// <summary>Where somebody shows himself before the run begins, no row of coins hides him.</summary>
    private bool IsStage => Template.BlockType == BlockType.StartingBlock
        && LevelController.instance.Live() is { InitializeDone: false } level && level.missionObject.Live() is { startAnimDuration: > 0 };

    protected override void Prepare() { }

    protected override JobStatus Place(int index, JobQueue queue)
    {
        ref readonly BlockInfo.LaneObject placement = ref Template.LaneObjects[index];
        switch (placement.GroupType)
        {
            case LaneObjectGroupType.Group when LayerIds.IsCollectableObjectType(placement.ChildObjectType):
                FillGroup(index, placement);
                break;
            case LaneObjectGroupType.SingleObject when LayerIds.IsCollectableObjectType(placement.ObjectType):
                PlaceSingle(index, placement);
                break;
        }
        return JobStatus.Done;
    }

    /// <summary>Ten coins are a coin of another colour.</summary>
    private static LaneObjectType PooledAs(LaneObjectType type) =>
        type == LaneObjectType.Collectable_Coin10x ? LaneObjectType.Collectable_Coin : type;

    private void FillGroup(int index, in BlockInfo.LaneObject placement)
    {
        // Without a pool the group stays empty, and no fault is logged.
        if (Block.GetObjectPool(PooledAs(placement.ChildObjectType)) is not { } pool) return;
        // The holder must already be in MyLaneObjects; this job fills only its children.
        LaneObject holder = Block.MyLaneObjects[index]!;
        for (int i = 0; i < placement.ChildObjectCount; i++)
        {
            LaneObject? item = Take(pool);
            // When the pool gives nothing more, the group stays short: after 7 of 10 items the
            // holder has children 0 to 6.
            if (item == null) return;
            item.Node.SetParent(holder.Node, keepWorld: false);
            // A pooled item may still have the rotation of its last place.
            item.Node.LocalRotation = Quaternion.Identity;
            item.Setup(Block, i, placement, isChild: true, holder);
            Block.SetupLaneObject(item.Node, placement, RandomIndex, Promise.speed, asChild: true, i);
            holder.SetChild(i, item);
            Begin(item, placement.ChildObjectType);
        }
    }

    private void PlaceSingle(int index, in BlockInfo.LaneObject placement)
    {
        PowerupSpawnGroupType group = PowerupSpawnGroupType.None;
        LaneObjectType type = placement.ObjectType == LaneObjectType.Collectable_PowerUp ? ChoosePowerUp(placement, out group)
            : placement.ObjectType;
        // If there is no pool or no item, the slot in MyLaneObjects is left as it was.
        LaneObject? item = Block.GetObjectPool(PooledAs(type)) is { } pool ? Take(pool) : null;
        if (item == null) return;
        Block.PlaceLaneObject(item.Node, placement);
        item.Setup(Block, index, placement, isChild: false, parent: null);
        Block.SetupLaneObject(item.Node, placement, RandomIndex, Promise.speed, asChild: false, childIndex: 0);
        Block.MyLaneObjects[index] = item;
        // The letter comes from the shared generator, not from the stream of RandomIndex. With no
        // letters left the item is placed without a call of SetLetter.
        if (type == LaneObjectType.Collectable_Letter && LevelController.instance!.energyController.lettersLeft is { Count: > 0 } letters)
            item.Node.Get<Collectable>()!.SetLetter(letters[Rng.Shared.Range(0, letters.Count)]);
        Begin(item, type);
        // Only items of these groups enter HidableCollectables and get their spawnGroup; others
        // keep the value they have.
        if (group is not (PowerupSpawnGroupType.HealthCollectable or PowerupSpawnGroupType.TrickyJumpHealthCollectable
            or PowerupSpawnGroupType.TrickyJumpSuperPowersCollectable)) return;
        item.spawnGroup = group;
        Block.HidableCollectables.Add(item);
    }

    private LaneObject? Take(ObjectPool pool)
    {
        if (pool.Take(activate: true).GetItem() is not { } item) return null;
        LaneObject? laneObject = item.Node.Get<LaneObject>();
        // The item was taken active, so one without a LaneObject goes back deactivated instead of
        // standing about.
        if (laneObject == null) item.ReturnToPool(deactivate: true);
        else laneObject.MyPoolItem = item;
        return laneObject;
    }

    /// <summary>Lets an item that stands in its place be collected from now on.</summary>
    private void Begin(LaneObject item, LaneObjectType type)
    {
        if (PooledAs(type) == LaneObjectType.Collectable_Coin)
        {
            LevelController level = LevelController.instance!;
            Collectable coin = item.Node.Get<Collectable>()!;
            // Coins of both kinds share a pool, so a reused one may carry the doubling and the
            // material of its last use. Both are set anew each time.
            coin.Doubled = false;
            coin.SetMaterial(type == LaneObjectType.Collectable_Coin10x ? level.CoinMaterial10x : level.CoinMaterial);
            // A ten-coin counts as one here.
            Block.CountRegularCoins++;
        }
        item.Enabled = true;
        item.Init(resetPosition: false);
        // Comes last, since the item has to stand in its final place by then.
        item.MyPoolItem!.FixItemPosition();
    }
}
