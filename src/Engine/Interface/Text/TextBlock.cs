namespace Engine;

/// <summary>
/// A text cut into letters and lines; what all kinds of text share. Lengths are parts of the font size until the text is
/// built, so that trying smaller sizes measures nothing anew.
/// </summary>
internal sealed partial class TextBlock
{
    /// <summary>The height of a line; the space below the letters lies in it.</summary>
    private const float LineHeight = 1.2f;

    private readonly List<Letter> letters = [];
    private readonly List<TextLine> lines = [];
    private Font? font;
    private (Vector2 Room, TextLook Look) set;
    private float size;
    private bool isSet;

    /// <summary>The width of the text on lines that end only where it says so.</summary>
    public float Width(float size)
    {
        Break(float.PositiveInfinity);
        isSet = false;
        return WidestLine() * size;
    }

    public float Height(in TextLook look, float width)
    {
        Break(look.Wraps ? width / look.Size : float.PositiveInfinity);
        isSet = false;
        return HeightOf(lines.Count, look.Size, look);
    }

    /// <summary>Chooses the size and breaks the lines for a room; nothing happens when both are as before.</summary>
    private void Set(Vector2 room, in TextLook look)
    {
        if (isSet && set == (room, look)) return;
        set = (room, look);
        isSet = true;
        size = look.Size;
        if (look.SmallestSize > 0 && look.SmallestSize < size && !Fits(size, room, look))
        {
            float fits = look.SmallestSize, tooLarge = size;
            while (tooLarge - fits > 0.5f)
                if (Fits((fits + tooLarge) / 2, room, look)) fits = (fits + tooLarge) / 2;
                else tooLarge = (fits + tooLarge) / 2;
            size = fits;
        }
        Break(look.Wraps ? room.X / size : float.PositiveInfinity);
    }

    private bool Fits(float size, Vector2 room, in TextLook look)
    {
        bool whole = Break(look.Wraps ? room.X / size : float.PositiveInfinity);
        return whole && WidestLine() * size <= room.X + 0.01f && HeightOf(lines.Count, size, look) <= room.Y + 0.01f;
    }

    private float WidestLine()
    {
        float widest = 0;
        foreach (TextLine line in lines) widest = MathF.Max(widest, line.Width);
        return widest;
    }

    private static float Step(float size, in TextLook look) => size * (LineHeight + look.LineSpacing / 100);

    private static float HeightOf(int lines, float size, in TextLook look) => (lines - 1) * Step(size, look) + LineHeight * size;
}
