/*
 * Turns the text into textured rectangles of a mesh and finds the link under a point. Build and
 * LinkAt both call Set with the rectangle's size before they read lines and size, and both place
 * lines through Top, Left and Step, so a link is hit where its letters are drawn. Glyph measures
 * and line widths are in parts of the font size and are multiplied by size here.
 */
namespace Engine;

internal sealed partial class TextBlock
{
    private const float UnderlineDepth = 0.12f, UnderlineHeight = 0.06f;

    /// <summary>Adds the text to a mesh, set in a rectangle. The density says how many pixels a unit has in the picture.</summary>
    public void Build(UiMesh mesh, Rect rect, in TextLook look, Color color, float density)
    {
        Set(rect.Size, look);
        // Edges go in as a whole layer before the bodies, so no letter's edge covers its
        // neighbour's body.
        if (look.EdgeWidth > 0) Add(mesh, rect, look, color, density, look.EdgeWidth);
        Add(mesh, rect, look, color, density, 0);
    }

    /// <summary>The id of the link at a point of the rectangle that the text is set in, or null.</summary>
    public string? LinkAt(Vector2 point, Rect rect, in TextLook look)
    {
        if (links.Count == 0) return null;
        Set(rect.Size, look);
        float top = Top(rect, look), step = Step(size, look);
        for (int i = 0; i < lines.Count; i++)
        {
            float below = top - i * step - point.Y;
            if (below < 0 || below > LineHeight * size) continue;
            float x = Left(lines[i], rect, look);
            for (int n = lines[i].First; n < lines[i].End; n++)
            {
                float next = x + letters[n].Glyph.Advance * size;
                if (letters[n].Link >= 0 && point.X >= x && point.X < next) return links[letters[n].Link];
                x = next;
            }
        }
        return null;
    }

    /// <summary>One layer of the text, edges or bodies, a texture of the atlas after the other.</summary>
    private void Add(UiMesh mesh, Rect rect, in TextLook look, Color color, float density, float edge)
    {
        GlyphAtlas atlas = InterfaceTurns.Current.Atlas;
        // Starts at one and grows as glyphs turn up on later pages. The first pass asks for the
        // image of each visible letter, so it already finds the highest page; later passes add
        // only what lies on theirs.
        int pages = 1;
        for (int page = 0; page < pages; page++)
        {
            // Puts the middle of an H on the middle of the line: with a cap height of 0.7 and size
            // 20 the baseline lies 7 units below that middle.
            float baseline = Top(rect, look) - (LineHeight + font!.CapHeight) / 2 * size;
            foreach (TextLine line in lines)
            {
                float x = Left(line, rect, look);
                for (int i = line.First; i < line.End; i++)
                {
                    Letter letter = letters[i];
                    float advance = letter.Glyph.Advance * size;
                    Color tint = Tint(letter, color, look, edge > 0);
                    // A negative count shows everything. Hidden letters still move x on, so the
                    // shown ones keep their places while a text is revealed.
                    if (tint.A > 0 && (look.VisibleCharacters < 0 || i < look.VisibleCharacters))
                    {
                        GlyphImage image = letter.Glyph.Image(size * density, edge * density);
                        pages = Math.Max(pages, image.Page + 1);
                        if (image.Page == page && image.Box.Width > 0)
                        {
                            mesh.Use(atlas.Pages[page].Texture);
                            mesh.AddRect(new Rect(x + image.Box.X * size, baseline + image.Box.Y * size,
                                image.Box.Width * size, image.Box.Height * size), image.Uv, tint);
                        }
                        // Only the first pass draws underlines, else each further page would
                        // repeat them. One starts where a run starts and anew on each line, and
                        // has the tint of its first letter.
                        if (page == 0 && letter.IsUnderlined && (i == line.First || !letters[i - 1].IsUnderlined))
                            Underline(mesh, line, i, x, baseline, edge, tint);
                    }
                    x += advance;
                }
                baseline -= Step(size, look);
            }
        }
    }

    private void Underline(UiMesh mesh, in TextLine line, int first, float x, float baseline, float edge, Color tint)
    {
        int end = first;
        while (end < line.End && letters[end].IsUnderlined) end++;
        // Where the text breaks, its last space hangs over.
        while (end == line.End && end > first && letters[end - 1].Code == ' ') end--;
        GlyphPage page = InterfaceTurns.Current.Atlas.First;
        mesh.Use(page.Texture);
        // At size 50 without an edge the bar reaches from 9 to 6 units below the baseline; an edge
        // widens it on all four sides.
        mesh.AddRect(new Rect(x - edge, baseline - (UnderlineDepth + UnderlineHeight) * size - edge,
            WidthOf(first, end) * size + 2 * edge, UnderlineHeight * size + 2 * edge), page.Solid, tint);
    }

    /// <summary>A mark's own colour fades with the text; a letter that it hides has no edge either.</summary>
    private static Color Tint(in Letter letter, Color color, in TextLook look, bool isEdge)
    {
        // Alphas multiply: a mark of 0.5 in a text of 0.5 gives 0.25, for the body as for a full
        // edge.
        if (letter.Color is not { } own) return isEdge ? look.EdgeColor.WithAlpha(look.EdgeColor.A * color.A) : color;
        return isEdge ? look.EdgeColor.WithAlpha(look.EdgeColor.A * color.A * own.A) : own.WithAlpha(own.A * color.A);
    }

    /// <summary>
    /// Free height is shared out by the alignment: in a rectangle from 0 to 100, a text 40 high and
    /// centred starts at 100 - 60 * 0.5 = 70. A text that is too high makes the free room negative,
    /// so a centred one hangs out evenly at both ends.
    /// </summary>
    private float Top(Rect rect, in TextLook look) =>
        rect.Y + rect.Height - (rect.Height - HeightOf(lines.Count, size, look)) * look.Align.Along(1);

    private float Left(in TextLine line, Rect rect, in TextLook look) =>
        rect.X + (rect.Width - line.Width * size) * look.Align.Along(0);
}
