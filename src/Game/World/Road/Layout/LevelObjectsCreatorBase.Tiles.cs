using System.Numerics;

namespace Varnel.Base;

// Areas are unit cells, given by their centres. Each quarter of a cell becomes a tile by what lies outside the area around it.
// North is +z, east is +x.
public partial class LevelObjectsCreatorBase
{
    /// <summary>A quarter does not look past another one of its cell. Diagonals lie at 45 degrees, but for rounding.</summary>
    private const float InTheWay = 45.1f;

    /// <summary>Makes an area of the tiles of the layout's theme.</summary>
    public static void InstantiateAreaMass(LevelLayoutAssetBase layout, LevelLayoutConfigsAsset configs, IReadOnlyList<Vector3> cells,
        Node parent, List<Node> made)
    {
        FillAreaMassDecorativeObjects(layout.MyThemeType, configs);
        List<TileInfo> tiles = [];
        SetCorrectTyleTypeToPoint(layout.Vector3PointsFromCenterQuarter, cells, tiles);
        CreateAreaMassFromTileInfo(tiles, parent, made);
    }

    /// <summary>Adds the tiles of all cells.</summary>
    public static void SetCorrectTyleTypeToPoint(IReadOnlyList<Vector3> quarters, IReadOnlyList<Vector3> cells, List<TileInfo> tiles)
    {
        foreach (Vector3 cell in cells)
            for (int i = 0; i < quarters.Count; i++)
                AddTile(cell, quarters[i], OpenSides(cell, quarters, i, cells), tiles);
        CalculateAndGetInnerCornerRotationAngle(tiles, cells);
    }

    /// <summary>Turns inner corners towards the one cell that is missing.</summary>
    public static void CalculateAndGetInnerCornerRotationAngle(List<TileInfo> tiles, IReadOnlyList<Vector3> cells)
    {
        IReadOnlyList<Vector3> around = LevelLayoutAssetBase.Vector3PointsFromCenterPoint;
        foreach (TileInfo tile in tiles)
            if (tile.tileType == GlobalType.Water_InnerCorner)
                tile.rotationEulerAngle = !IsCell(cells, tile.point + around[1]) ? -180
                    : !IsCell(cells, tile.point + around[3]) ? -90
                    : !IsCell(cells, tile.point + around[0]) ? 90 : 0;
    }

    /// <summary>Places the tiles, up to the first one that has no template.</summary>
    public static void CreateAreaMassFromTileInfo(List<TileInfo> tiles, Node parent, List<Node> made)
    {
        foreach (TileInfo tile in tiles)
        {
            if (tile.tileType == GlobalType.None) continue;
            if (AreaMassDecorativeObjects.GetValueOrDefault(tile.tileType).Live() is not { } template) return;
            made.Add(template.Copy(tile.point, MathX.FromEuler(0, tile.rotationEulerAngle, 0), parent));
        }
    }

    private static void AddTile(Vector3 cell, Vector3 quarter, int open, List<TileInfo> tiles)
    {
        TileInfo tile = new() { point = cell + quarter };
        float? edge = EdgeAngle(open);
        int count = BitOperations.PopCount((uint)open);
        if (count == 0) tile.tileType = GlobalType.Water_Empty;
        else if (count == 1)
        {
            // All quarters around the corner find it; one tile fills it.
            tile.point += quarter;
            if (tiles.Exists(other => IsAt(other.point, tile.point))) return;
            tile.tileType = GlobalType.Water_InnerCorner;
        }
        else if (edge is { } angle) (tile.tileType, tile.rotationEulerAngle) = (GlobalType.Water_Straight, angle);
        else if (count <= 3) (tile.tileType, tile.rotationEulerAngle) = (GlobalType.Water_OuterCorner, AngleFromSouthWest(quarter));
        tiles.Add(tile);
    }

    /// <summary>
    /// The neighbours outside the area that the quarter looks at, as bits in the order of
    /// <see cref="LevelLayoutAssetBase.Vector3PointsFromCenterToEightCorners"/>.
    /// </summary>
    private static int OpenSides(Vector3 cell, IReadOnlyList<Vector3> quarters, int quarter, IReadOnlyList<Vector3> cells)
    {
        int open = 0;
        IReadOnlyList<Vector3> neighbours = LevelLayoutAssetBase.Vector3PointsFromCenterToEightCorners;
        for (int i = 0; i < neighbours.Count; i++)
            if (LooksAt(neighbours[i], quarters, quarter) && !IsCell(cells, cell + neighbours[i])) open |= 1 << i;
        return open;
    }

    private static bool LooksAt(Vector3 neighbour, IReadOnlyList<Vector3> quarters, int quarter)
    {
        for (int i = 0; i < quarters.Count; i++)
            if (i != quarter && MathX.Angle(quarters[i] - quarters[quarter], neighbour) < InTheWay) return false;
        return true;
    }

    /// <summary>The angle of a straight edge; none when the two open sides do not lie side by side.</summary>
    private static float? EdgeAngle(int open) => open switch
    {
        0b0000_0011 or 0b0000_0110 => 90,      // north
        0b0011_0000 or 0b0110_0000 => -90,     // south
        0b0000_1100 or 0b0001_1000 => -180,    // east
        0b1000_0001 or 0b1100_0000 => 0,       // west
        _ => null,
    };

    private static float AngleFromSouthWest(Vector3 direction)
    {
        float angle = MathX.Angle(new Vector3(-1, 0, -1), direction);
        return direction.X <= direction.Z ? angle : -angle;
    }
}
