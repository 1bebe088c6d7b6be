namespace Game;

/// <summary>A mesh that goes into a merged one.</summary>
public sealed class CombineSource
{
    /// <summary>The place by which the sources are brought into an order.</summary>
    internal Vector3 Position { get; set; }
    public Mesh? Mesh { get; set; }
    /// <summary>What shows the mesh so far: switched off or removed once the merged mesh is there.</summary>
    public MeshRenderer? MeshRenderer { get; set; }
    public Node? Transform { get; set; }
    /// <summary>Where a mesh without a node of its own stands.</summary>
    internal Matrix4x4 LocalToWorldMatrix { get; set; }
}
