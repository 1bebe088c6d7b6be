namespace Engine;

/// <summary>A named set of assets, open until it is unloaded. Look-up ignores case; what is missing is none.</summary>
public sealed class Bundle
{
    private readonly ContentStore store;
    private readonly HashSet<string> paths;
    private readonly BundleManifest? manifest;
    private bool closed;

    /// <summary>The files of the content below some folders.</summary>
    internal Bundle(ContentStore store, params string[] folders)
    {
        this.store = store;
        (string Path, string Name)[] files =
            [.. store.Names.All.Where(file => folders.Any(folder => file.Path.StartsWith(folder, StringComparison.Ordinal)))];
        paths = [.. files.Select(file => file.Path)];
        Names = [.. files.Select(file => file.Name)];
    }

    /// <summary>The bundle of the list of bundles.</summary>
    internal Bundle(ContentStore store, BundleManifest manifest)
    {
        this.store = store;
        this.manifest = manifest;
        paths = [];
        Names = [manifest.Name.ToLowerInvariant()];
    }

    /// <summary>In lower case, in a fixed order.</summary>
    public IReadOnlyList<string> Names { get; }

    public EngineObject? Load(string name, Type? type = null) =>
        Find(name) is { } path ? store.LoadFor(this, path, type) : Manifest(name, type);

    public AssetLoad LoadAsync(string name, Type? type = null)
    {
        AssetLoad load = new();
        if (Find(name) is { } path) store.LoadLater(path, type, load.Finish, this);
        else store.Later(() => load.Finish(Manifest(name, type)));
        return load;
    }

    /// <summary>
    /// Closes the bundle and removes everything that was loaded through it. What the program's own files had loaded before stays.
    /// </summary>
    public void Unload()
    {
        if (closed) return;
        closed = true;
        store.Forget(this);
    }

    private string? Find(string name) => !closed && store.Names.Find(name) is { } path && paths.Contains(path) ? path : null;

    private BundleManifest? Manifest(string name, Type? type) =>
        !closed && manifest != null && manifest.Name.Equals(name, StringComparison.OrdinalIgnoreCase)
        && (type is null || type.IsInstanceOfType(manifest)) ? manifest : null;
}
