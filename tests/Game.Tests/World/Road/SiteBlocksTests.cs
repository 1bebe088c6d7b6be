/*
 * Builds real blocks of the town through the level's job queue and checks what they contain and
 * what remains after they are destroyed. The constructor puts together by hand the parts of the
 * level that building needs, and Build takes one template from promise to finished block. The
 * second test uses such a block to check when an unused stunt area counts as missed.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>The game's own blocks, built as a run builds them.</summary>
public sealed class SiteBlocksTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu();
    private readonly LevelController level = new Node("LevelController").Add<LevelController>();
    /// <summary>
    /// Field initialisers run in order, and this one reads ResLoad.instance, so the host that
    /// starts the game has to stay above it.
    /// </summary>
    private readonly SiteTemplate town = ResLoad.instance!.SiteTemplates[(int)Site.MiniScene_MiniTown]!;

    public SiteBlocksTests()
    {
        // The level's own start routine is stopped first, so that it cannot run on beside the
        // values set here.
        Routines.Shared.Kill(level.InitializeRoutineHandle);
        level.Level = new Node("Level");
        level.randGens = [new(1), new(2)];
        level.BlockPrefab = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Block", ".prefab", 0)!;
        level.MyMeshCombiner = level.Node.Add<MeshCombinerTamo>();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Places the promise, queues the making of its block and then the setup steps, and runs the
    /// queue in small slices, frame by frame, until it is empty. Only then is the promise's block
    /// read.
    /// </summary>
    private Block Build(BlockTemplate template)
    {
        BlockPromise promise = new(template);
        BlockActivateJob.PlacePromise(promise, MovementDirection.Forward);
        level.MyJobQueue.AddJob(new BlockInstantiateJob(promise, false), false);
        BlockSetupStep.QueueBlockBuild(level.MyJobQueue, 0, false, promise, MovementDirection.Forward);
        host.Until(() =>
        {
            level.MyJobQueue.Run(0.01f);
            return level.MyJobQueue.IsEmpty;
        });
        return promise.Block!;
    }

    [Fact]
    public void Every_block_of_the_town_stands_whole_and_leaves_nothing_behind()
    {
        List<BlockPromise> promises = [];
        foreach (BlockTemplate template in town.LevelBlockInfo.Blocks.Concat(town.TransitionBlocks!.Blocks))
        {
            Block block = Build(template);
            Assert.Equal(BlockStatus.Active, block.MyStatus);
            Assert.Null(block.LaneObjectsHolder.Child("Missing"));
            // Road and land are merged but for parts that do something.
            Assert.InRange(block.LaneHolder.ChildCount + block.TerrainHolder.ChildCount, 0, template.BlockLength);
            for (int i = 0; i < template.LaneObjects.Length; i++)
                if (ResLoad.GetLaneObjectAssetType(template.LaneObjects[i].ObjectType, false) == LaneObjectAssetType.Obstacle)
                    Assert.NotNull(block.MyLaneObjects[i]);
            // Counts must match exactly: each trigger of the template has one child in the holder,
            // and a template without triggers leaves the holder empty.
            Assert.Equal(template.LevelTriggers.Length, block.LevelTriggersHolder.ChildCount);
            promises.Add(block.MyBlockPromise!);
            // Gives the promise a junction before its block goes, so that the last assertion
            // covers the junction and its root as well as the block.
            promises[^1].MakeJunction([MovementDirection.Right]);
            block.ReturnCollectablesToPool(keep: false);
            Tools.Destroy(block.Node);
        }
        host.Frame();
        Assert.Equal(0, level.Level.ChildCount);
        // Inactive nodes are searched too, so a lane object that was only switched off and left in
        // a scene still fails the test.
        Assert.DoesNotContain(Scenes.Roots, static root => root.GetBelow<LaneObject>(inactive: true) != null);
        Assert.All(promises, static promise =>
            Assert.Equal((null, null, null), (promise.Block, promise.MyJunction, promise.MyJunctionRoot)));
    }

    [Fact]
    public void A_stunt_area_that_the_player_has_passed_unused_counts_as_missed()
    {
        LevelController.InstantiatePlayer(CharacterType.None, AccessoryType.COUNT, asPlayer: true);
        Node player = LayerIds.PlayerTransform!;
        MainCharacterController runner = level.MainCharacterController;
        runner.trackStuntLaneMisses = true;
        Block block = Build(town.LevelBlockInfo.Blocks[0]);
        // The areas lie at 50 and 100. At 100 with none used, the runner has missed them; at 99
        // the last is not yet reached; one used area is enough to count as no miss; and a visited
        // value of 2 gives none either.
        foreach ((byte visited, float z, byte used, bool missed) in new (byte, float, byte, bool)[]
            { (1, 100, 0, true), (1, 99, 0, false), (1, 100, 1, false), (2, 100, 0, false) })
        {
            player.Position = new Vector3(0, 0, z);
            runner.stuntLaneMissed = false;
            block.PlayerVisitedBlock = visited;
            // The areas are made anew in each round because returning the collectables sets the
            // block's array to null.
            block.stuntAreas = [.. new[] { 50f, 100f }.Select(static at =>
                new Node("Area") { Position = new Vector3(0, 0, at) }.Add<LaneAsset>())];
            block.stuntAreas[0].used = used;
            block.ReturnCollectablesToPool(keep: true);
            Assert.Equal((missed, null), (runner.stuntLaneMissed, block.stuntAreas));
        }
    }
}
