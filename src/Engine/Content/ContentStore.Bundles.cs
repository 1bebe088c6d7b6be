/*
 * Turns bundle names into bundles, at once or through the loading queue. For a fetch, the
 * request's Read asks the source, in the background unless in tests, and its Finish hands over the
 * bundle in turn with the other loads.
 */
namespace Engine;

internal sealed partial class ContentStore
{
    public Bundle BuiltIn => field ??= new Bundle(this, PackFormat.BuiltIn);

    public Bundle? OpenBundle(string name) =>
        name == PackFormat.List ? new Bundle(this, new BundleManifest(Source.Versions!))
        : PackFormat.Bundles.TryGetValue(name, out string[]? folders) ? new Bundle(this, folders) : null;

    /// <summary>Opens a bundle when it is whole and has that version.</summary>
    public BundleFetch Fetch(string name, Hash128 version)
    {
        BundleFetch fetch = new();
        Enqueue(new BundleRequest(this, name, version, fetch));
        return fetch;
    }

    private sealed class BundleRequest(ContentStore store, string name, Hash128 version, BundleFetch fetch) : BackgroundLoad
    {
        /// <summary>
        /// Stays false when Read throws, since the queue catches that; the fetch then ends with
        /// null.
        /// </summary>
        private bool isThere;

        public override void Read() => isThere = store.Source.CanOpen(name, version);

        public override bool Finish(double end)
        {
            if (isThere && version != default) BundleCache.Add(name, version);
            fetch.Finish(isThere ? store.OpenBundle(name) : null);
            return true;
        }
    }
}
