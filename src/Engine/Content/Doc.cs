using System.Text.Json;

namespace Engine;

/// <summary>A value of a content file that remembers where it stands, for messages that lead to the place.</summary>
public sealed partial class Doc
{
    private readonly List<KeyValuePair<string, Doc>> fields = [];
    private readonly List<Doc> items = [];
    private readonly string text = "";

    internal Doc(DocKind kind, string file, int line, int column, string text = "")
    {
        Kind = kind;
        File = file;
        Line = line;
        Column = column;
        this.text = text;
    }

    public DocKind Kind { get; }
    public string File { get; }
    public int Line { get; }
    public int Column { get; }

    /// <summary>The fields of an object, in the order of the file.</summary>
    public IReadOnlyList<KeyValuePair<string, Doc>> Fields => fields;

    /// <summary>The elements of an array.</summary>
    public IReadOnlyList<Doc> Items => items;

    /// <summary>The field of that name, or null.</summary>
    public Doc? this[string name]
    {
        get
        {
            foreach (KeyValuePair<string, Doc> field in fields)
                if (field.Key == name) return field.Value;
            return null;
        }
    }

    public string AsText() => Kind == DocKind.Text ? text : throw Fault("a text is expected here");
    public bool AsBool() => Kind == DocKind.Bool ? text == "true" : throw Fault("true or false is expected here");

    public double AsNumber() =>
        Kind == DocKind.Number && double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number : throw Fault("a number is expected here");

    public float AsFloat() => (float)AsNumber();

    public long AsInteger() =>
        Kind == DocKind.Number && long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)
            ? number : throw Fault("a whole number is expected here");

    public int AsInt() => AsInteger() is var number and >= int.MinValue and <= int.MaxValue ? (int)number : throw Fault("the number is too large");

    public DocException Fault(string reason) => new(File, Line, Column, reason);

    internal void Add(string name, Doc value) => fields.Add(new KeyValuePair<string, Doc>(name, value));
    internal void Add(Doc value) => items.Add(value);

    public override string ToString() => Kind switch
    {
        DocKind.Object => "{" + string.Join(", ", fields.Select(f => f.Key + ": " + f.Value)) + "}",
        DocKind.Array => "[" + string.Join(", ", items) + "]",
        DocKind.Text => "\"" + text + "\"",
        DocKind.Null => "null",
        _ => text,
    };
}
