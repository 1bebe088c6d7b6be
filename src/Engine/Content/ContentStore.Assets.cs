namespace Engine;

internal sealed partial class ContentStore
{
    private readonly Dictionary<string, Entry> assets = [];

    /// <summary>The bundle that is asked at the moment: what is read for it goes with it.</summary>
    private Bundle? asked;

    /// <summary>The asset of a file, read when it is asked for first; none when it is missing, broken or no such type.</summary>
    public EngineObject? Load(string path, Type? type)
    {
        MainThread.Check();
        if (!assets.TryGetValue(path, out Entry? entry)) entry = Read(path);
        if (entry.Asset == null)
        {
            if (entry.InWork)
                Report(new ContentFault(Source.Locate(path), 1, 1, ContentCodes.Circle, "this file is needed to read itself"));
            return null;
        }
        if (type is null || type.IsInstanceOfType(entry.Asset)) return entry.Asset;
        if (!Forms.TryGetValue(type, out Func<EngineObject, EngineObject?>? make)) return As(entry.Asset, type, 0);
        return entry.Forms.TryGetValue(type, out EngineObject? form) ? form : entry.Forms[type] = make(entry.Asset);
    }

    /// <summary>The asset that a path in content means.</summary>
    public EngineObject? LoadReferenced(string reference, Type? type) => Resolve(reference) is { } path ? Load(path, type) : null;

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

    private void Remember(EngineObject asset, ContentFile file)
    {
        Origins!.Add(asset, file.IsData ? file.Doc : file.NewValue(DocKind.Null, 1, 1));
        // Pictures and sounds may wait with this until they are used, which nobody does here.
        _ = file.Decoded;
    }

    public EngineObject? LoadFor(Bundle? bundle, string path, Type? type)
    {
        Bundle? before = asked;
        asked = bundle;
        try { return Load(path, type); }
        finally { asked = before; }
    }

    /// <summary>Removes what was read for a bundle: the next one to ask for it gets new objects.</summary>
    public void Forget(Bundle bundle)
    {
        foreach ((string path, Entry entry) in assets)
        {
            if (entry.ReadFor != bundle) continue;
            assets.Remove(path);
            known.TryRemove(path, out _);
            entry.Asset.Live()?.RemoveNow();
            foreach (EngineObject? form in entry.Forms.Values) form.Live()?.RemoveNow();
        }
    }

    internal void Begin(string path, EngineObject asset)
    {
        if (assets.TryGetValue(path, out Entry? entry)) entry.Asset = asset;
    }

    private Entry Read(string path)
    {
        Entry entry = assets[path] = new Entry { ReadFor = asked, InWork = true };
        known[path] = true;
        try
        {
            ContentFile file = Open(path);
            Func<ContentFile, EngineObject?> read = Readers.GetValueOrDefault(Path.GetExtension(path))
                ?? throw new NotSupportedException("nothing reads files with this ending");
            entry.Asset = read(file);
            if (entry.Asset is Asset { Name: "" } unnamed) unnamed.Name = file.Name;
            if (Origins is not null && entry.Asset != null) Remember(entry.Asset, file);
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

    /// <summary>A file's asset and the other forms that it was asked for in.</summary>
    private sealed class Entry
    {
        public EngineObject? Asset { get; set; }
        public Dictionary<Type, EngineObject?> Forms { get; } = [];
        public Bundle? ReadFor { get; init; }

        /// <summary>The file's reader has not finished.</summary>
        public bool InWork { get; set; }
    }
}
