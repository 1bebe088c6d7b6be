namespace Engine;

/// <summary>A value of a content file that remembers where it stands, for messages that lead to the place.</summary>
public sealed partial class Doc
{
    private const string TooLarge = "the number is too large";

    /// <summary>A text, the fields of an object or the elements of an array.</summary>
    private readonly object value;

    internal Doc(DocKind kind, FileScope scope, int line, int column, string text = "")
    {
        Kind = kind;
        Scope = scope;
        Line = line;
        Column = column;
        value = kind switch { DocKind.Object => new DocFields(), DocKind.Array => new List<Doc>(), _ => text };
    }

    /// <summary>The same value for another tree, without its fields or elements.</summary>
    internal Doc(Doc of, FileScope scope) : this(of.Kind, scope, of.Line, of.Column, of.value as string ?? "") { }

    public DocKind Kind { get; }
    public string File => Scope.Name;
    public int Line { get; }
    public int Column { get; }

    /// <summary>The fields of an object, in the order of the file.</summary>
    public IReadOnlyList<KeyValuePair<string, Doc>> Fields => value is DocFields fields ? fields.All : [];

    /// <summary>The elements of an array.</summary>
    public IReadOnlyList<Doc> Items => value as List<Doc> ?? [];

    /// <summary>The field of that name, or null.</summary>
    public Doc? this[string name] => (value as DocFields)?.Find(name);

    /// <summary>The path of the file that this object varies, or null. It is merged in already.</summary>
    public Doc? From
    {
        get => (value as DocFields)?.From;
        internal set => ((DocFields)this.value).From = value;
    }

    /// <summary>The object or array that this value stands in.</summary>
    internal Doc? Parent { get; private set; }

    /// <summary>The file that the value was written in, at the place where it is merged in: "#" leads to that place.</summary>
    internal FileScope Scope { get; }

    /// <summary>The files whose roots have become this object.</summary>
    internal IReadOnlyList<FileScope> RootOf => value is DocFields fields ? fields.RootOf : [];

    public string AsText() => Kind == DocKind.Text ? (string)value : throw Fault("a text is expected here");
    public bool AsBool() => Kind == DocKind.Bool ? (string)value == "true" : throw Fault("true or false is expected here");

    public double AsNumber()
    {
        if (Kind != DocKind.Number || !double.TryParse((string)value, NumberStyles.Float, CultureInfo.InvariantCulture, out double number))
            throw Fault("a number is expected here");
        return double.IsFinite(number) ? number : throw Fault(TooLarge);
    }

    /// <summary>What is beyond a float would become infinite, and whatever reckons with it would never come to an end.</summary>
    public float AsFloat() => (float)AsNumber() is var number && float.IsFinite(number) ? number : throw Fault(TooLarge);

    public long AsInteger() =>
        Kind == DocKind.Number && long.TryParse((string)value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)
            ? number : throw Fault("a whole number is expected here");

    public int AsInt() =>
        AsInteger() is var number and >= int.MinValue and <= int.MaxValue ? (int)number : throw Fault(TooLarge);

    /// <summary>The text of a number as it stands in the file.</summary>
    internal string Digits => Kind == DocKind.Number ? (string)value : throw Fault("a number is expected here");

    public DocException Fault(string reason) => new(File, Line, Column, reason);
    internal DocException Fault(string reason, string code) => new(File, Line, Column, reason) { Code = code };

    /// <summary>The value names a file that does not exist.</summary>
    internal DocException Missing(string path) =>
        new(File, Line, Column, "there is no " + path) { Code = ContentCodes.Missing, Missing = path };

    /// <summary>A name that nobody knows, with the nearest one that somebody does.</summary>
    public DocException Unknown(string reason, string name, IEnumerable<string> known) =>
        Fault(reason + NearName.Hint(name, known), ContentCodes.Name);

    public void Add(string name, Doc field)
    {
        field.Parent = this;
        ((DocFields)value).Add(name, field);
    }

    public void Add(Doc item)
    {
        item.Parent = this;
        ((List<Doc>)value).Add(item);
    }

    internal void AddRoot(FileScope scope)
    {
        if (value is DocFields fields) fields.RootOf = [.. fields.RootOf, scope];
    }

    public override string ToString() => Kind switch
    {
        DocKind.Object => "{" + string.Join(", ", Fields.Select(f => f.Key + ": " + f.Value)) + "}",
        DocKind.Array => "[" + string.Join(", ", Items) + "]",
        DocKind.Text => "\"" + (string)value + "\"",
        DocKind.Null => "null",
        _ => (string)value,
    };
}
