/*
 * Cuts a line into words and lets the readers of maps take them in order. Split makes the words,
 * each with its line and column; Peek and Skip look ahead, Take moves on, and End faults what is
 * left over. The position next only grows, so a reader must decide by looking before it takes.
 * Items deals out the parts between commas as MapWords with a position of their own.
 */
namespace Game;

/// <summary>The words of a line or of one of its items, taken one after the other.</summary>
internal sealed class MapWords(Doc line, IReadOnlyList<Doc> words)
{
    private int next;

    /// <summary>The word taken last, before that the line's beginning: where something is missing.</summary>
    public Doc At => next == 0 ? line : words[next - 1];
    /// <summary>
    /// Falls back to At behind the last word, so that a caller has a place for its fault and no
    /// null.
    /// </summary>
    public Doc Next => next < words.Count ? words[next] : At;
    public string? Peek => next < words.Count ? words[next].AsText() : null;
    public string? PeekSecond => next + 1 < words.Count ? words[next + 1].AsText() : null;

    /// <summary>
    /// The text is the fault's message if no word is left; callers that have already peeked pass an
    /// empty one.
    /// </summary>
    public Doc Take(string otherwise) => next < words.Count ? words[next++] : throw At.Fault(otherwise);

    public bool Skip(string word)
    {
        // Peek is null at the end and equals no word, so nothing is taken there.
        if (Peek != word) return false;
        next++;
        return true;
    }

    public float TakeNumber(string otherwise) => Number(Take(otherwise));

    /// <summary>A whole number above 0.</summary>
    public int TakeCount(string otherwise)
    {
        Doc word = Take(otherwise);
        return int.TryParse(word.AsText(), NumberStyles.None, CultureInfo.InvariantCulture, out int count) && count > 0
            ? count : throw word.Fault(otherwise);
    }

    public void End()
    {
        // Called on an item, this looks at that item alone, so each one has to be ended by itself.
        if (next < words.Count) throw words[next].Fault("nothing more is expected here");
    }

    /// <summary>What stands between commas.</summary>
    public IEnumerable<MapWords> Items()
    {
        while (next < words.Count)
        {
            int end = next;
            while (end < words.Count && words[end].AsText() != ",") end++;
            // Two commas in a row, or one at the end, give no empty item. "a 1, b 2" has five
            // words: the first item is 0 to 1, next becomes 3, and the second is 3 to 4.
            if (end > next) yield return new MapWords(words[next], [.. words.Skip(next).Take(end - next)]);
            next = Math.Min(end + 1, words.Count);
        }
    }

    /// <summary>The value of an enumeration that a word names. Numbers name none.</summary>
    public static bool IsName<T>(string? word, out T value) where T : struct, Enum => Enum.TryParse(word, out value) && !IsNumber(word);

    public static bool IsNumber(string? word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    public static float Number(Doc word) =>
        float.TryParse(word.AsText(), NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
            ? number : throw word.Fault(word.AsText() + " is no number");

    /// <summary>Blanks part words, commas are words of their own, brackets hold together, "//" ends the line.</summary>
    public static MapWords Split(ContentFile file, string text, int line)
    {
        List<Doc> words = [];
        for (int i = 0; i < text.Length && !IsComment(text, i);)
        {
            if (char.IsWhiteSpace(text[i])) { i++; continue; }
            int start = i++;
            if (text[start] != ',')
            {
                int depth = text[start] is '{' or '(' ? 1 : 0;
                bool quoted = false;
                for (; i < text.Length; i++)
                {
                    if (text[i] == '"' && depth > 0) quoted = !quoted;
                    // Brackets inside quotes do not count, so a text with a } leaves the word
                    // open.
                    if (quoted) continue;
                    // Only outside brackets does a word end. A { begins a new one, so "H1:2{...}"
                    // gives two words, while "(1 2)" stays one. If a bracket is not closed, the
                    // word runs to the line's end.
                    if (depth == 0 && (char.IsWhiteSpace(text[i]) || text[i] is ',' or '{' || IsComment(text, i))) break;
                    if (text[i] is '{' or '(' or '[') depth++;
                    else if (text[i] is '}' or ')' or ']') depth--;
                }
            }
            // Columns count from 1.
            words.Add(file.NewValue(DocKind.Text, line, start + 1, text[start..i]));
        }
        // A line without words still gets a place for At; its reader sees that Peek is null and
        // passes over it.
        return new MapWords(words.FirstOrDefault() ?? file.NewValue(DocKind.Text, line, 1), words);
    }

    private static bool IsComment(string text, int at) => text.AsSpan(at).StartsWith("//");
}
