using System.Numerics;

namespace Game.Tests;

/// <summary>A creator that builds the water of its layout, and areas that are drawn as rows of signs.</summary>
public sealed class Pond : LevelObjectsCreatorBase
{
    public LevelLayoutConfigsAsset? configs;

    public override void InstantiateLevelObjects(LevelLayoutAssetBase layout, Node root) => InstantiateWaterArea(configs!, layout);

    public static void LoadDecorations(string folder, params GlobalType[] types) => LoadDecorativeObjects(folder, types);

    /// <summary>The centres of the cells marked with #; the northern row comes first.</summary>
    public static Vector3[] Cells(string map, Vector3 southWest = default)
    {
        string[] rows = map.Split('/');
        return [.. from row in Enumerable.Range(0, rows.Length)
            from column in Enumerable.Range(0, rows[row].Length)
            where rows[row][column] == '#'
            select southWest + new Vector3(column, 0, rows.Length - 1 - row)];
    }

    /// <summary>A layout with that water, whose theme has the tiles given.</summary>
    public static LevelLayoutAssetBase Layout(Vector3[] cells, params GlobalType[] tiles)
    {
        Node template = new("Creator");
        template.Add<Pond>().configs = new LevelLayoutConfigsAsset
        {
            ThemesAreaMassDecorativeObjects = [new()
            {
                decorativeObjects = [.. tiles.Select(type => new LevelLayoutConfigsAsset.DecorativeObjects
                {
                    globalType = type, decorativeInfo = [new() { prefab = new Node(type.ToString()) }],
                })],
            }],
        };
        return new LevelLayoutAssetBase
        {
            levelLayoutCreatorPrefab = template, BasicWaterPrefabB = new Node("Water"),
            WaterAreas = [new(), new() { waterPoints = cells }],
        };
    }

    /// <summary>What the current creator has made, by name.</summary>
    public static ILookup<string, Node> Made() =>
        Enumerable.Range(0, instance!.Node.ChildCount).Select(instance.Node.Child).ToLookup(node => node.Name);
}
