/*
 * Leads from a path in content to a parsed file and holds the tables that say how each kind of
 * file is read. Resolve turns a reference into a known path, Open takes the file that background
 * reading has prepared or makes a new one, and Merge parses its bytes and lays them over the files
 * that they vary. Several threads read content at once, so the name list is volatile, parsed bases
 * lie in a concurrent dictionary and reports take turns under a lock.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>One host's content: its files, its open bundles and the loads under way.</summary>
internal sealed partial class ContentStore
{
    /// <summary>
    /// Parsed files that others vary, by resolved path, so that many variants share one parse. Two
    /// threads that miss at the same moment both parse, and the later result stays.
    /// </summary>
    private readonly ConcurrentDictionary<string, Doc> varied = new();
    private readonly Lock reporting = new();
    private readonly bool inTest;
    private readonly KeptFiles? kept;
    private readonly Lazy<ToCome?> toCome;
    private volatile ContentNames? names;

    public ContentStore(ContentSource source, Assembly[]? types = null, bool inTest = true, KeptFiles? kept = null)
    {
        this.inTest = inTest;
        this.kept = kept;
        names = kept?.Names;
        Source = source;
        Classes = new ClassNames(types ?? []);
        toCome = new Lazy<ToCome?>(() => ToCome.Read(source));
        // The tables are filled before this runs, and TryAdd keeps what is there: a reader for
        // ".txt" does not replace ReadText, and of two readers for one ending the first wins.
        foreach (IContentReader reader in Classes.Make<IContentReader>())
        {
            Readers.TryAdd(reader.Ending, reader.Read);
            Decoders.TryAdd(reader.Ending, reader.Decode);
        }
    }

    public static ContentStore Current { get; set; } = new(new MemorySource());

    public ContentSource Source { get; }
    public ClassNames Classes { get; }

    public Dictionary<string, Func<ContentFile, EngineObject?>> Readers { get; } = new(StringComparer.OrdinalIgnoreCase)
    {
        [".prefab"] = TemplateReader.ReadTemplate,
        [".scene"] = TemplateReader.ReadScene,
        [".asset"] = DataAssetReader.Read,
        [".txt"] = ReadText,
        // Parts of data that other files vary.
        [".json"] = ReadText,
    };

    public Dictionary<string, Func<ContentFile, object?>> Decoders { get; } = new(StringComparer.OrdinalIgnoreCase);
    public Dictionary<Type, Func<EngineObject, EngineObject?>> Forms { get; } = [];
    public Dictionary<string, NodeWord> Words { get; } = [];
    public Dictionary<string, Func<Doc, ContentFile, object>> Preparations { get; } = [];
    public Dictionary<string, Func<ContentFile, byte[]>> Packings { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Takes the faults of content files instead of the log.</summary>
    public Action<ContentFault>? Faults { get; set; }

    /// <summary>Remembers where everything comes from; only while the content is checked.</summary>
    public ContentOrigins? Origins { get; set; }

    /// <summary>Tells which values anybody reads; only while the content is checked.</summary>
    public CompiledCode? Code { get; set; }

    public ContentNames Names
    {
        get
        {
            // The field is read once into a local, so another thread cannot swap the list between
            // the check and the return. A list of an older revision is replaced as a whole, never
            // changed in place.
            ContentNames? known = names;
            if (known is not null && known.Revision == Source.Revision) return known;
            names = known = new ContentNames(Source);
            if (kept is not null) kept.Names = known;
            return known;
        }
    }

    public string? Resolve(string reference) => Names.Resolve(reference);
    public bool IsToCome(string path) => toCome.Value?.Lists(path) == true;

    /// <summary>Any thread that reads content may call this.</summary>
    public void Report(ContentFault fault)
    {
        // The handler runs inside the lock, so it gets one fault at a time from all the reading
        // threads. Without a handler, an excused fault is warned of only when its entry's Excused
        // is 1 and otherwise passes silently.
        lock (reporting)
        {
            if (Faults is not null) Faults(fault);
            else if (toCome.Value?.Excuse(fault) is not { } entry) Log.Error(fault.ToString());
            else if (entry.Excused == 1) Log.Warn("The content still lacks " + entry.Text);
        }
    }

    /// <summary>The file cannot be read or turned into what it should be.</summary>
    public void Report(string path, Exception e) =>
        Report(e is DocException at ? ContentFault.From(at) : new ContentFault(Source.Locate(path), 1, 1, ContentCodes.File, e.Message));

    /// <summary>The file's values laid over those that they vary.</summary>
    internal Doc Merge(ContentFile file)
    {
        Doc own = Parse(file.Path, file.Bytes);
        // The search in the raw bytes spares other files the merge. It also hits where "from" is a
        // mere text and no field name, so a hit does not prove that the file varies another.
        if (file.Bytes.AsSpan().IndexOf("\"from\""u8) >= 0) return new Variations(OpenVaried).Resolve(own);
        own.AddRoot(own.Scope);
        return own;
    }

    internal object? Decode(ContentFile file) => Decoders.GetValueOrDefault(Path.GetExtension(file.Path))?.Invoke(file);

    internal static TextAsset ReadText(ContentFile file) => new() { Text = file.Text };

    private Doc? OpenVaried(string reference)
    {
        if (Resolve(reference) is not { } path) return null;
        return varied.TryGetValue(path, out Doc? doc) ? doc : varied[path] = Parse(path, Source.Read(path)!);
    }

    public Doc Parse(string path, byte[] bytes) => Doc.Parse(new FileScope(path, Source.Locate(path)), bytes);

    /// <summary>
    /// Taking the file out of the prepared ones hands it over only once; a second Open goes through
    /// NewFile. Look leaves it in place.
    /// </summary>
    public ContentFile Open(string path) =>
        prepared.TryRemove(path, out ContentFile? ready) ? ready : NewFile(path) ?? throw new FileNotFoundException("the file is gone");

    /// <summary>For whoever builds on the file: its own reader comes later and wants it as well.</summary>
    public ContentFile? Look(string path) => prepared.GetValueOrDefault(path) ?? NewFile(path);

    internal void Forget(ContentFile file) => kept?.Forget(file.Path);

    private ContentFile? NewFile(string path)
    {
        // A kept file may come from an earlier reading or another store, so it is tied to this
        // store and loses its old roots before anyone uses it.
        if (kept?.Find(path) is { } known)
        {
            (known.Store, known.Roots) = (this, null);
            return known;
        }
        if (Source.Read(path) is not { } bytes) return null;
        ContentFile file = new() { Path = path, Bytes = bytes, Store = this };
        kept?.Add(file);
        return file;
    }
}
