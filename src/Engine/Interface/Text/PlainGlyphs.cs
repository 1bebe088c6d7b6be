using System.Text;

namespace Engine;

/// <summary>Stands in where nothing draws: every glyph is half as wide as high, Chinese ones are square.</summary>
internal sealed class PlainGlyphs : IGlyphs
{
    public bool Has(FontFace face, Rune rune) => !Rune.IsControl(rune);

    public GlyphSize Measure(FontFace face, Rune rune, float size)
    {
        float width = Scripts.IsWide(rune.Value) ? size : size / 2;
        return Rune.IsWhiteSpace(rune) ? new GlyphSize(0, 0, 0, 0, width) : new GlyphSize(0, 0, width, size, width);
    }

    public void Draw(FontFace face, Rune rune, float size, float edge, Span<byte> pixels, int stride) => pixels.Fill(255);
}
