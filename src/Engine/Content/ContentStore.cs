using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>One host's content: its files, its open bundles and the loads under way.</summary>
internal sealed partial class ContentStore
{
    private readonly Dictionary<string, Entry> assets = [];
    private readonly ConcurrentDictionary<string, Doc> varied = new();
    private volatile ContentNames? names;

    private readonly bool inTest;

    public ContentStore(ContentSource source, Assembly[]? types = null, bool inTest = true)
    {
        this.inTest = inTest;
        Source = source;
        Classes = new ClassNames(types ?? []);
    }

    public static ContentStore Current { get; set; } = new(new MemorySource());

    public ContentSource Source { get; }
    public ClassNames Classes { get; }

    public Dictionary<string, Func<ContentFile, EngineObject?>> Readers { get; } = new(StringComparer.OrdinalIgnoreCase)
    {
        [".prefab"] = TemplateReader.ReadTemplate,
        [".scene"] = TemplateReader.ReadScene,
        [".asset"] = DataAssetReader.Read,
        [".txt"] = static file => new TextAsset { Text = System.Text.Encoding.UTF8.GetString(file.Bytes).TrimStart('\uFEFF') },
    };

    public Dictionary<string, Func<ContentFile, object?>> Decoders { get; } = new(StringComparer.OrdinalIgnoreCase);
    public Dictionary<Type, Func<EngineObject, ContentFile, EngineObject?>> Forms { get; } = [];
    public Dictionary<string, NodeWord> Words { get; } = [];
    public Dictionary<string, Func<ContentFile, byte[]>> Packings { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Takes the faults of content files instead of the log.</summary>
    public Action<ContentFault>? Faults { get; set; }

    /// <summary>Remembers where everything comes from; only while the content is checked.</summary>
    public ContentOrigins? Origins { get; set; }

    public ContentNames Names
    {
        get
        {
            ContentNames? known = names;
            return known is not null && known.Revision == Source.Revision ? known : names = new ContentNames(Source);
        }
    }

    public string? Resolve(string reference) => Names.Resolve(reference);

    public void Report(ContentFault fault)
    {
        if (Faults is not null) Faults(fault);
        else Log.Error(fault.ToString());
    }

    /// <summary>The file cannot be read or turned into what it should be.</summary>
    public void Report(string path, Exception e) =>
        Report(e is DocException at ? ContentFault.From(at) : new ContentFault(Source.Locate(path), 1, 1, ContentCodes.File, e.Message));

    /// <summary>The asset of a file, read when it is asked for first; none when it is missing, broken or no such type.</summary>
    public EngineObject? Load(string path, Type? type)
    {
        MainThread.Check();
        if (!assets.TryGetValue(path, out Entry? entry)) entry = Read(path);
        if (entry.Asset == null)
        {
            if (entry.InWork) Report(new ContentFault(Source.Locate(path), 1, 1, ContentCodes.Circle, "this file is needed to read itself"));
            return null;
        }
        if (type is null || type.IsInstanceOfType(entry.Asset)) return entry.Asset;
        return Forms.TryGetValue(type, out Func<EngineObject, ContentFile, EngineObject?>? make) ? Form(path, entry, type, make)
            : As(entry.Asset, type, 0);
    }

    private EngineObject? Form(string path, Entry entry, Type type, Func<EngineObject, ContentFile, EngineObject?> make)
    {
        if (!entry.Forms.TryGetValue(type, out EngineObject? form)) entry.Forms[type] = form = make(entry.Asset!, Open(path));
        return form;
    }

    /// <summary>The object itself, the node's component of that type or an asset that a component there holds.</summary>
    public static EngineObject? As(EngineObject asset, Type type, int index)
    {
        if (type.IsInstanceOfType(asset)) return asset;
        if (asset is not Node node) return null;
        foreach (Component component in node.Components)
        {
            if (type.IsInstanceOfType(component) && index-- == 0) return component;
            if (!typeof(Asset).IsAssignableFrom(type)) continue;
            foreach (StoredMember member in StoredClass.Of(component.GetType()).Members)
                if (type.IsAssignableFrom(member.Type) && member.Get(component) is EngineObject held) return held;
        }
        return null;
    }

    /// <summary>Removes what was made of some files: the next one to ask for them gets new objects.</summary>
    public void Forget(IEnumerable<string> paths)
    {
        foreach (string path in paths)
        {
            known.TryRemove(path, out _);
            prepared.TryRemove(path, out _);
            varied.TryRemove(path, out _);
            if (!assets.Remove(path, out Entry? entry)) continue;
            entry.Asset.Live()?.RemoveNow();
            foreach (EngineObject? form in entry.Forms.Values) form.Live()?.RemoveNow();
        }
    }

    internal void Begin(string path, EngineObject asset)
    {
        if (assets.TryGetValue(path, out Entry? entry)) entry.Asset = asset;
    }

    /// <summary>The file's values laid over those that they vary.</summary>
    internal Doc Merge(ContentFile file)
    {
        Doc own = Parse(file.Path, file.Bytes);
        if (file.Bytes.AsSpan().IndexOf("\"from\""u8) >= 0) return new Variations(OpenVaried).Resolve(own);
        own.AddRoot(own.Scope);
        return own;
    }

    internal object? Decode(ContentFile file) => Decoders.GetValueOrDefault(Path.GetExtension(file.Path))?.Invoke(file);

    private Doc? OpenVaried(string reference)
    {
        if (Resolve(reference) is not { } path) return null;
        return varied.TryGetValue(path, out Doc? doc) ? doc : varied[path] = Parse(path, Bytes(path));
    }

    private Doc Parse(string path, byte[] bytes) => Doc.Parse(new FileScope(path, Source.Locate(path)), bytes);

    private Entry Read(string path)
    {
        Entry entry = assets[path] = new Entry { InWork = true };
        known[path] = true;
        try
        {
            ContentFile file = Open(path);
            if (!Readers.TryGetValue(Path.GetExtension(path), out Func<ContentFile, EngineObject?>? read))
                throw new NotSupportedException("Nothing reads files with this ending.");
            entry.Asset = read(file);
            if (entry.Asset is Asset { Name: "" } unnamed) unnamed.Name = file.Name;
            if (entry.Asset != null) Origins?.Add(entry.Asset, file.IsData ? file.Doc : new Doc(DocKind.Null, new FileScope(path, Source.Locate(path)), 1, 1));
        }
        catch (Exception e)
        {
            Report(path, e);
            entry.Asset.Live()?.RemoveNow();
            entry.Asset = null;
        }
        entry.InWork = false;
        return entry;
    }

    public ContentFile Open(string path) =>
        prepared.TryRemove(path, out ContentFile? ready) ? ready : new ContentFile { Path = path, Bytes = Bytes(path), Store = this };

    private byte[] Bytes(string path) => Source.Read(path) ?? throw new FileNotFoundException("the file is gone");

    /// <summary>A file's asset and the other forms that it was asked for in.</summary>
    private sealed class Entry
    {
        public EngineObject? Asset { get; set; }
        public Dictionary<Type, EngineObject?> Forms { get; } = [];

        /// <summary>The file's reader has not finished.</summary>
        public bool InWork { get; set; }
    }
}
