namespace Engine;

internal sealed partial class TextBlock
{
    /// <summary>Cuts the letters into lines no wider than the room; false when a word had to be cut as well.</summary>
    private bool Break(float room)
    {
        lines.Clear();
        room += 1e-3f;      // a width that the text itself has asked for holds it
        bool whole = true;
        int first = 0, mayEnd = 0;
        float width = 0;
        for (int i = 0; i < letters.Count; i++)
        {
            int code = letters[i].Code;
            if (code == '\n')
            {
                AddLine(first, i);
                first = mayEnd = i + 1;
                width = 0;
                continue;
            }
            if (i > first && Scripts.MayBreak(letters[i - 1].Code, code)) mayEnd = i;
            width += letters[i].Glyph.Advance;
            while (width > room && i > first && code != ' ')
            {
                if (mayEnd == first)
                {
                    mayEnd = i;
                    whole = false;
                }
                AddLine(first, mayEnd);
                first = mayEnd;
                width = WidthOf(first, i + 1);
            }
        }
        AddLine(first, letters.Count);
        return whole;
    }

    /// <summary>Blanks at the end of a line count for nothing.</summary>
    private void AddLine(int first, int end)
    {
        int last = end;
        while (last > first && letters[last - 1].Code == ' ') last--;
        lines.Add(new TextLine(first, end, WidthOf(first, last)));
    }

    private float WidthOf(int first, int end)
    {
        float width = 0;
        for (int i = first; i < end; i++) width += letters[i].Glyph.Advance;
        return width;
    }
}
