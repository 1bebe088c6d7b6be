namespace Game;

public sealed partial class Block
{
    /// <summary>Queues the jobs that build what stands on the block. Forced, they make an object of every part.</summary>
    public static void SetupWithTemplate(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise, bool forceInstantiate)
    {
        queue.AddJob(new BlockLanesBuildJob(promise, forceInstantiate).WithRandomIndex(randomIndex), afterCurrent);
        queue.AddJob(new BlockPropsBuildJob(promise, forceInstantiate).WithRandomIndex(randomIndex), afterCurrent);
        queue.AddJob(new BlockLaneObjectsJob(promise, forceInstantiate).WithRandomIndex(randomIndex), afterCurrent);
        queue.AddJob(new BlockTriggersBuildJob(promise).WithRandomIndex(randomIndex), afterCurrent);
    }

    protected override void OnCreate() => MyTransform = Node;

    public void SetData(BlockPromise promise)
    {
        MyBlockTemplate = promise.Template;
        MyBlockPromise = promise;
        MyLaneObjects = new LaneObject?[promise.Template.LaneObjects.Length];
        HidableCollectables = [];
        MyStatus = BlockStatus.Ready;
    }

    /// <summary>Puts the block where its promise is.</summary>
    public void ReturnFromPool(BlockPromise promise)
    {
        Node.LocalPosition = promise.Position;
        Node.LocalEuler = new Vector3(0, promise.RotationY, 0);
    }

    /// <summary>Makes the block one of the main road: its side road was taken and has been turned ahead of the player.</summary>
    public void SetAsDefaultRoute()
    {
        AlternativeRoute = false;
        foreach (LaneObject? laneObject in MyLaneObjects)
        {
            if (laneObject == null || laneObject.LaneObjectGraphics == null) continue;
            laneObject.Init(resetPosition: true);
            laneObject.TargetWorldPosition = laneObject.Node.Position;
        }
        FixAllItemPositionsInPool();
    }

    protected override void OnDestroy()
    {
        if (MyBlockPromise is { } promise)
        {
            promise.MyJunctionRoot = null;
            promise.MyJunction = null;
            promise.Block = null;
            MyBlockPromise = null;
        }
        AlternativeRoute = false;
        if (MyBlockTemplate is { TransitionBlock: false, BlockType: BlockType.Default }) MyBlockTemplate.DontPool = false;
        // What a merge under way has made belongs to nobody yet.
        if (CombineOngoing) MeshCombiner.DestroyCombinedMeshes(meshCombineGroupList!);
        foreach (EngineObject owned in ExtraResources ?? []) Tools.Destroy(owned);
        ExtraResources = null;
    }
}
