/*
 * Builds small blocks out of one-triangle meshes, lets a MeshCombinerTamo merge them and checks
 * what is drawn afterwards. Draw gives a node its mesh and renderer, Thing makes a lane object,
 * and Group ties two of these together as leader and child. Merging is spread over frames, so the
 * first test waits for IsDone before it reads the output, while the second removes the block at
 * different moments of the work.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>Which meshes of a block are merged, and what becomes of them.</summary>
public sealed class BlockMeshTests : IDisposable
{
    /// <summary>
    /// Field initializers run from top to bottom, so the host is there before the material below is
    /// loaded.
    /// </summary>
    private readonly TestHost host = new(TestHost.Content, typeof(GameInfo).Assembly);
    private readonly Material paint = (Material)Assets.BuiltIn.Load("builtin/Interface.mat")!, tin;

    /// <summary>
    /// A field initializer can't read another instance field, so the copy is made here. It differs
    /// from paint only in being another material.
    /// </summary>
    public BlockMeshTests() => tin = paint.Copy();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Things_on_the_road_stay_apart_but_for_a_group_that_waits_to_move()
    {
        Node block = new("Block");
        Node land = Draw("Land", block, paint), apart = Draw("Apart", block, paint), obstacle = Draw("Obstacle", Thing("Thing", block).Node, paint);
        Node hidden = Draw("Hidden", Thing("Hidden thing", block).Node, paint);
        // Inactive like the groups below, but with no child that moves along, so it has to stay
        // unmerged although inactive meshes are included.
        hidden.Parent!.Active = false;
        apart.Tag = "NoAtlas";
        (Node Leader, Node Member) good = Group("Good", block, paint), mixed = Group("Mixed", block, tin);
        MeshCombineGroupList list = new(block);
        // The members of both groups are inactive. Without this flag the good group would not be
        // merged either.
        list.SetFlag(CombineFlags.IncludeInactiveMeshes, true);
        Combine(list);
        // False means that a merged mesh took the renderer's place. Only the land is merged into
        // the road.
        Assert.Equal([false, true, true, true], Shown(land, apart, obstacle, hidden));
        Assert.Equal([false, false, true, true], Shown(good.Leader, good.Member, mixed.Leader, mixed.Member));
        // It moves with its leader.
        CombineGroup moving = Assert.Single(list.listGroups, group => group.FirstOneIsParent);
        Node merged = moving.ListOutput[0].ParentTransform!;
        // One triangle spans 0 to 4 along the road, and the child stands 10 behind its leader.
        // Together they reach from 0 to 14, so the middle lies at 7.
        Assert.Equal((good.Leader, good.Leader.Position + new Vector3(1, 1.5f, 7)),
            (merged.Parent, merged.PointToWorld(moving.ListOutput[0].GeneratedMesh!.Bounds.Center)));
        // Bent, the road is drawn far from its boxes.
        MeshHolder road = list.listGroups[0].ListOutput[0];
        // The land measures 2 by 3 by 4. Width and height grow twelvefold, the length stays.
        Assert.Equal(new Vector3(24, 36, 4), road.GeneratedMesh!.Bounds.Size);
        // Cameras know the bend, and would otherwise draw all that lies behind them.
        Assert.Equal(new Vector3(2, 3, 4), road.ParentTransform!.Get<MeshRenderer>()!.Bounds.Size);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(10)]
    public void A_removed_block_leaves_no_mesh_behind(int frames)
    {
        Block block = new Node("Block").Add<Block>();
        block.CombineOngoing = true;
        Draw("Land", block.Node, paint);
        MeshCombineGroupList list = block.GetCombineGroups();
        new Node("Combiner").Add<MeshCombinerTamo>().CombineMeshes(list);
        host.Run(frames, step: 1);
        // Copied before the removal, because the output of the list may be another one afterwards.
        // Both are checked below.
        List<Mesh?> meshes = [.. Merged(list)];
        block.Node.Remove();
        // A merge that was under way gets ten more frames in which it could still bring forth a
        // mesh.
        host.Run(10, step: 1);
        Assert.True(list.IsDone);
        Assert.All(meshes.Concat(Merged(list)), static mesh => Assert.True(mesh == null));
    }

    private static IEnumerable<Mesh?> Merged(MeshCombineGroupList list) =>
        list.listGroups.SelectMany(static group => group.ListOutput).Select(static merged => merged.GeneratedMesh);

    private void Combine(MeshCombineGroupList list)
    {
        new Node("Combiner").Add<MeshCombinerTamo>().CombineMeshes(list);
        host.Until(() => list.IsDone);
    }

    private static bool[] Shown(params Node[] nodes) => [.. nodes.Select(static node => node.Get<MeshRenderer>()!.Enabled)];

    private Node Draw(string name, Node parent, Material material)
    {
        // The three corners span a box of 2 by 3 by 4 that starts at the node, from which the
        // expected sizes and centres follow.
        Mesh mesh = new() { Positions = [default, new Vector3(2, 3, 0), new Vector3(2, 3, 4)] };
        mesh.SetIndices([0, 1, 2]);
        Node node = new(name, parent);
        node.Add<MeshFilter>().Mesh = mesh;
        node.Add<MeshRenderer>().SharedMaterial = material;
        return node;
    }

    private static LaneObject Thing(string name, Node parent)
    {
        LaneObject thing = new Node(name, parent).Add<LaneObject>();
        thing.CustomShape = true;
        return thing;
    }

    /// <summary>
    /// Both use paint for the leader, so the material of the member alone decides whether the two
    /// can become one mesh.
    /// </summary>
    private (Node Leader, Node Member) Group(string name, Node block, Material member)
    {
        LaneObject leader = Thing(name, block), child = Thing(name + " child", block);
        leader.Node.Active = child.Node.Active = false;
        (leader.Node.LocalPosition, child.Node.LocalPosition) = (new Vector3(5, 0, 50), new Vector3(5, 0, 60));
        // The count of one child belongs to the single SetChild call below.
        leader.Setup(null!, 0, new BlockInfo.LaneObject { MovementDirection = MovementDirection.Towards, MovementSpeed = 9, ChildObjectCount = 1 }, false, null);
        child.Setup(null!, 1, default, true, leader);
        leader.SetChild(0, child);
        (leader.LaneObjectGraphics, child.LaneObjectGraphics) = (Draw("Graphics", leader.Node, paint), Draw("Graphics", child.Node, member));
        return (leader.LaneObjectGraphics, child.LaneObjectGraphics);
    }
}
