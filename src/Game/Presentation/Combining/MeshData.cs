namespace Game;

/// <summary>What a source holds when its turn comes, for the thread that merges.</summary>
internal struct MeshData
{
    public Mesh? Mesh;
    public Bounds bounds;
    /// <summary>Of all sub-meshes together.</summary>
    public int[] Tris;
    public Vector3[] Vertices;
    public Vector3[] Normals;
    public Color32[] Colors;
    public Vector4[] Tangents;
    public Vector2[] Uv1, Uv2, Uv3, Uv4, Uv5;
    public int VertexCount;
    /// <summary>From the mesh to the world.</summary>
    public Matrix4x4 L2w;
}
