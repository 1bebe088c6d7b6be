namespace Engine;

/// <summary>The bundles of a delivery with their versions.</summary>
public sealed class BundleManifest : Asset
{
    public IReadOnlyList<string> Names => throw new NotImplementedException();
    public Hash128 Hash(string name) => throw new NotImplementedException();
}
