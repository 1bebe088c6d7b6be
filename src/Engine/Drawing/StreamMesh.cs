namespace Engine;

/// <summary>Geometry that changes while the program runs. It grows and keeps its room, so that refilling it allocates nothing.</summary>
public sealed class StreamMesh : DeviceResource
{
    private StreamVertex[] vertices = new StreamVertex[64];
    private int[] indices = new int[96];

    public int VertexCount { get; private set; }
    public int IndexCount { get; private set; }

    public Span<StreamVertex> Vertices => vertices.AsSpan(0, VertexCount);
    public ReadOnlySpan<int> Indices => indices.AsSpan(0, IndexCount);

    public void Clear()
    {
        VertexCount = IndexCount = 0;
        Touch();
    }

    /// <summary>Adds a corner and gives its number.</summary>
    public int Add(in StreamVertex vertex)
    {
        if (VertexCount == vertices.Length) Array.Resize(ref vertices, VertexCount * 2);
        vertices[VertexCount] = vertex;
        return VertexCount++;
    }

    public void AddTriangle(int a, int b, int c)
    {
        if (IndexCount + 3 > indices.Length) Array.Resize(ref indices, indices.Length * 2);
        indices[IndexCount++] = a;
        indices[IndexCount++] = b;
        indices[IndexCount++] = c;
    }

    /// <summary>Two triangles over four corners that follow each other, clockwise.</summary>
    public void AddQuad(int first)
    {
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }
}
