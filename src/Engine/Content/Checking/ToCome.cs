using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// The list of what the content still lacks: a path or a reference by class and field, "*" for any text in it, or "rule 64". What it excuses becomes a
/// warning; a line that excuses nothing any more is an error, so the list only shrinks.
/// </summary>
internal sealed class ToCome
{
    public const string File = "later.txt";

    private readonly string file;
    private readonly List<Entry> entries = [];

    public ToCome(string file, string text)
    {
        this.file = file;
        string[] lines = text.Split('\n');
        for (int i = 0; i < lines.Length; i++)
            if (lines[i].Trim() is { Length: > 0 } line && line[0] != '#') entries.Add(new Entry(line, i + 1));
    }

    public static ToCome? Read(ContentSource source) =>
        source.Read(File) is { } list ? new ToCome(source.Locate(File), Encoding.UTF8.GetString(list)) : null;

    /// <summary>The entry that excuses a fault; with several of them the first.</summary>
    public Entry? Excuse(ContentFault fault)
    {
        Entry? first = null;
        foreach (Entry entry in entries)
        {
            if (!entry.Covers(fault)) continue;
            entry.Excused++;
            first ??= entry;
        }
        return first;
    }

    public bool Lists(string path) => entries.Exists(entry => entry.Covers(path));

    /// <summary>What has become of each entry.</summary>
    public IEnumerable<ContentFault> Entries => entries.Select(entry => new ContentFault(file, entry.Line, 1, ContentCodes.Later,
        "\"" + entry.Text + "\" " + (entry.Excused == 0 ? "excuses nothing any more: take the line away"
            : "is still to come; places that want it: " + entry.Excused.ToString(CultureInfo.InvariantCulture)))
    {
        IsWarning = entry.Excused > 0,
    });

    public sealed class Entry
    {
        private readonly string? code;
        private readonly Regex? path;

        public Entry(string text, int line)
        {
            Text = text;
            Line = line;
            if (text.StartsWith("rule ", StringComparison.Ordinal)) code = "C" + text[5..].Trim().PadLeft(3, '0');
            else path = new Regex("^" + Regex.Escape(text).Replace("\\*", ".*", StringComparison.Ordinal) + "$", RegexOptions.IgnoreCase);
        }

        public string Text { get; }
        public int Line { get; }

        /// <summary>The number of faults so far.</summary>
        public int Excused { get; set; }

        public bool Covers(ContentFault fault) =>
            path is null ? fault.Code == code : fault.Missing is not null && Covers(fault.Missing);

        public bool Covers(string missing) => path?.IsMatch(missing) == true;
    }
}
