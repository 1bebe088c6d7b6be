namespace Engine;

/// <summary>Versions of bundles that were read through once and matched their hash.</summary>
public static class BundleCache
{
    public static bool Has(string name, Hash128 hash) => throw new NotImplementedException();
    public static void Clear(string name) => throw new NotImplementedException();
    public static BundleFetch Fetch(string path, Hash128 hash) => throw new NotImplementedException();
}
