/*
 * Draws glyphs through IGlyphs into a scratch buffer and packs them into pages, adding a page when
 * none has room. A GlyphImage keeps its page as an index into Pages, so the order of that list
 * must not change. Drawing changes only the pixels kept here; Upload passes them on.
 */
namespace Engine;

/// <summary>Textures full of glyphs, so that texts of all kinds are drawn together.</summary>
internal sealed class GlyphAtlas
{
    private byte[] coverage = new byte[4096];

    public List<GlyphPage> Pages { get; } = [];

    public GlyphPage First
    {
        get
        {
            if (Pages.Count == 0) Pages.Add(new GlyphPage());
            return Pages[0];
        }
    }

    /// <summary>Hands over to the device what has been drawn.</summary>
    public void Upload()
    {
        foreach (GlyphPage page in Pages) DrawnFrame.Current.Graphics?.Upload(page.Texture);
    }

    public GlyphImage Draw(Glyph glyph, int size, int rim)
    {
        float edge = rim / 2f;
        IGlyphs glyphs = InterfaceTurns.Current.Glyphs;
        Rect box = glyphs.Measure(glyph.Face, glyph.Rune, size).Box(edge);
        int width = (int)box.Width, height = (int)box.Height;
        // Blanks, and glyphs wider or higher than half a page (512 pixels), get an image without
        // size, which the text skips. The limit also ensures that a new page can take whatever
        // passes.
        if (width <= 0 || height <= 0 || width > GlyphPage.Side / 2 || height > GlyphPage.Side / 2)
            return new GlyphImage(size, rim, 0, default, default);

        if (coverage.Length < width * height) coverage = new byte[width * height];
        Span<byte> pixels = coverage.AsSpan(0, width * height);
        // The buffer still holds the glyph drawn before.
        pixels.Clear();
        glyphs.Draw(glyph.Face, glyph.Rune, size, edge, pixels, width);

        Rect uv = default;
        int page = 0;
        while (page < Pages.Count && !Pages[page].TryAdd(pixels, width, height, out uv)) page++;
        if (page == Pages.Count)
        {
            Pages.Add(new GlyphPage());
            Pages[page].TryAdd(pixels, width, height, out uv);
        }
        return new GlyphImage(size, rim, page, uv, new Rect(box.X / size, box.Y / size, box.Width / size, box.Height / size));
    }
}
