namespace Engine;

/// <summary>One drawing: a stretch of indices of a mesh with a material at a place.</summary>
public struct DrawItem
{
    /// <summary>A <see cref="Engine.Mesh"/> or a <see cref="StreamMesh"/>.</summary>
    public DeviceResource Mesh;
    public int SubMesh;
    /// <summary>The stretch of a stream mesh's indices; a count of 0 means all.</summary>
    public int First, Count;
    public Material Material;
    /// <summary>Stands in for the material's main texture, so that many pictures can share one material.</summary>
    public Texture? Texture;
    public Matrix4x4 World;
    /// <summary>Nothing outside these pixels is drawn; without size there is no limit.</summary>
    public Rect Clip;
}
