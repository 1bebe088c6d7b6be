/*
 * Reads the table as lines of cells parted by tabs: two head lines, then a row for each TextId,
 * with the id in the first cell and a language in each further one. Check tests the number, order
 * and width of the rows, and FindFault compares each text with that of the first language. A fault
 * does not stop the check, so one run lists them all.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>The table of texts. A language with one broken row shows no text at all.</summary>
public sealed partial class TranslationsRule : IContentCheck
{
    private const string File = "RUdeza/translations.txt";
    private const int HeadLines = 2;

    public string Code => "C081";

    public void Check(ContentCheck check)
    {
        // Without a table there is no asset to report at, so the missing file is reported at the
        // settings instead.
        if (check.Find<TextAsset>(File).Live() is not { } table)
        {
            foreach (GeneralAssetsSettings settings in check.All<GeneralAssetsSettings>()) check.Needs(this, settings, "", File);
            return;
        }
        string[] lines = table.Text.Split('\n');
        // GetNames sorts by value and not by place in the source, so the rows must follow the
        // values of TextId.
        string[] ids = Enum.GetNames<TextId>();
        // A line break at the end makes one more, empty line: 10 ids need 12 lines, and with that
        // break there are 13, reported as 11 rows.
        if (lines.Length != ids.Length + HeadLines)
            Error(string.Create(CultureInfo.InvariantCulture,
                $"there must be {ids.Length} rows and no line break behind the last one, not {lines.Length - HeadLines}"));
        Font? font = check.Find<Font>("builtin/Main.font");
        // Only '\n' parts the lines, so the '\r' of Windows line ends has to go, or it would stick
        // to the last cell.
        string[] languages = lines[0].TrimEnd('\r').Split('\t');
        for (int i = 0; i < lines.Length; i++)
        {
            string[] row = lines[i].TrimEnd('\r').Split('\t');
            if (row.Length != languages.Length)
                Error(string.Create(CultureInfo.InvariantCulture, $"\"{row[0]}\" must have {languages.Length} cells, not {row.Length}"));
            // The bounds keep head lines and surplus rows from reaching outside ids. One missing
            // row shifts those behind it, so they are reported too.
            if (i >= HeadLines && i - HeadLines < ids.Length && row[0] != ids[i - HeadLines])
                Error("\"" + row[0] + "\" stands where " + ids[i - HeadLines] + " belongs");
            // The first language is tested against itself, which still finds long texts and
            // missing letters. A row may have more cells than there are languages, hence
            // ElementAtOrDefault.
            for (int language = 1; language < row.Length; language++)
                if (FindFault(row[language], row[1], font) is { } fault)
                    Error("\"" + row[0] + "\", " + languages.ElementAtOrDefault(language) + ": " + fault);
        }

        void Error(string text) => check.Error(this, table, "", text);
    }

    private static string? FindFault(string text, string first, Font? font)
    {
        if (text.Length > short.MaxValue) return "the text is too long";
        // Two empty texts pass; only a difference between them is a fault.
        if (text.Length == 0 != (first.Length == 0)) return "only one of the languages has a text";
        if (!PlacesIn(text).SequenceEqual(PlacesIn(first))) return "the places for values are not those of the first language";
        // A blank at the end keeps the text from the value behind it.
        if (text.EndsWith(' ') != first.EndsWith(' ')) return "the blank at the end is not as in the first language";
        // Runes keep a character of two chars whole. Without the font this test is left out.
        foreach (Rune rune in text.EnumerateRunes())
            if (font != null && !Rune.IsControl(rune) && !font.Has(rune)) return "the fonts have no " + rune;
        return null;
    }

    /// <summary>
    /// Sorted, so that languages may order their values freely: "{1} of {0}" matches "{0} of {1}".
    /// Repeats count: "{0} {0}" does not match "{0}".
    /// </summary>
    private static IEnumerable<string> PlacesIn(string text) => Places().Matches(text).Select(place => place.Value).Order();

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Places();
}
