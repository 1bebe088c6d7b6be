namespace Varnel.Base;

// A folder of templates is named with its slash at the end.
public partial class LevelObjectsCreatorBase
{
    /// <summary>Templates that decorate, by what they are.</summary>
    public static Dictionary<GlobalType, Node?[]> DecorativeObjects { get; } = [];

    /// <summary>The tiles of the theme that was used last.</summary>
    public static Dictionary<GlobalType, Node?> AreaMassDecorativeObjects { get; } = [];

    /// <summary>Finds the templates of a folder whose names contain that of a type.</summary>
    protected static void LoadDecorativeObjects(string folder, GlobalType[] types)
    {
        DecorativeObjects.Clear();
        Node?[] all = ResLoadBase.LoadBundleAssetAll<Node>(folder, "", bundleIndex: 0);
        foreach (GlobalType type in types)
        {
            if (DecorativeObjects.ContainsKey(type)) continue;
            string name = type.ToString();
            Node?[] found = [.. all.Where(template => template != null && template.Name.Contains(name, StringComparison.Ordinal))
                .Select(template => LoadDecoration(folder, template!.Name))];
            if (found.Length > 0) DecorativeObjects.Add(type, found);
        }
    }

    /// <summary>The theme's first template of that type.</summary>
    public static Node? GetDecoPrefab(ThemeType theme, GlobalType type, LevelLayoutConfigsAsset configs)
    {
        foreach (LevelLayoutConfigsAsset.DecorativeObjects entry in configs.ThemesDecorativeObjects[(int)theme].decorativeObjects)
            if (entry.globalType == type) return entry.decorativeInfo[0].prefab;
        return null;
    }

    /// <summary>Places the layout's decorations and returns them.</summary>
    public static List<Node> InstantiateDecosAroundEdges(string folder, LevelLayoutAssetBase layout, Node parent)
    {
        List<Node> made = [];
        foreach (LevelLayoutAssetBase.PointInfo point in layout.DecorationPointInfos)
            if (LoadDecoration(folder, point.prefabName).Live() is { } template)
                made.Add(template.Copy(point.position, point.rotation, parent));
        return made;
    }

    /// <summary>Fills the layout's water areas below the current creator: their tiles, and the basic water on each cell.</summary>
    public static void InstantiateWaterArea(LevelLayoutConfigsAsset configs, LevelLayoutAssetBase layout)
    {
        Node parent = CurrentRoot;
        List<Node> made = [];
        foreach (LevelLayoutAssetBase.WaterArea area in layout.WaterAreas)
        {
            if (area.waterPoints.Length > 0) InstantiateAreaMass(layout, configs, area.waterPoints, parent, made);
            if (layout.BasicWaterPrefabB == null) continue;
            foreach (Vector3 cell in area.waterPoints)
            {
                // A pond with a hole is better than none.
                try { layout.BasicWaterPrefabB.Copy(cell, Quaternion.Identity, parent); }
                catch (Exception e) { GameLog.LogException(typeof(LevelObjectsCreatorBase), e); }
            }
        }
    }

    private static void FillAreaMassDecorativeObjects(ThemeType theme, LevelLayoutConfigsAsset configs)
    {
        AreaMassDecorativeObjects.Clear();
        foreach (LevelLayoutConfigsAsset.DecorativeObjects entry in configs.ThemesAreaMassDecorativeObjects[(int)theme].decorativeObjects)
            AreaMassDecorativeObjects.Add(entry.globalType, entry.decorativeInfo[0].prefab);
    }

    private static Node? LoadDecoration(string folder, string name) => ResLoadBase.LoadBundleAsset<Node>(folder + name,
        ".prefab", bundleIndex: 0);
}
