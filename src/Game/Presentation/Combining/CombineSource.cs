namespace Game;

/// <summary>A mesh that goes into a merged one.</summary>
public sealed class CombineSource
{
    /// <summary>Only to bring the sources into an order.</summary>
    internal Vector3 Position { get; set; }
    public Mesh? Mesh { get; set; }
    /// <summary>Switched off or removed once the merged mesh is there.</summary>
    public MeshRenderer? MeshRenderer { get; set; }
    public Node? Transform { get; set; }
    /// <summary>Where a mesh without a node of its own stands.</summary>
    internal Matrix4x4 LocalToWorldMatrix { get; set; }
}
