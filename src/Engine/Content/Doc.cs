using System.Text.Json;

namespace Engine;

/// <summary>A value of a content file that remembers where it stands, for messages that lead to the place.</summary>
public sealed partial class Doc
{
    /// <summary>From so many fields on, names are looked up in a table: a hostile text must not cost its length squared.</summary>
    private const int TableFrom = 16;

    private readonly List<KeyValuePair<string, Doc>>? fields;
    private readonly List<Doc>? items;
    private readonly string text = "";
    private Dictionary<string, Doc>? table;

    internal Doc(DocKind kind, string file, int line, int column, string text = "")
    {
        Kind = kind;
        File = file;
        Line = line;
        Column = column;
        this.text = text;
        if (kind == DocKind.Object) fields = [];
        else if (kind == DocKind.Array) items = [];
    }

    /// <summary>The same value for another tree, without its fields or elements.</summary>
    internal Doc(Doc of, FileScope scope) : this(of.Kind, of.File, of.Line, of.Column, of.text) => Scope = scope;

    public DocKind Kind { get; }
    public string File { get; }
    public int Line { get; }
    public int Column { get; }

    /// <summary>The fields of an object, in the order of the file.</summary>
    public IReadOnlyList<KeyValuePair<string, Doc>> Fields => fields ?? [];

    /// <summary>The elements of an array.</summary>
    public IReadOnlyList<Doc> Items => items ?? [];

    /// <summary>The path of the file that this object varies, or null. It is merged in already.</summary>
    public Doc? From { get; internal set; }

    /// <summary>The object or array that this value stands in.</summary>
    internal Doc? Parent { get; private set; }

    /// <summary>The file that the value was written in, at the place where it is merged in: "#" leads to that place.</summary>
    internal FileScope? Scope { get; }

    /// <summary>The files whose roots have become this object.</summary>
    internal IReadOnlyList<FileScope> RootOf { get; set; } = [];

    /// <summary>The field of that name, or null.</summary>
    public Doc? this[string name]
    {
        get
        {
            if (table is not null) return table.GetValueOrDefault(name);
            foreach (KeyValuePair<string, Doc> field in Fields)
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
    internal DocException Fault(string reason, string code) => new(File, Line, Column, reason) { Code = code };

    /// <summary>The value names a file that does not exist.</summary>
    internal DocException Missing(string path) =>
        new(File, Line, Column, "there is no " + path) { Code = ContentCodes.Missing, Missing = path };

    /// <summary>The text of a number as it stands in the file.</summary>
    internal string Digits => Kind == DocKind.Number ? text : throw Fault("a number is expected here");

    internal void Add(string name, Doc value)
    {
        value.Parent = this;
        fields!.Add(new KeyValuePair<string, Doc>(name, value));
        if (fields.Count == TableFrom) table = new Dictionary<string, Doc>(fields);
        else table?.Add(name, value);
    }

    internal void Add(Doc value)
    {
        value.Parent = this;
        items!.Add(value);
    }

    public override string ToString() => Kind switch
    {
        DocKind.Object => "{" + string.Join(", ", Fields.Select(f => f.Key + ": " + f.Value)) + "}",
        DocKind.Array => "[" + string.Join(", ", Items) + "]",
        DocKind.Text => "\"" + text + "\"",
        DocKind.Null => "null",
        _ => text,
    };
}
