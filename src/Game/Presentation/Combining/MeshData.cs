namespace Game;

/// <summary>What a source holds when its turn comes, for the thread that merges.</summary>
internal struct MeshData
{
    public Bounds bounds;
    /// <summary>The triangles of all sub-meshes together.</summary>
    public int[] Tris;
    public Vector3[] Vertices;
    public Vector3[] Normals;
    public Color32[] Colors;
    public Vector4[] Tangents;
    /// <summary>The five channels of texture coordinates.</summary>
    public Vector2[][] Uvs;
    /// <summary>0 for a source without a mesh, which has no arrays either.</summary>
    public int VertexCount;
    /// <summary>The way from the mesh to the world.</summary>
    public Matrix4x4 L2w;
}
