using System.Text;

namespace Engine;

internal sealed partial class GuiPaint
{
    // In parts of the font size.
    private const float LineHeight = 1.2f, BoldEdge = 0.015f, DarkEdge = 0.14f;

    private static readonly Color Dark = new(0, 0, 0, 0.85f);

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
        float size = style.FontSize, height = (text.Count('\n') + 1) * LineHeight * size;
        // Long lists are mostly out of sight. No character is wider than high.
        float reach = text.Length * size;
        Rect most = new(at.X - reach, at.Y, at.Width + 2 * reach, MathF.Max(at.Height, height));
        if (Clip.Cut(Bounds(most)) is not { Width: > 0, Height: > 0 }) return;

        float top = at.Y + MathF.Max(at.Height - height, 0) * style.Align.Along(1);
        foreach (ReadOnlySpan<char> line in text.EnumerateLines())
        {
            float left = at.X + (at.Width - TextWidth(line, style)) * style.Align.Along(0);
            // Texts lie on whatever the game shows, so they bring their own contrast.
            Line(left, top, line, size, Dark, DarkEdge);
            if (style.Bold) Line(left, top, line, size, style.Color, BoldEdge);
            Line(left, top, line, size, style.Color, 0);
            top += LineHeight * size;
        }
    }

    private void Line(float x, float top, ReadOnlySpan<char> line, float size, Color color, float edge)
    {
        GlyphAtlas atlas = InterfaceTurns.Current.Atlas;
        Font font = InterfaceTurns.Current.MainFont;
        float baseline = top + (LineHeight + font.CapHeight) / 2 * size;
        foreach (Rune rune in line.EnumerateRunes())
        {
            Glyph glyph = font.Find(rune);
            GlyphImage image = glyph.Image(size * density, edge * size * density);
            Rect box = new(x + image.Box.X * size, baseline - (image.Box.Y + image.Box.Height) * size, image.Box.Width * size,
                image.Box.Height * size);
            if (box.Width > 0) Quad(box, image.Uv, color, atlas.Pages[image.Page].Texture);
            x += glyph.Advance * size;
        }
    }
}
