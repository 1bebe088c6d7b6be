using System.Text;

namespace Engine;

internal sealed partial class GuiPaint
{
    private const float LineHeight = 1.2f, BoldEdge = 0.04f;

    /// <summary>The widest line; blanks at its end count, so that a place of writing can stand behind them.</summary>
    public static float TextWidth(ReadOnlySpan<char> text, GuiStyle style)
    {
        Font font = InterfaceTurns.Current.MainFont;
        float widest = 0;
        foreach (ReadOnlySpan<char> line in text.EnumerateLines())
        {
            float width = 0;
            foreach (Rune rune in line.EnumerateRunes()) width += font.Find(rune).Advance;
            widest = MathF.Max(widest, width);
        }
        return widest * style.FontSize;
    }

    /// <summary>Text may run over its rectangle, to the right and downwards; lines end only where it says so.</summary>
    public void Text(Rect at, ReadOnlySpan<char> text, GuiStyle style)
    {
        float size = style.FontSize, lines = text.Count('\n') + 1;
        float top = at.Y + MathF.Max(at.Height - lines * LineHeight * size, 0) * style.Align.Along(1);
        foreach (ReadOnlySpan<char> line in text.EnumerateLines())
        {
            float left = at.X + (at.Width - TextWidth(line, style)) * style.Align.Along(0);
            if (style.Bold) Line(left, top, line, style, BoldEdge * size);
            Line(left, top, line, style, 0);
            top += LineHeight * size;
        }
    }

    private void Line(float x, float top, ReadOnlySpan<char> line, GuiStyle style, float edge)
    {
        GlyphAtlas atlas = InterfaceTurns.Current.Atlas;
        Font font = InterfaceTurns.Current.MainFont;
        float size = style.FontSize, baseline = top + (LineHeight + font.CapHeight) / 2 * size;
        foreach (Rune rune in line.EnumerateRunes())
        {
            Glyph glyph = font.Find(rune);
            GlyphImage image = glyph.Image(size * density, edge * density);
            Rect box = new(x + image.Box.X * size, baseline - (image.Box.Y + image.Box.Height) * size, image.Box.Width * size, image.Box.Height * size);
            if (box.Width > 0) Quad(box, image.Uv, style.Color, atlas.Pages[image.Page].Texture);
            x += glyph.Advance * size;
        }
    }
}
