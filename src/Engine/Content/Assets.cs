namespace Engine;

public static class Assets
{
    /// <summary>What the program needs before any bundle is open.</summary>
    public static Bundle BuiltIn => ContentStore.Current.BuiltIn;

    /// <summary>Where the bundles lie.</summary>
    public static string Folder => ContentStore.Current.Source.Folder;
}
