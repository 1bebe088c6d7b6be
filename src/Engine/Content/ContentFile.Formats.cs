using System.Text;

namespace Engine;

// For readers of the game's own formats: they make the values that a JSON file would have given, and the asset from them.
public sealed partial class ContentFile
{
    private FileScope Scope => field ??= new FileScope(Path, Store.Source.Locate(Path));

    /// <summary>The file as text, line ends as they are.</summary>
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public Doc NewValue(DocKind kind, int line, int column, string text = "") => new(kind, Scope, line, column, text);

    /// <summary>Reads JSON that stands in the middle of the file.</summary>
    public Doc ParseValue(string text, int line, int column) => Doc.Parse(Scope, Encoding.UTF8.GetBytes(text), place: (line, column));

    /// <summary>The file's asset. Its names are checked, and rules find their lines in the values.</summary>
    public T NewAsset<T>(Doc values) where T : DataAsset => (T)DataAssetReader.Read(this, values, typeof(T));

    /// <summary>Another file that this one builds on.</summary>
    public ContentFile Open(Doc path) => (Store.Resolve(path.AsText()) is { } found ? Store.Look(found) : null) ?? throw path.Missing(path.AsText());
}
