namespace Varnel.Base;

/// <summary>
/// A level on flat ground that is laid out by hand on a grid of unit cells; <see cref="LevelObjectsCreatorBase"/> builds it.
/// No mode of the game has such a level yet.
/// </summary>
public class LevelLayoutAssetBase : DataAsset
{
    /// <summary>From a cell's centre to its corners.</summary>
    public static IReadOnlyList<Vector3> Vector3PointsFromCenterPoint { get; } =
        [new(-0.5f, 0, 0.5f), new(0.5f, 0, 0.5f), new(-0.5f, 0, -0.5f), new(0.5f, 0, -0.5f)];

    /// <summary>From a cell's centre to those of its neighbours, clockwise from the north-west.</summary>
    public static IReadOnlyList<Vector3> Vector3PointsFromCenterToEightCorners { get; } =
        [new(-1, 0, 1), new(0, 0, 1), new(1, 0, 1), new(1, 0, 0), new(1, 0, -1), new(0, 0, -1), new(-1, 0, -1), new(-1, 0, 0)];

    public LevelLayoutType MyLevelLayoutType;
    public ThemeType MyThemeType;
    /// <summary>Carries the component that builds the layout.</summary>
    public Node? levelLayoutCreatorPrefab;
    public Material? GroundMaterial;
    public Texture? GroundTexture;
    /// <summary>Lies on every cell of the water areas.</summary>
    public Node? BasicWaterPrefabB;
    public RenderSettingsAsset? renderSettings;
    public bool ShowPoints = true;
    public SpawnPoint[] points = [];
    public Vector3[] LevellayoutCorners = [new(-5.5f, 0, 7.5f), new(5.5f, 0, 7.5f), new(5.5f, 0, -7.5f), new(-5.5f, 0, -7.5f)];
    public WaterArea[] WaterAreas = [];
    public Vector3[] StartPositions = [Vector3.Zero];
    /// <summary>From a cell's centre to those of its quarters.</summary>
    public Vector3[] Vector3PointsFromCenterQuarter =
        [new(-0.25f, 0, 0.25f), new(0.25f, 0, 0.25f), new(-0.25f, 0, -0.25f), new(0.25f, 0, -0.25f)];
    public PointInfo[] DecorationPointInfos = [];

    public List<Vector3> GetSpawnPositions(SpawnRandomType randomType) => GetSpawnPositionsAwayFrom(randomType, []);

    /// <summary>The points of that type, without those that have an excluded position on them.</summary>
    public List<Vector3> GetSpawnPositionsAwayFrom(SpawnRandomType randomType, List<Vector3> excluded) =>
        [.. points.Where(point => point.SpawnPointRandomType == randomType
            && !excluded.Exists(place => Vector3.Distance(place, point.pos) < 0.1f)).Select(point => point.pos)];

    /// <summary>Adds all kinds whose names begin so, in whatever case, and returns their number.</summary>
    internal static int CollectGlobalTypesByPrefix(string prefix, List<GlobalType> types)
    {
        int before = types.Count;
        types.AddRange(Enum.GetValues<GlobalType>()
            .Where(type => type.ToString().StartsWith(prefix, StringComparison.InvariantCultureIgnoreCase)));
        return types.Count - before;
    }

    public struct WaterArea()
    {
        /// <summary>The centres of its cells.</summary>
        public Vector3[] waterPoints = [];
    }

    public struct SpawnPoint()
    {
        public Vector3 pos;
        public SpawnPointType pointType;
        public SpawnRandomType SpawnPointRandomType;
        /// <summary>What may be placed there.</summary>
        public GlobalType[] possibleGlobalTypes = [];
        public Quaternion rotation = Quaternion.Identity;
    }

    /// <summary>Where a decoration stands.</summary>
    public struct PointInfo()
    {
        public string prefabName = "";
        public Vector3 position;
        public Quaternion rotation = Quaternion.Identity;
    }
}

public enum LevelLayoutType
{
    NORMALLEVEL = 0,
}

public enum SpawnPointType
{
    None = 0,
    Enemy = 1,
    Obstacle = 2,
    Water = 3,
    Random = 4,
}

public enum SpawnRandomType
{
    None = 0,
}
