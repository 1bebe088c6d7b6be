namespace Game;

// Single texts that the server replaces: a number, and the text in each language.
public sealed partial class LocalizationTable
{
    private string? overrideText;
    private TextSpan[]? overrideSpans;
    private int loadedLangOverride;

    /// <summary>Takes effect with <see cref="ApplyOverrides"/>.</summary>
    public void SetOverrideText(string? text)
    {
        overrideText = text;
        overrideSpans = null;
        loadedLangOverride = 0;
    }

    /// <summary>A row that makes no sense ends the reading; one without the player's language ends all replacements.</summary>
    public void ApplyOverrides()
    {
        if (loadedLangOverride == loadedLang) return;
        loadedLangOverride = loadedLang;
        overrideSpans = null;
        if (string.IsNullOrEmpty(overrideText) || spans is null) return;
        TextSpan[] found = new TextSpan[spans.Length];
        Array.Fill(found, new TextSpan(TextSpan.None, default));
        for (int at = 0; at < overrideText.Length;)
        {
            if (overrideText[at] is '\r' or '\n')
            {
                at++;
                continue;
            }
            int row = at, tab = overrideText.IndexOf('\t', row);
            if (tab < 0) return;
            if (!int.TryParse(overrideText.AsSpan(row, tab - row), NumberStyles.Integer, CultureInfo.InvariantCulture, out int id)
                || (uint)id >= (uint)found.Length) break;
            if (!ReadCell(overrideText, ref at, loadedLang, out found[id])) return;
        }
        overrideSpans = found;
    }
}
