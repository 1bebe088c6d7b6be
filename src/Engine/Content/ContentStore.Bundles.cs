namespace Engine;

internal sealed partial class ContentStore
{
    /// <summary>The list of bundles, which is fetched like a bundle.</summary>
    private const string ListName = "StreamingAssets";

    private static readonly Dictionary<string, string[]> Folders = new()
    {
        ["bundleresources"] = ["resources/", "pictures/"],
        ["bundlescenes"] = ["scenes/"],
    };

    public Bundle BuiltIn => field ??= new Bundle(this, "builtin/");

    public Bundle? OpenBundle(string name)
    {
        if (Source.Versions is not { } versions) return null;
        if (name == ListName) return new Bundle(this, new BundleManifest(versions));
        return versions.ContainsKey(name) && Folders.TryGetValue(name, out string[]? folders) ? new Bundle(this, folders) : null;
    }

    /// <summary>Opens a bundle when it has that version; one that is not known yet is read through first.</summary>
    public BundleFetch Fetch(string name, Hash128 version)
    {
        BundleFetch fetch = new();
        Enqueue(new BundleRequest(this, name, version, fetch));
        return fetch;
    }

    private sealed class BundleRequest(ContentStore store, string name, Hash128 version, BundleFetch fetch) : BackgroundLoad
    {
        private readonly bool known = version == default || BundleCache.Has(name, version);
        private bool intact;

        public override void Read() => intact = known || store.Source.IsIntact(name, version);

        public override bool Finish(double end)
        {
            if (intact && !known) BundleCache.Add(name, version);
            fetch.Finish(intact ? store.OpenBundle(name) : null);
            return true;
        }
    }
}
