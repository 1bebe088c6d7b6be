namespace Engine;

/// <summary>One texture of glyphs: white, as strong as they cover their pixels, packed in rows.</summary>
internal sealed class GlyphPage
{
    public const int Side = 1024;

    /// <summary>Between neighbours, so that smoothing does not mix them.</summary>
    private const int Gap = 1;

    private readonly List<(int Y, int Height, int Used)> rows = [];
    private readonly Color32[] pixels = new Color32[Side * Side];

    public GlyphPage()
    {
        Texture = Texture.Blank(Side, Side);
        Texture.Pixels = pixels;
        TryAdd([255, 255, 255, 255, 255, 255, 255, 255, 255], 3, 3, out Rect solid);
        Solid = new Rect(solid.Center.X, solid.Center.Y, 0, 0);
    }

    public Texture Texture { get; }

    /// <summary>A place without holes, for lines below and through texts.</summary>
    public Rect Solid { get; }

    /// <summary>Takes coverage in rows from the top down; false when the page is full.</summary>
    public bool TryAdd(ReadOnlySpan<byte> coverage, int width, int height, out Rect uv)
    {
        uv = default;
        if (!TryFind(width + Gap, height + Gap, out int x, out int y)) return false;
        for (int row = 0; row < height; row++)
            for (int column = 0; column < width; column++)
            {
                byte covered = coverage[row * width + column];
                pixels[(y + height - 1 - row) * Side + x + column] = new Color32(covered, covered, covered, covered);
            }
        Texture.TouchArea(x, y, width, height);
        uv = new Rect(x / (float)Side, y / (float)Side, width / (float)Side, height / (float)Side);
        return true;
    }

    private bool TryFind(int width, int height, out int x, out int y)
    {
        for (int i = 0; i < rows.Count; i++)
        {
            (int top, int room, int used) = rows[i];
            if (height > room || height * 4 < room * 3 || used + width > Side) continue;
            rows[i] = (top, room, used + width);
            (x, y) = (used, top);
            return true;
        }
        (x, y) = (0, rows.Count == 0 ? 0 : rows[^1].Y + rows[^1].Height);
        if (y + height > Side) return false;
        rows.Add((y, height, width));
        return true;
    }
}
