namespace Engine;

/// <summary>Where a graphic builds what it looks like, in units around its node.</summary>
public sealed class UiMesh
{
    private readonly List<(Texture? Texture, int First)> parts = [];
    private Rect area;

    public StreamMesh Mesh { get; } = new();

    internal int PartCount => parts.Count;

    /// <summary>An upright rectangle with texture coordinates across it.</summary>
    public void AddRect(Rect rect, Rect uv, Color color)
    {
        Color32 tint = color;
        int first = Add(rect.X, rect.Y, uv.X, uv.Y, tint);
        Add(rect.X, rect.Y + rect.Height, uv.X, uv.Y + uv.Height, tint);
        Add(rect.X + rect.Width, rect.Y + rect.Height, uv.X + uv.Width, uv.Y + uv.Height, tint);
        Add(rect.X + rect.Width, rect.Y, uv.X + uv.Width, uv.Y, tint);
        Mesh.AddQuad(first);
    }

    internal int Add(float x, float y, float u, float v, Color32 tint) =>
        Mesh.Add(new StreamVertex { Position = new Vector3(x, y, 0), Uv = new Vector2(u, v), Color = tint });

    /// <summary>Begins anew for a graphic that covers this area.</summary>
    internal void Clear(Rect area, Texture? texture)
    {
        this.area = area;
        Mesh.Clear();
        parts.Clear();
        parts.Add((texture, 0));
    }

    /// <summary>What follows refers to another texture than the graphic's own.</summary>
    internal void Use(Texture texture)
    {
        if (parts[^1].Texture != texture) parts.Add((texture, Mesh.IndexCount));
    }

    internal Texture? TextureOf(int part) => parts[part].Texture;

    /// <summary>The stretch of indices of a part.</summary>
    internal (int First, int Count) StretchOf(int part)
    {
        int first = parts[part].First;
        return (first, (part + 1 < parts.Count ? parts[part + 1].First : Mesh.IndexCount) - first);
    }

    /// <summary>Adds the corners to the mesh of a canvas; each one remembers its place in the graphic, from 0 to 1.</summary>
    internal void MoveInto(StreamMesh mesh, in Matrix4x4 place, float alpha)
    {
        Vector2 size = Vector2.Max(area.Size, new Vector2(1e-6f));
        foreach (StreamVertex corner in Mesh.Vertices)
        {
            StreamVertex moved = corner;
            moved.Extra = (new Vector2(corner.Position.X, corner.Position.Y) - area.Min) / size;
            moved.Position = Vector3.Transform(corner.Position, place);
            if (alpha < 1) moved.Color = moved.Color with { A = (byte)(moved.Color.A * alpha + 0.5f) };
            mesh.Add(moved);
        }
    }
}
