namespace Engine;

/// <summary>The versions of bundles that this program has opened.</summary>
public static class BundleCache
{
    public static bool Has(string name, Hash128 hash) => Preferences.GetText(Key(name)) == hash.ToString();

    public static void Clear(string name) => Preferences.Delete(Key(name));

    /// <summary>Opens the bundle of a file when it is whole and has that version; a zero hash takes any.</summary>
    public static BundleFetch Fetch(string path, Hash128 hash) => ContentStore.Current.Fetch(Path.GetFileName(path), hash);

    internal static void Add(string name, Hash128 hash) => Preferences.Set(Key(name), hash.ToString());

    private static string Key(string name) => "Bundle " + name;
}
