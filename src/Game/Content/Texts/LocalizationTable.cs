namespace Game;

/// <summary>
/// The texts of the interface in the player's language. The whole table stays one string: a language is a list of places in it.
/// </summary>
public sealed partial class LocalizationTable
{
    private readonly string tableText;
    private readonly int firstRow;
    private TextSpan[]? spans;

    public LocalizationTable(string tableText)
    {
        this.tableText = tableText;
        int at = 0;
        listLanguages = ReadHead(ref at);
        listLanguageNativeNames = ReadHead(ref at);
        firstRow = at;
    }

    public static LocalizationTable? instance { get; set; }

    // Languages are counted from 1, as the columns are.
    public List<string> listLanguages { get; }
    public List<string> listLanguageNativeNames { get; }
    /// <summary>0 before the first language is loaded.</summary>
    public int loadedLang { get; private set; }

    public static LocalizationTable Create(string tableText) => instance = new LocalizationTable(tableText);

    /// <summary>The text in the player's language. A text that the table lacks shows its id.</summary>
    public static string Get(TextId id) => id == TextId.loc_none || instance is null ? "" : instance.GetText(id);

    /// <summary>The text with values in its places. A text that has other places than these shows as it is written.</summary>
    public static string Format(TextId id, params ReadOnlySpan<object?> values)
    {
        string text = Get(id);
        try { return string.Format(CultureInfo.InvariantCulture, text, values); }
        catch (FormatException) { return text; }
    }

    /// <summary>The text as on a sign, where the German ß becomes SS.</summary>
    public static string Capitals(string text) => text.ToUpperInvariant().Replace("ß", "SS", StringComparison.Ordinal);

    /// <summary>Translates words that content brings along: the name of a text, or a text as the first language has it.</summary>
    public static string Translate(string words)
    {
        if (instance is not { spans: { } rows } table || words.Length == 0) return words;
        if (words.StartsWith("txt_", StringComparison.Ordinal) && Enum.TryParse(words, out TextId id)) return table.GetText(id);
        int at = table.firstRow;
        for (int row = 0; row < rows.Length; row++)
            if (ReadCell(table.tableText, ref at, 1, out TextSpan first)
                && table.tableText.AsSpan(first.offset, first.len).SequenceEqual(words)) return table.GetText((TextId)row);
        return words;
    }

    public string GetText(TextId id)
    {
        if (spans is null || (uint)id >= (uint)spans.Length) return id.ToString();
        if (overrideSpans is not null && overrideSpans[(int)id] is { offset: not TextSpan.None } replaced)
            return Cut(overrideText!, replaced);
        return Cut(tableText, spans[(int)id]);
    }

    public void LoadLanguage(int language)
    {
        if (language == loadedLang || language < 1 || language > listLanguages.Count) return;
        loadedLang = language;
        spans = FindSpans(language);
        if (spans is null) Log.Error("The translations have rows without " + GetLanguageKey(language) + ".");
        ApplyOverrides();
    }

    private TextSpan[]? FindSpans(int language)
    {
        TextSpan[] found = new TextSpan[tableText.AsSpan(firstRow).Count('\n') + 1];
        int at = firstRow;
        for (int i = 0; i < found.Length; i++)
            if (!ReadCell(tableText, ref at, language, out found[i])) return null;
        return found;
    }

    /// <summary>Finds a cell in the row that begins there, and goes on to the next row.</summary>
    private static bool ReadCell(string text, ref int row, int column, out TextSpan span)
    {
        int start = row, end = text.IndexOf('\n', start);
        if (end < 0) end = text.Length;
        row = end + 1;
        for (span = default; column > 0; column--)
        {
            int tab = text.AsSpan(start, end - start).IndexOf('\t');
            if (tab < 0) return false;
            start += tab + 1;
        }
        ReadOnlySpan<char> cell = text.AsSpan(start, end - start);
        if (cell.IndexOf('\t') is >= 0 and int next) cell = cell[..next];
        span = new TextSpan(start, cell.TrimEnd('\r'));
        return true;
    }

    private static string Cut(string text, TextSpan span)
    {
        string cut = text.Substring(span.offset, span.len);
        return span.needsFormatting ? cut.Replace("\\n", "\n", StringComparison.Ordinal) : cut;
    }

    /// <summary>The cells of one of the first lines, without the first of them.</summary>
    private List<string> ReadHead(ref int at)
    {
        int end = tableText.IndexOf('\n', at);
        if (end < 0) throw new FormatException("The translations begin with the languages' keys and names, a line each.");
        string line = tableText[at..end].TrimEnd('\r');
        at = end + 1;
        return [.. line.Split('\t').Skip(1)];
    }
}
