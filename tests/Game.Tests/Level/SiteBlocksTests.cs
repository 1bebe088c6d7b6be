/*
 * Builds the blocks of one town and its transitions with the job queue of a LevelController set up
 * by hand, checks their obstacles and triggers, and clears them away again. For each template a
 * promise is made and placed, the jobs that fill it are queued, and frames run until the queue is
 * empty; only then does the promise hold a finished block. The node count at the end must be that
 * from before the first block.
 */
namespace Game.Tests.Level;

/// <summary>The game's own blocks, built as a run builds them.</summary>
public sealed class SiteBlocksTests
{
    [Fact]
    public void Every_block_of_the_town_stands_whole_and_leaves_nothing_behind()
    {
        using TestHost host = Program.StartInMenu();
        host.Until(() => !LoadingScreenBase.instance!.ShowsStartPicture);
        LevelController level = new Node("LevelController").Add<LevelController>();
        // The controller would otherwise go on setting itself up while the test fills in the
        // fields below.
        Routines.Shared.Kill(level.InitializeRoutineHandle);
        level.Level = new Node("Level");
        // Fixed seeds make the choices the same in each run.
        level.randGens = [new(1), new(2)];
        level.BlockPrefab = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Block", ".prefab", 0)!;
        level.MyMeshCombiner = level.Node.Add<MeshCombinerTamo>();
        SiteTemplate town = ResLoad.instance!.SiteTemplates[(int)Site.MiniScene_MiniTown]!;
        // Counted after the controller and its level exist, so that only what the blocks bring is
        // compared.
        int before = TestHost.NodeCount;
        foreach (BlockTemplate template in town.LevelBlockInfo.Blocks.Concat(town.TransitionBlocks!.Blocks))
        {
            BlockPromise promise = new(template);
            BlockActivateJob.PlacePromise(promise, MovementDirection.Forward);
            level.MyJobQueue.AddJob(new BlockInstantiateJob(promise, false), false);
            BlockSetupStep.QueueBlockBuild(level.MyJobQueue, 0, false, promise, false, Site.None, MovementDirection.Forward);
            host.Until(() =>
            {
                // The jobs are done in small portions with a frame after each, until none is left.
                level.MyJobQueue.Run(0.01f);
                return level.MyJobQueue.IsEmpty;
            });
            Block block = promise.Block!;
            Assert.Equal(BlockStatus.Active, block.MyStatus);
            Assert.Null(block.LaneObjectsHolder.Child("Missing"));
            // The index is the same in the template and the block. Only obstacles must be there;
            // other objects may be null.
            for (int i = 0; i < template.LaneObjects.Length; i++)
                if (ResLoad.GetLaneObjectAssetType(template.LaneObjects[i].ObjectType, false) == LaneObjectAssetType.Obstacle)
                    Assert.NotNull(block.MyLaneObjects[i]);
            Assert.Equal(template.LevelTriggers.Length, block.LevelTriggersHolder.ChildCount);
            // Pooled collectables have to leave the block first, or they would be destroyed along
            // with it.
            block.ReturnCollectablesToPool(keep: false);
            Tools.Destroy(block.Node);
        }
        // A frame lets the destroyed nodes go before they are counted.
        host.Frame();
        Assert.Equal(before, TestHost.NodeCount);
    }
}
