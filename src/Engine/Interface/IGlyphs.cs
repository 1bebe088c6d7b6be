using System.Text;

namespace Engine;

/// <summary>Measures and draws the characters of fonts.</summary>
public interface IGlyphs
{
    bool Has(FontFace face, Rune rune);
    GlyphSize Measure(FontFace face, Rune rune, float size);

    /// <summary>Draws coverage into rows from the top down, with an edge of that width in pixels; 0 draws the body.</summary>
    void Draw(FontFace face, Rune rune, float size, float edge, Span<byte> pixels, int stride);
}
