namespace Game;

/// <summary>Meshes of one material that are merged.</summary>
public sealed partial class CombineGroup(Node parentTransform, Material material)
{
    public Material Material { get; } = material;
    public List<CombineSource> ListObjectDatas { get; } = new(10);
    public List<MeshHolder> ListOutput { get; } = new(1);
    /// <summary>The merged meshes hang below it and are written in its space.</summary>
    public Node ParentTransform { get; } = parentTransform;
    /// <summary>The group is reserved for one object that moves, its parent.</summary>
    public bool FirstOneIsParent { get; init; }
}
