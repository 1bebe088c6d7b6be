using System.Text;

namespace Engine;

/// <summary>Measures and draws the characters of fonts.</summary>
public interface IGlyphs
{
    bool Has(FontFace face, Rune rune);
    GlyphSize Measure(FontFace face, Rune rune, float size);

    /// <summary>
    /// Draws coverage into rows from the top down: the body, or with an edge of some pixels the body grown by it.
    /// The room is <see cref="GlyphSize.Box"/> of what the glyph measures.
    /// </summary>
    void Draw(FontFace face, Rune rune, float size, float edge, Span<byte> pixels, int stride);
}
