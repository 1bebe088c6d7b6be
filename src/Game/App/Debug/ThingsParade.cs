/*
 * Keeps a rolling stretch of road filled with pooled things. OnCreate fixes the run's seed, and
 * OnFrame waits for the level to be ready before Begin queues the loading jobs and, last, the job
 * that runs MakePools. Until there are pools, OnFrame goes no further. After that it hides the
 * blocks' own lane objects, lets Place fill the road ahead and gives back what lies behind.
 * PutInPlay and GiveBack belong together: one readies an item taken from a pool, the other undoes
 * that before the item returns.
 */
namespace Game;

/// <summary>
/// For development: a run in which one of every obstacle and of everything one collects comes to the runner, again and again, and
/// goes back to its pool behind him. He cannot be stopped.
/// </summary>
public sealed class ThingsParade : Component
{
    /// <summary>
    /// Things are placed from 35 to 70 ahead of the runner, 14 apart, and given back once they are
    /// more than 12 behind him.
    /// </summary>
    private const float Ahead = 70, Behind = 12, Distance = 14;
    private const uint Seed = 1;

    private readonly List<ObjectPool> pools = [];
    private readonly List<List<Node>> templates = [];
    private readonly List<PoolItem> placed = [];
    private int next;
    private float nextZ;

    protected override void OnCreate() => Loading.RunSeed = Seed;

    protected override void OnFrame()
    {
        if (LevelController.instance.Live() is not { InitializeDone: true } level) return;
        // Begin fills this list itself, before the loads are done, so the following frames do not
        // queue the same jobs again.
        if (templates.Count == 0) Begin(level);
        if (pools.Count == 0) return;
        foreach (BlockPromise block in level.ActiveBlocks)
            if (block.Block != null) block.Block.LaneObjectsHolder.Active = false;

        float runner = level.MainCharacterController.MyTransform.Position.Z;
        // With the runner at 100 and nextZ at 0, places are 135, 149 and 163; 177 waits until he
        // is nearer. A place without a block is passed over and stays empty.
        for (nextZ = MathF.Max(nextZ, runner + Ahead / 2); nextZ < runner + Ahead; nextZ += Distance)
            if (level.GetBlockFromPositionZ(nextZ, alternativeRoutes: false).Live() is { } block) Place(block);
        // Backwards, so that removing an entry does not shift those still to be looked at.
        for (int i = placed.Count - 1; i >= 0; i--)
        {
            if (placed[i].inUse && placed[i].Node.Position.Z >= runner - Behind) continue;
            // An item that is no longer in use has already gone back and is only forgotten here.
            if (placed[i].inUse) GiveBack(placed[i]);
            placed.RemoveAt(i);
        }
    }

    private void Begin(LevelController level)
    {
        Settings.Features!.Immortal = true;
        foreach (LaneObjectType type in Enum.GetValues<LaneObjectType>())
        {
            // Triggers would lead the runner away, and placeholders are nothing to see.
            if (type is LaneObjectType.Obstacle_Trigger or LaneObjectType.Collectable_PowerUp or LaneObjectType.Collectable_SuperHero
                || ResLoad.GetLaneObjectPath(Site.MiniScene_MiniTown, type, shared: true, variant: 0) is not { } path) continue;
            List<Node> series = [];
            templates.Add(series);
            level.MyJobQueue.AddJob(new NumberedTemplateLoadJob(1, path[..^2], series), afterCurrent: false);
        }
        // Queued after the loads, because it reads the lists that they fill.
        level.MyJobQueue.AddJob(new DelegateJob(_ => MakePools(level)), afterCurrent: false);
    }

    private JobStatus MakePools(LevelController level)
    {
        foreach (Node template in templates.SelectMany(static series => series))
            pools.Add(new ObjectPool(template, template.Name, 1) { DefaultParent = level.Node });
        foreach (ObjectPool pool in pools) pool.AddItemToPool(deactivate: true);
        return JobStatus.Done;
    }

    private void Place(Block block)
    {
        ObjectPool pool = pools[next++ % pools.Count];
        // A pool gets a single item in MakePools. If that is still on the road, this place stays
        // empty and the next one tries the next pool.
        if (pool.FreeItemCount == 0 || pool.Take(activate: true).GetItem() is not { } item) return;
        LaneObject thing = item.Node.Get<LaneObject>()!;
        item.Node.SetParent(null);
        item.Node.Position = new Vector3(LevelController.GetLaneXPos(Lane.Middle, thing.LaneObjectWidth), block.Node.Position.Y, nextZ);
        // Every third one comes along the road.
        PutInPlay(item, block, moves: next % 3 == 0);
        placed.Add(item);
    }

    /// <summary>Readies a thing where it stands, as the building of a block does.</summary>
    public static void PutInPlay(PoolItem item, Block block, bool moves)
    {
        LaneObject thing = item.Node.Get<LaneObject>()!;
        // Only a thing with both a collider holder and graphics can move; others are set up
        // standing still.
        moves &= thing.MyColliderHolder != null && thing.LaneObjectGraphics != null;
        thing.Setup(block, -1, new BlockInfo.LaneObject
        {
            MovementDirection = moves ? MovementDirection.Towards : MovementDirection.None,
            MovementSpeed = moves ? 5 : 0, StoppingDistance = -1,
        }, isChild: false, parent: null);
        thing.MyPoolItem = item;
        thing.Enabled = true;
        thing.Init(resetPosition: true);
    }

    public static void GiveBack(PoolItem item)
    {
        LaneObject thing = item.Node.Get<LaneObject>()!;
        thing.AboutToReturnToPool(null);
        // What moves is otherwise never pooled.
        if (thing.LaneObjectGraphics != null && thing.LaneObjectGraphics != item.Node)
            thing.LaneObjectGraphics.LocalPosition = thing.LaneObjectGraphics.LocalPosition with { Z = 0 };
        item.ReturnToPool(deactivate: true);
    }
}
