using System.Text;

namespace Engine;

/// <summary>A character of a face: its measures in parts of the font size, and what has been drawn of it.</summary>
internal sealed class Glyph
{
    /// <summary>Measures grow evenly with the size, so one size is measured for all.</summary>
    private const float Measured = 100;

    private readonly List<GlyphImage> images = [];

    public Glyph(FontFace face, Rune rune)
    {
        Face = face;
        Rune = rune;
        GlyphSize size = InterfaceTurns.Current.Glyphs.Measure(face, rune, Measured);
        Advance = size.Advance / Measured;
        Top = (size.Bottom + size.Height) / Measured;
    }

    public FontFace Face { get; }
    public Rune Rune { get; }
    public float Advance { get; }
    public float Top { get; }

    /// <summary>The picture of the glyph for about that many pixels, drawn at its first use.</summary>
    public GlyphImage Image(float pixels, float edge)
    {
        int size = Step(pixels);
        // Half pixels tell edges apart.
        int rim = (int)MathF.Round(edge * size / pixels * 2);
        foreach (GlyphImage image in images)
            if (image.Size == size && image.Rim == rim) return image;
        GlyphImage drawn = InterfaceTurns.Current.Atlas.Draw(this, size, rim);
        images.Add(drawn);
        return drawn;
    }

    /// <summary>Few sizes are drawn; what lies between them is a larger one, slightly shrunk.</summary>
    private static int Step(float pixels)
    {
        int step = pixels <= 24 ? 2 : pixels <= 48 ? 4 : pixels <= 96 ? 8 : 16;
        return Math.Clamp((int)MathF.Ceiling((pixels - 0.01f) / step) * step, 8, 192);
    }
}
