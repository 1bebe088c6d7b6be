namespace Game;

/// <summary>A mesh that goes into a merged one.</summary>
public sealed partial class CombineSource
{
    public Mesh? Mesh { get; set; }
    /// <summary>Switched off or removed once the merged mesh is there.</summary>
    public MeshRenderer? MeshRenderer { get; set; }
    public Node? Transform { get; set; }
    /// <summary>Where a mesh without a node of its own stands.</summary>
    internal Matrix4x4 LocalToWorldMatrix { get; set; }
}
