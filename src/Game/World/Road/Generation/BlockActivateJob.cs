/*
 * Takes a built block from hidden to Active in up to three states. Show draws random lanes,
 * activates the node and starts the mesh merge; AwaitMerge polls that merge once a frame;
 * BringToLife does the rest. A block that is already combined, or a game that merges no meshes,
 * goes from Show straight to the last state. PlacePromise stands apart: Step never calls it, yet
 * BringToLife reads the position that it sets.
 */
namespace Game;

/// <summary>Shows a finished block and brings what stands on it to life.</summary>
public sealed partial class BlockActivateJob(BlockPromise promise, MovementDirection direction) : JobStep
{
    private const byte Begin = 0, Merging = 1, Finish = 2;

    /// <summary>Gives the block its place at the end of the road or side road, which ends behind it from now on.</summary>
    public static void PlacePromise(BlockPromise promise, MovementDirection direction)
    {
        LevelController level = LevelController.instance!;
        float length = promise.Template.Length;
        if (direction == MovementDirection.Forward)
        {
            // The block takes the present end before that moves on: with the end at 600 and a
            // length of 80 it stands at 600, and the next one at 680.
            promise.Position = new Vector3(0, level.BlockGenYPosition, level.zPosForNextBlock);
            level.zPosForNextBlock += length;
            return;
        }
        // Without a junction, or on a route that is not Active, the promise keeps its position and
        // the route does not grow.
        if (promise.MyJunctionRoot?.MyJunction is not { } junction || junction.GetRouteStatus(direction) != BlockStatus.Active) return;
        promise.Position = new Vector3(junction.GetRouteEndX(direction), level.BlockGenYPosition, junction.GetRouteStartZ(direction));
        promise.RotationY = junction.GetRouteAngle(direction);
        junction.AdvanceRoute(direction, length);
    }

    public override JobStatus Step(JobQueue queue)
    {
        if (promise.Block == null)
        {
            // Nothing stands there, and nobody must wait for it.
            LevelController.instance!.ActiveBlocks.Remove(promise);
            return JobStatus.Done;
        }
        Block block = promise.Block;
        if (block.MyStatus == BlockStatus.Active) return JobStatus.Done;
        try
        {
            return State switch
            {
                Begin => Show(block),
                Merging => AwaitMerge(block, queue),
                _ => BringToLife(block, queue),
            };
        }
        catch (Exception e)
        {
            // The road goes on with what is there.
            GameLog.LogException(GetType(), e);
            // These lines make up for what a broken Show or AwaitMerge left undone. In the last
            // state they change nothing that matters, and Index carries BringToLife past the
            // object that failed.
            block.Node.Active = true;
            block.CombineOngoing = false;
            State = Finish;
            return JobStatus.CallAgain;
        }
    }

    private JobStatus Show(Block block)
    {
        if (direction != MovementDirection.Forward) block.AlternativeRoute = true;
        // Objects must stand in their final lanes before the merge below gathers the meshes.
        RandomizeLanes(block);
        block.Node.Active = true;
        if (block.Combined || !Block.MergesMeshes)
        {
            State = Finish;
            return JobStatus.CallAgain;
        }
        State = Merging;
        // Combined is set when the merge starts, not when it ends, so showing the block again does
        // not merge twice. CombineOngoing stays true until AwaitMerge or the catch in Step clears
        // it.
        block.Combined = block.CombineOngoing = true;
        MeshCombineGroupList meshes = block.GetCombineGroups();
        meshes.SetFlag(CombineFlags.IncludeColor, LaneObject.General.IsFlagEnabled(GeneralConfigFlags.ObjectBatchingColors));
        LevelController.instance!.MyMeshCombiner.CombineMeshes(meshes);
        return JobStatus.YieldFrame;
    }

    private JobStatus AwaitMerge(Block block, JobQueue queue)
    {
        MeshCombineGroupList meshes = block.GetCombineGroups();
        if (!meshes.IsDone) return JobStatus.YieldFrame;
        State = Finish;
        block.CombineOngoing = false;
        // The merged meshes are handed to the block's ExtraResources, whose list is made only when
        // there is a first mesh.
        foreach (CombineGroup group in meshes.listGroups)
            foreach (MeshHolder merged in group.ListOutput)
                if (merged.GeneratedMesh != null) (block.ExtraResources ??= new(5)).Add(merged.GeneratedMesh);
        // One group without any mesh is enough, and a group with an empty output list counts as
        // such; a group with at least one mesh does not. Both builds then run for the whole block,
        // with merging switched off by forceInstantiate.
        if (meshes.listGroups.Exists(static group => group.ListOutput.TrueForAll(static merged => merged.GeneratedMesh == null)))
        {
            // A fault has ended the merge. What it was to draw has no objects yet.
            queue.AddJob(new BlockLanesBuildJob(promise, forceInstantiate: true), afterCurrent: true);
            queue.AddJob(new BlockPropsBuildJob(promise, forceInstantiate: true), afterCurrent: true);
        }
        return JobStatus.CallAgain;
    }

    private void RandomizeLanes(Block block)
    {
        BlockInfo.LaneObject[] placements = promise.Template.LaneObjects;
        // Placements and objects are matched by index, so if the holder's child count differs from
        // the number of placements, nothing is moved.
        if (!block.ContainsRandomizedObjects || placements.Length != block.LaneObjectsHolder.ChildCount) return;
        for (int i = 0; i < placements.Length; i++)
            if (placements[i].RandomizeLane && block.MyLaneObjects[i].Live() is { } laneObject)
                MoveToRandomLane(laneObject, placements[i].Width);
    }

    private void MoveToRandomLane(LaneObject laneObject, byte width)
    {
        float x = LevelController.GetLaneXPos(LevelController.GetRandomLane((RandomStream)RandomIndex), width);
        // Only x changes. The initial position is set along with the present one, so that both
        // hold the drawn lane.
        laneObject.Node.LocalPosition = laneObject.InitialLocalPosition = laneObject.Node.LocalPosition with { X = x };
    }
}
