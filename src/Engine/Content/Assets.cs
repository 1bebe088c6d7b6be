namespace Engine;

public static class Assets
{
    /// <summary>What the program needs before any bundle is open.</summary>
    public static Bundle BuiltIn => ContentStore.Current.BuiltIn;

    /// <summary>Seconds of each frame for making objects of what was read in the background.</summary>
    public static double LoadBudget { get => ContentStore.Current.Budget; set => ContentStore.Current.Budget = value; }

    /// <summary>Begins to read a file that will soon be asked for, and all that it needs; nothing is made of them yet.</summary>
    public static void ReadAhead(string path) => ContentStore.Current.ReadAhead(path);

    /// <summary>Where the bundles lie.</summary>
    public static string Folder => ContentStore.Current.Source.Folder;

    /// <summary>The content's own list says that this path is still to come: no error yet for those who ask for it.</summary>
    public static bool IsToCome(string path) => ContentStore.Current.IsToCome(path);
}
