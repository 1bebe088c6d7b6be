/*
 * Builds blocks from small templates on a site with known assets and compares what then stands
 * under each of a block's holders. Build runs the jobs of a block to their end and returns it,
 * while Queue and Promise are used where a test has to look at the road before that or expects no
 * block. Lanes are 2.5 apart and rows 6 long, so places can be worked out by hand. The later tests
 * turn merging of meshes on and check that it gives the same places as single objects.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What stands on a block once its jobs are done.</summary>
public sealed class BlockBuildTests : IDisposable
{
    private readonly BuildingSite site = new();

    public void Dispose() => site.Dispose();

    /// <summary>
    /// Writes each child as its name, x and z. Adding 0f turns a negative zero, which mirroring can
    /// produce, into a plain one that doesn't print as "-0". The invariant culture keeps the
    /// decimal point.
    /// </summary>
    private static string Names(Node holder) => string.Join(' ', Enumerable.Range(0, holder.ChildCount).Select(i => holder.Child(i))
        .Select(node => string.Create(CultureInfo.InvariantCulture, $"{node.Name}@{node.LocalPosition.X + 0f},{node.LocalPosition.Z}")));

    /// <summary>
    /// One number for each lane from left to right. As the mirror test shows, -1 and 255 leave the
    /// lane empty.
    /// </summary>
    private static LanePiece Row(params int[] parts) =>
        new() { LaneParts = [.. parts.Select(static part => new LanePart { AssetIndex = part })] };

    [Fact]
    public void A_plain_block_has_the_site_s_own_lanes_and_stands_in_its_place()
    {
        // The first block only takes up the road from 0 to 12, so that the second shows that it is
        // placed behind it and ends at 24.
        site.Build(BuildingSite.Design(2));
        Block block = site.Build(BuildingSite.Design(2));
        Assert.Equal("Part0@-2.5,0 Part1@0,0 Part2@2.5,0 Part0@-2.5,6 Part1@0,6 Part2@2.5,6", Names(block.LaneHolder));
        Assert.Equal("Slice0@0,0 Slice0@0,6", Names(block.TerrainHolder));
        Assert.Equal((BlockStatus.Active, true, 12f), (block.MyStatus, block.Node.ActiveInTree, block.Node.Position.Z));
        Assert.Equal(24, site.Level.zPosFarActivated);
    }

    [Fact]
    public void A_mirrored_block_has_everything_on_the_other_side()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        BlockTemplate template = BuildingSite.Design(2, new BlockInfo.LaneObject
        {
            ObjectType = LaneObjectType.Obstacle_H1, UsesSharedAsset = true, Lane = Lane.Left, Width = 1, Position = new Vector3(0, 0, 9),
        });
        template.objectFlags = BlockFlags.None;
        template.LanePieces = [Row(0, -1, 4), Row(255, 1, 2)];
        template.LevelTriggers = [new LaneTrigger { center = new Vector3(2.5f, 0, 3), size = Vector3.One }];
        (Block mirrored, Block plain, Block again) = (site.Build(template), site.Build(template), site.Build(template));
        // Mirroring also exchanges the parts 0 and 2, the outer lanes' own: Part0 on the left
        // becomes Part2 on the right. Part4 only changes its side.
        Assert.Equal("Part2@2.5,0 Part4@-2.5,0 Part1@0,6 Part0@-2.5,6", Names(mirrored.LaneHolder));
        Assert.Equal("Obstacle_H1@2.5,9", Names(mirrored.LaneObjectsHolder));
        Assert.Equal("Hole@-2.5,3", Names(mirrored.LevelTriggersHolder));
        Assert.Equal("Part0@-2.5,0 Part4@2.5,0 Part1@0,6 Part2@2.5,6", Names(plain.LaneHolder));
        Assert.Equal("Obstacle_H1@-2.5,9", Names(plain.LaneObjectsHolder));
        Assert.Equal(-1, again.LaneObjectPosMult);
        site.Configs.BooleanFlags |= GeneralConfigFlags.DisableMirroredBlocks;
        // Two in a row, because one of them would be mirrored if they still alternated.
        Assert.Equal([1f, 1f], [site.Build(template).LaneObjectPosMult, site.Build(template).LaneObjectPosMult]);
    }

    /// <summary>
    /// Children follow the parent, each placed by its middle. In the last case the parent takes 2 +
    /// 0.5, three children before this one take 3 * 1.5, and half a child is 0.5, which makes 7.5.
    /// Without a parent the first child begins at 0, so its middle is at half its length.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0, 0.5f, 1, 3)]
    [InlineData(0, 1, 2, 0.25f, 0, 3)]
    [InlineData(0, 2, 0, 0, 0, 1)]
    [InlineData(2, 1, 3, 0.5f, 1, 7.5f)]
    public void Children_of_a_group_stand_in_a_row(float parent, float child, int index, float gap, int parents, float z) =>
        Assert.Equal(new Vector3(0, 0, z), Block.PositionLaneObjectChild(parent, child, index, gap, parents));

    [Fact]
    public void A_group_takes_its_children_along()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        site.AddObstacle(LaneObjectType.Obstacle_H2);
        BlockInfo.LaneObject row = new()
        {
            GroupType = LaneObjectGroupType.Group, ChildObjectType = LaneObjectType.Obstacle_H2, ChildUsesSharedAsset = true,
            ChildObjectCount = 2, ChildrenZBounds = 2, Position = new Vector3(0, 0, 4), Width = 1, Lane = Lane.Right,
        };
        BlockInfo.LaneObject train = row with
        {
            GroupType = LaneObjectGroupType.GroupWithParent,
            ObjectType = LaneObjectType.Obstacle_H1,
            UsesSharedAsset = true,
            ParentZBounds = 3,
        };
        Block block = site.Build(BuildingSite.Design(4, row, train));
        // The group begins at 4 and its children are 2 long, so their middles are at 5 and 7. In
        // the second group the parent's 3 come first, which gives 8 and 10.
        Assert.Equal([5f, 7f], Children(0));
        Assert.Equal([8f, 10f], Children(1));
        // What is seen moves with the group's own graphics, what is run into with its collider.
        LaneObject parent = block.MyLaneObjects[1]!, child = parent.GetChildren()![1]!;
        // A child is split between two holders of its parent. Both halves have to end up in the
        // same place, or he would hit something other than what he sees.
        Assert.Same(parent.LaneObjectGraphics, child.LaneObjectGraphics!.Parent);
        Assert.Same(parent.MyColliderHolder, child.Node.Parent);
        Assert.Equal(child.Node.Position, child.LaneObjectGraphics.Position);

        IEnumerable<float> Children(int group) => block.MyLaneObjects[group]!.GetChildren()!.Select(static child => child!.Node.Position.Z);
    }

    [Fact]
    public void A_mirrored_object_is_hit_where_it_is_seen()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        Block block = site.Build(BuildingSite.Design(2, new BlockInfo.LaneObject
        {
            ObjectType = LaneObjectType.Obstacle_H1, UsesSharedAsset = true, CustomPosition = true, Scale = new Vector3(-2, 1, 1),
        }));
        Node hull = block.MyLaneObjects[0]!.MyColliderHolder!;
        // The collider's holder has the size but not the negative sign. The sign goes into the
        // place of the collider's centre instead, which still lands on the mirrored side.
        Assert.Equal(new Vector3(2, 1, 1), hull.WorldScale);
        Assert.Equal(-2, hull.PointToWorld(hull.Get<BoxCollider>()!.Center).X);
    }

    [Fact]
    public void What_fails_or_is_missing_leaves_a_poorer_block()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        // A template that is none.
        ResLoad.AddLaneObjectCached(BuildingSite.Town, LaneObjectType.Obstacle_H3, true, 0, new Node("Broken"));
        BlockInfo.LaneObject good = new() { ObjectType = LaneObjectType.Obstacle_H1, UsesSharedAsset = true };
        BlockTemplate template = BuildingSite.Design(2, good with { ObjectType = LaneObjectType.Obstacle_H3 },
            good with { ObjectType = LaneObjectType.Obstacle_RA }, good);
        // One entry for two rows, so the second row gets no terrain.
        template.TerrainAssetIndexes = [0];
        Block block = site.Build(template);
        Assert.Equal(BlockStatus.Active, block.MyStatus);
        // A failed object keeps its empty slot, so the indexes still match the template. Code that
        // walks this list has to expect null.
        Assert.Equal([false, false, true], block.MyLaneObjects.Select(static laneObject => laneObject != null));
        Assert.Equal((6, 1), (block.LaneHolder.ChildCount, block.TerrainHolder.ChildCount));
        // Taking the errors also empties the list, so that the single error counted below belongs
        // to the missing prefab alone.
        Assert.NotEmpty(site.TakeErrors());

        site.Level.BlockPrefab = null!;
        // Without a prefab no block can come of the promise, and it must not stay among the active
        // ones. Only the first block is left.
        Assert.DoesNotContain(site.Promise(template), site.Level.ActiveBlocks);
        Assert.Single(site.Level.ActiveBlocks);
        Assert.Single(site.TakeErrors());
    }

    [Fact]
    public void Objects_for_any_lane_are_drawn_only_where_every_placement_has_one()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        // Thirty are enough for the 21 blocks built here, each of which takes one.
        site.AddPool(LaneObjectType.Collectable_Magnet, 30);
        BlockInfo.LaneObject magnet = new() { ObjectType = LaneObjectType.Collectable_Magnet, RandomizeLane = true, Width = 1 };
        BlockInfo.LaneObject crate = new() { ObjectType = LaneObjectType.Obstacle_H1, UsesSharedAsset = true, Lane = Lane.Left, Width = 1 };
        HashSet<float> lanes = [];
        for (int i = 0; i < 20; i++)
        {
            Block block = site.Build(BuildingSite.Design(1, magnet, crate));
            lanes.Add(block.MyLaneObjects[0]!.Node.Position.X);
            // The crate has a fixed lane and must not move along with the magnet. They may share a
            // lane, as the left one among the results shows.
            Assert.Equal(-2.5f, block.MyLaneObjects[1]!.Node.Position.X);
        }
        Assert.Equal([-2.5f, 0, 2.5f], lanes.Order());
        // There is no pool for the second.
        Block incomplete = site.Build(BuildingSite.Design(1, magnet, magnet with { ObjectType = LaneObjectType.Collectable_Letter }));
        // One object that can't be placed stops the draw for the whole block, so the magnet stays
        // in the middle.
        Assert.Equal(0, incomplete.MyLaneObjects[0]!.Node.Position.X);
    }

    /// <summary>
    /// Three rows end at 18. A hold is replaced by this end where the road goes on behind the
    /// block. With a junction to both sides it stays endless, and where nothing was held before,
    /// nothing is held afterwards.
    /// </summary>
    [Theory]
    [InlineData(BlockType.Junction_Right, false, float.PositiveInfinity, 18)]
    [InlineData(BlockType.Junction_LeftAndRight, true, float.PositiveInfinity, float.PositiveInfinity)]
    [InlineData(BlockType.SiteEntrance, true, float.NegativeInfinity, float.NegativeInfinity)]
    [InlineData(BlockType.TeleportTransition, true, float.MaxValue, 18)]
    public void The_road_waits_for_the_end_of_a_block_at_which_the_player_may_leave(BlockType type, bool end, float before, float after)
    {
        BlockTemplate template = BuildingSite.Design(3);
        (template.BlockType, template.EndOfRoad, template.TransitionBlock) = (type, end, true);
        site.Level.BlockGenerationOnHoldUntil = before;
        site.Build(template);
        Assert.Equal(after, site.Level.BlockGenerationOnHoldUntil);
    }

    [Fact]
    public void Merged_meshes_stand_where_objects_would()
    {
        site.Configs.BooleanFlags |= GeneralConfigFlags.ObjectBatchingEnabled | GeneralConfigFlags.ObjectBatchingCombine;
        Node part = BuildingSite.Draw(BuildingSite.Template<LaneAsset>("Part"));
        Node slice = BuildingSite.Template<LaneAsset>("Slice");
        Node house = new("House", slice) { LocalPosition = new Vector3(7, 0, 2), LocalEuler = new Vector3(0, 90, 0) };
        slice.Get<LaneAsset>()!.Renderers = [BuildingSite.Draw(house)];
        // The prop draws itself and a blob under its shadow, so it counts as two meshes below.
        Node prop = BuildingSite.Draw(BuildingSite.Template<Prop>("Prop"));
        prop.Get<Prop>()!.Shadow = new Node("Shadow", prop);
        BuildingSite.Draw(new Node("Blob", prop.Get<Prop>()!.Shadow) { LocalPosition = new Vector3(1, 0, 0.5f) });
        ResLoad.instance!.AddLanePartCached(BuildingSite.Town, 3, part);
        ResLoad.instance.AddSiteTerrainCached(BuildingSite.Town, 3, slice);
        ResLoad.instance.AddPropCached(BuildingSite.Town, LaneObjectType.Prop_Tree, prop);
        BlockTemplate template = BuildingSite.Design(2);
        (template.LanePieces, template.TerrainAssetIndexes) = ([Row(3, 3, 3), Row(3, -1, 3)], [3, 3]);
        template.Props = [new()
        {
            PropType = LaneObjectType.Prop_Tree, LocalPosition = new Vector3(5, 0, 4), LocalRotation = new Vector3(0, 90, 0),
            LocalScale = new Vector3(2),
        }];

        // The same template twice, once merged and once as objects, both at position 0 so that
        // their world matrices can be compared.
        Block merged = Fill(false), objects = Fill(true);
        Assert.Equal((0, 0, 0), (merged.LaneHolder.ChildCount, merged.TerrainHolder.ChildCount, merged.PropsHolder.ChildCount));
        List<MeshFilter> filters = [];
        objects.Node.GetAllBelow(filters, inactive: true);
        // Five lane parts, since one of the six is left out, two slices of terrain, and the prop
        // with its shadow.
        Assert.Equal(9, filters.Count);
        // Each place is turned into one corner with three different coordinates, so that a wrong
        // turn or scale shows as well as a wrong position. Sorting is needed because the two ways
        // may list the meshes in different order.
        Assert.Equal(Corners(filters.Select(static filter => filter.Node.ToWorld)),
            Corners(merged.GetCombineGroups().listGroups.Single().ListObjectDatas.Select(static mesh => mesh.LocalToWorldMatrix)));

        // The first rows after a change of site are needed before anything is merged.
        site.Level.forceInstantiateLanePieces = 1;
        Block begun = Fill(false);
        // The counter covers one row: three parts and one slice become objects, and it falls to 0.
        // The second row is left to merging.
        Assert.Equal((3, 1, 0), (begun.LaneHolder.ChildCount, begun.TerrainHolder.ChildCount, site.Level.forceInstantiateLanePieces));

        Block Fill(bool forceInstantiate)
        {
            BlockPromise promise = new(template);
            // Sets up the jobs itself instead of using the site's Build, because only here can the
            // choice between merging and objects be passed on.
            site.Jobs.AddJob(new BlockInstantiateJob(promise, false), false);
            Block.SetupWithTemplate(site.Jobs, 0, false, promise, forceInstantiate);
            site.Run();
            return promise.Block!;
        }

        static IEnumerable<string> Corners(IEnumerable<Matrix4x4> places) =>
            places.Select(static place => Vector3.Transform(new Vector3(1, 2, 3), place))
                .Select(static corner => corner.ToString("0.00", CultureInfo.InvariantCulture)).Order();
    }

    [Fact]
    public void A_merge_that_failed_leaves_the_road_in_pieces()
    {
        site.Configs.BooleanFlags |= GeneralConfigFlags.ObjectBatchingEnabled | GeneralConfigFlags.ObjectBatchingCombine;
        site.Level.MyMeshCombiner = site.Level.Node.Add<MeshCombinerTamo>();
        // Only part 0 gets a mesh, so only this one can be merged.
        ResLoad.instance!.AddLanePartCached(BuildingSite.Town, 0, BuildingSite.Draw(BuildingSite.Template<LaneAsset>("Part")));
        BlockPromise promise = site.Queue(BuildingSite.Design(2));
        while (promise.Block.Live()?.CombineOngoing != true) site.Jobs.Run(1);
        // Jobs were run one at a time to stop in the middle of the merge. Part 0 is in both rows
        // and waits for it, so four of the six parts stand as objects.
        Assert.Equal(4, promise.Block!.LaneHolder.ChildCount);
        // Reports the merge as done although nothing was merged. The block has to notice this and
        // put up the missing parts as objects, or the road would have holes.
        promise.Block.GetCombineGroups().MarkDone();
        site.Run();
        Assert.Equal((6, 2), (promise.Block.LaneHolder.ChildCount, promise.Block.TerrainHolder.ChildCount));
        Assert.Equal(BlockStatus.Active, promise.Block.MyStatus);
    }

    [Fact]
    public void Each_portal_has_a_picture_of_its_own()
    {
        LaneObject portal = site.AddObstacle(LaneObjectType.Obstacle_Trigger);
        new Node("Box", portal.Node).Add<LevelTrigger>().GlobalType = GlobalType.Trigger_SiteChangeTeleport;
        MeshRenderer face = BuildingSite.Draw(new Node("Face", portal.LaneObjectGraphics)).Get<MeshRenderer>()!;
        BlockTemplate template = BuildingSite.Design(3,
            new BlockInfo.LaneObject { ObjectType = LaneObjectType.Obstacle_Trigger, UsesSharedAsset = true });
        (template.BlockType, template.TransitionBlock) = (BlockType.TeleportTransition, true);
        // The template's own material and those of two blocks built from it. All three differ only
        // if each block gets a material for itself and the template's is left alone.
        Assert.Equal(3, new[] { face.SharedMaterial, Face(), Face() }.Distinct().Count());

        Material Face() => site.Build(template).MyLaneObjects[0]!.LaneObjectGraphics!.Child(0).Get<MeshRenderer>()!.SharedMaterial!;
    }
}
