namespace Varnel.Base;

// A folder of templates is named with its slash at the end.
public partial class LevelObjectsCreatorBase
{
    /// <summary>Templates that decorate, by what they are.</summary>
    public static Dictionary<GlobalType, Node?[]> DecorativeObjects { get; } = [];

    /// <summary>The tiles of the theme that was used last.</summary>
    public static Dictionary<GlobalType, Node?> AreaMassDecorativeObjects { get; } = [];

    private static void FillAreaMassDecorativeObjects(ThemeType theme, LevelLayoutConfigsAsset configs)
    {
        AreaMassDecorativeObjects.Clear();
        foreach (LevelLayoutConfigsAsset.DecorativeObjects entry in configs.ThemesAreaMassDecorativeObjects[(int)theme].decorativeObjects)
            AreaMassDecorativeObjects.Add(entry.globalType, entry.decorativeInfo[0].prefab);
    }

    private static Node? LoadDecoration(string folder, string name) => ResLoadBase.LoadBundleAsset<Node>(folder + name,
        ".prefab", bundleIndex: 0);
}
