namespace Engine;

/// <summary>A file of the content while its reader turns it into an asset.</summary>
public sealed partial class ContentFile
{
    private readonly Lazy<Doc> doc;
    private readonly Lazy<object?> decoded;
    private readonly Dictionary<Doc, object> prepared = [];

    public ContentFile()
    {
        doc = new Lazy<Doc>(() => Store.Merge(this));
        decoded = new Lazy<object?>(() => Store.Decode(this));
        Values = new ContentValues(this);
    }

    public required string Path { get; init; }
    public required byte[] Bytes { get; init; }

    /// <summary>The file as values, with everything that it varies already merged in.</summary>
    public Doc Doc => doc.Value;

    /// <summary>Whether the bytes are an object with values and not a picture, a sound or any text.</summary>
    internal bool IsData => Engine.Doc.IsObject(Bytes);

    /// <summary>What the ending's decoder has made of the bytes, in the background when there was time for it.</summary>
    public object? Decoded => decoded.Value;

    /// <summary>Begins with <see cref="Decoded"/> on another thread, where nothing has yet; whoever asks for it hears of its faults.</summary>
    internal void DecodeSoon()
    {
        if (decoded.IsValueCreated || Work.OnTheSpot) return;
        Work.Start("decoding " + Path, () =>
        {
            try { _ = Decoded; }
            catch (FormatException) { }
        });
    }

    /// <summary>The file's name without folders and ending, as assets are called.</summary>
    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);

    internal ContentStore Store { get; set; } = ContentStore.Current;
    internal ContentValues Values { get; }

    /// <summary>What "#" means in the values that are being read.</summary>
    internal NodeRoots? Roots { get; set; }

    /// <summary>The asset that a path in the file names; a missing one is reported and none.</summary>
    public T? Asset<T>(Doc path) where T : EngineObject => (T?)Value(path, typeof(T));

    /// <summary>A colour in figures, or by a name that "colors" gives at this place of the file.</summary>
    public Color Color(Doc value) => (Color)Value(value, typeof(Color))!;

    /// <summary>A value as the type of a stored field; what cannot be read is reported and empty.</summary>
    public object? Value(Doc value, Type type)
    {
        try { return Values.Read(value, type); }
        catch (DocException e)
        {
            Report(e);
            return Completion.Empty(type);
        }
    }

    /// <summary>Writes an object's stored fields; keys that it does not know are reported.</summary>
    public void Fill(object target, Doc values)
    {
        try { Values.Fill(target, values); }
        catch (DocException e) { Report(e); }
    }

    /// <summary>Reports something wrong and goes on. The code is C and three digits.</summary>
    public void Report(Doc at, string code, string text) => Report(at.Fault(text, code));

    public void Report(DocException fault)
    {
        Store.Forget(this);
        Store.Report(ContentFault.From(fault));
    }

    /// <summary>What is made of a value once, in the background when there was time for it.</summary>
    internal object Prepared(Doc value, Func<Doc, ContentFile, object> make) =>
        prepared.TryGetValue(value, out object? known) ? known : prepared[value] = make(value, this);

    /// <summary>Others may refer to the asset from now on, although it is not finished: files may refer to each other.</summary>
    internal void Begin(EngineObject asset)
    {
        asset.Name = Name;
        Store.Begin(Path, asset);
    }
}
