namespace Engine;

/// <summary>The triangles of a mesh; only rays meet them.</summary>
public sealed class MeshCollider : Collider
{
    /// <summary>The node's own mesh when none is set.</summary>
    public Mesh? Mesh { get; set; }
}
