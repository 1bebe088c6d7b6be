namespace Game;

/// <summary>Joins the meshes of blocks.</summary>
public sealed class MeshCombinerTamo : MeshCombiner
{
    private const string StaysApart = "NoAtlas";
    /// <summary>The road is drawn bent, far from where its boxes lie: the box of a mesh gets room for that.</summary>
    private static readonly Vector3 RoomForBend = new(12, 12, 1);

    /// <summary>Adds a mesh, placed in the block's space, that then needs no object of its own. False without a mesh.</summary>
    public static bool AddMeshToCombineList(BlockPromise promise, MeshFilter? filter, MeshRenderer? renderer, Vector3 position,
        Quaternion rotation, Vector3 scale)
    {
        if (filter == null || renderer == null) return false;
        Block block = promise.Block!;
        return AddMeshToCombineList(block.GetCombineGroups(), block.Node, filter.Mesh, renderer.SharedMaterial, position, rotation, scale);
    }

    /// <summary>Lane objects keep their own meshes; only one that waits, moves and leads a group is merged with its group.</summary>
    public override void HandleMeshFilter(MeshFilter filter, MeshCombineGroupList list)
    {
        Node node = filter.Node;
        if (node.Tag == StaysApart || node.Get<LaneObject>() != null || node.GetAbove<LaneObject>(inactive: false) != null) return;
        LaneObject? owner = null;
        for (Node? above = node.Parent; above != null && above != list.Parent && owner == null; above = above.Parent)
            owner = above.Get<LaneObject>();
        if (owner == null) base.HandleMeshFilter(filter, list);
        else if (owner.IsMovingObject && owner.GroupParent && owner.LaneObjectGraphics == node) AddMovingGroup(owner, filter, list);
    }

    public override void OutputDoneMeshDataSet(MeshHolder output, MeshCombineGroupList list)
    {
        Mesh mesh = output.GeneratedMesh!;
        // What is drawn is looked for more closely: cameras know the bend.
        output.ParentTransform!.Get<MeshRenderer>()!.LocalBounds = mesh.Bounds;
        mesh.Bounds = mesh.Bounds with { Extents = mesh.Bounds.Extents * RoomForBend };
    }

    protected override void OnJobQueueCreated() => Jobs.DebugJobsTakingLong = 3000;

    /// <summary>Merges a group whole or not at all: a member of another material leaves it as it is.</summary>
    private void AddMovingGroup(LaneObject leader, MeshFilter filter, MeshCombineGroupList list)
    {
        GameLog.Write(this, GameLogLevel.DLevel3,
            $"moving object group parent {Tools.getFullPath(leader.MyTransform)} type {leader.ObjectType}");
        if (MakeSource(filter) is not { } first) return;
        // The merged mesh hangs below what moves, and so is written in its space.
        CombineGroup group = new(filter.Node, first.MeshRenderer!.SharedMaterial!) { FirstOneIsParent = true };
        group.ListObjectDatas.Add(first);
        foreach (LaneObject? member in leader.childObjects ?? [])
        {
            if (member == null) continue;
            Node? graphics = member.LaneObjectGraphics;
            MeshFilter? mesh = graphics == null ? null : graphics.Get<MeshFilter>();
            MeshRenderer? renderer = graphics == null ? null : graphics.Get<MeshRenderer>();
            if (mesh == null || mesh.Mesh == null || renderer == null || renderer.SharedMaterial != group.Material) return;
            group.ListObjectDatas.Add(new CombineSource { Mesh = mesh.Mesh, MeshRenderer = renderer, Transform = graphics });
        }
        list.listGroups.Add(group);
    }
}
