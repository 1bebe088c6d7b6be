namespace Engine;

/// <summary>The bundles of a delivery with their versions.</summary>
public sealed class BundleManifest : Asset
{
    private readonly SortedDictionary<string, Hash128> versions;

    internal BundleManifest(IReadOnlyDictionary<string, Hash128> versions)
    {
        Name = "AssetBundleManifest";
        this.versions = new SortedDictionary<string, Hash128>(versions.ToDictionary(), StringComparer.Ordinal);
    }

    public IReadOnlyList<string> Names => [.. versions.Keys];

    /// <summary>Zero for a bundle that is not in the list.</summary>
    public Hash128 Hash(string name) => versions.GetValueOrDefault(name);
}
