namespace Engine;

/// <summary>Triangles with clockwise front faces. Missing channels are empty arrays.</summary>
public sealed class Mesh : DeviceResource
{
    private readonly Vector2[][] uvs = [[], [], [], [], []];
    private int[][] indices = [[]];
    private int vertexCount = -1, indexCount = -1;

    public Vector3[] Positions { get; set { field = value; Touch(); } } = [];
    public Vector3[] Normals { get; set { field = value; Touch(); } } = [];
    public Vector4[] Tangents { get; set { field = value; Touch(); } } = [];
    public Color32[] Colors { get; set { field = value; Touch(); } } = [];

    /// <summary>Arrays that are lent for an upload may be longer than the mesh.</summary>
    public int VertexCount => vertexCount < 0 ? Positions.Length : vertexCount;

    /// <summary>How much of the arrays that it gets next belongs to the mesh. It then has one part, and gives them up with the upload.</summary>
    public void Lend(int vertices, int corners) => (vertexCount, indexCount) = (vertices, corners);

    /// <summary>Renewed when indices are written, and free to be set afterwards.</summary>
    public Bounds Bounds { get; set; }

    /// <summary>False once the arrays have been given up for the device's copy.</summary>
    public bool IsReadable { get; private set; } = true;

    public int SubMeshCount
    {
        get => indices.Length;
        set
        {
            int old = indices.Length;
            Array.Resize(ref indices, value);
            for (int i = old; i < value; i++) indices[i] = [];
            Touch();
        }
    }

    /// <summary>One of five channels of texture coordinates.</summary>
    public Vector2[] Uv(int channel = 0) => uvs[channel];

    public void SetUv(int channel, Vector2[] values)
    {
        uvs[channel] = values;
        Touch();
    }

    public int[] Indices(int subMesh = 0) => indices[subMesh];
    internal ReadOnlySpan<int> UsedIndices(int subMesh) => indexCount < 0 ? indices[subMesh] : indices[subMesh].AsSpan(0, indexCount);

    public void SetIndices(int[] values, int subMesh = 0)
    {
        if (subMesh >= SubMeshCount) SubMeshCount = subMesh + 1;
        indices[subMesh] = values;
        RecalculateBounds();
        Touch();
    }

    private void RecalculateBounds()
    {
        if (VertexCount == 0)
        {
            Bounds = default;
            return;
        }
        Vector3 min = Positions[0], max = min;
        foreach (Vector3 p in Positions.AsSpan(0, VertexCount))
        {
            min = Vector3.Min(min, p);
            max = Vector3.Max(max, p);
        }
        Bounds = Bounds.Between(min, max);
    }

    /// <summary>What may be drawn in its place where it is seen small; none for most.</summary>
    internal Mesh? Simpler { get; set; }

    /// <summary>Raised when positions and normals were written in place: the device renews them alone.</summary>
    internal int Moves { get; private set; }

    internal void Move() => Moves++;

    /// <summary>Sends the mesh to the device; with release the arrays are given up.</summary>
    public void Upload(bool release = false)
    {
        DrawnFrame.Current.Graphics?.Upload(this);
        if (!release || !IsReadable) return;
        Bounds bounds = Bounds;
        int version = Version;
        vertexCount = indexCount = -1;
        Positions = Normals = [];
        Tangents = [];
        Colors = [];
        Array.Fill(uvs, []);
        Array.Fill(indices, []);
        (Bounds, Version, IsReadable) = (bounds, version, false);
    }
}
