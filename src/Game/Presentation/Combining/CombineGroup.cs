namespace Game;

/// <summary>Meshes of one material that are merged.</summary>
public sealed class CombineGroup(Node parentTransform, Material material)
{
    public Material Material { get; } = material;
    public List<CombineSource> ListObjectDatas { get; } = new(10);
    /// <summary>What each source holds, in the order of the sources.</summary>
    internal MeshData[] MeshDatas { get; private set; } = [];
    internal int TotalTris { get; set; }
    internal int TotalVerts { get; set; }
    public List<MeshHolder> ListOutput { get; } = new(1);
    /// <summary>The node below which the merged meshes hang; they are written in its space.</summary>
    public Node ParentTransform { get; } = parentTransform;
    /// <summary>From the world into the parent's space, as the parent stood when the group was made.</summary>
    internal Matrix4x4 ParentW2l { get; } = parentTransform.ToLocal;
    /// <summary>The group is reserved for one object that moves, its parent.</summary>
    public bool FirstOneIsParent { get; init; }

    internal void AllocateMeshDatas(int count) => MeshDatas = new MeshData[count];
}
