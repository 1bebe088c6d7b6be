/*
 * Turns a string into the letters that the block later breaks and measures. Read goes through the
 * text from the front and lets ReadMark change one running Letter, whose state the letters after
 * it take over. It clears isSet, so that the next Set breaks the new letters into lines.
 */
using System.Text;

namespace Engine;

internal sealed partial class TextBlock
{
    private readonly List<string> links = [];
    /// <summary>
    /// Colours to go back to: a nested colour pushes the one around it, and /color pops it.
    /// </summary>
    private readonly Stack<Color?> colors = new();

    /// <summary>Reads a text anew; with marks, those for colour, underlining and links are taken out of it.</summary>
    public void Read(string text, Font font, bool marks)
    {
        this.font = font;
        isSet = false;
        letters.Clear();
        links.Clear();
        colors.Clear();
        Letter letter = new() { Link = -1 };
        ReadOnlySpan<char> rest = text;
        while (rest.Length > 0)
        {
            int mark = marks && rest[0] == '<' ? ReadMark(rest, ref letter) : 0;
            if (mark > 0)
            {
                rest = rest[mark..];
                continue;
            }
            Rune.DecodeFromUtf16(rest, out Rune rune, out int length);
            rest = rest[length..];
            // Dropped, so that \r\n ends a line once, at the \n that Break looks for.
            if (rune.Value == '\r') continue;
            letter.Code = rune.Value;
            // Only the glyph becomes a blank's; Code stays a tab, so AddLine does not trim it.
            letter.Glyph = font.Find(rune.Value == '\t' ? new Rune(' ') : rune);
            letters.Add(letter);
        }
    }

    /// <summary>The length of the mark at the beginning, or 0 when it is only text.</summary>
    private int ReadMark(ReadOnlySpan<char> text, ref Letter letter)
    {
        // Without a '>' IndexOf gives -1, so length is 0 and the '<' stays text.
        int length = text.IndexOf('>') + 1;
        if (length == 0) return 0;
        ReadOnlySpan<char> mark = text[1..(length - 1)];
        if (mark is "u") letter.IsUnderlined = true;
        else if (mark is "/u") letter.IsUnderlined = false;
        else if (mark is "/link") letter.Link = -1;
        else if (mark is "/color") letter.Color = colors.Count > 0 ? colors.Pop() : null;
        else if (mark.StartsWith("link="))
        {
            letter.Link = links.Count;
            links.Add(mark[5..].ToString());
        }
        else if (mark.StartsWith("color=") && Color.TryParse(mark[6..], out Color color))
        {
            colors.Push(letter.Color);
            letter.Color = color;
        }
        else return 0;
        return length;
    }
}
