namespace Engine;

public static class Assets
{
    /// <summary>What the program needs before any bundle is open.</summary>
    public static Bundle BuiltIn => ContentStore.Current.BuiltIn;

    /// <summary>Seconds of each frame for making objects of what was read in the background.</summary>
    public static double LoadBudget { get => ContentStore.Current.Budget; set => ContentStore.Current.Budget = value; }

    /// <summary>Where the bundles lie.</summary>
    public static string Folder => ContentStore.Current.Source.Folder;

    /// <summary>The content's own list says that this path is still to come: no error yet for those who ask for it.</summary>
    public static bool IsToCome(string path) => ContentStore.Current.IsToCome(path);
}
