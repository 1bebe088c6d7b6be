/*
 * Rebuilds a level block outside a running game, from the same templates and placement rules that
 * the level uses. Cells offers two views of each matching block, and their builders run only when
 * a cell is built: each sets up a temporary loader, makes a BlockStreet and calls BuildStreet or
 * BuildMap. Both go through BuildBlock, which lays the rows, then the props, then the lane
 * objects, and everything ends in the last Put, which loads a template and places it on the road.
 */
using System.IO.Enumeration;
using Game;

namespace Desktop;

/// <summary>Builds a level block with what its template puts on it.</summary>
internal sealed class BlockStreet(BlockTemplate block, Node road)
{
    private const float PieceLength = LayerIds.LanePieceLength;

    private readonly GroupCurveSettings[] curves = FindCurves();
    private bool isMap;

    /// <summary>Each block whose name matches as the runner sees it, and from above.</summary>
    public static IEnumerable<SheetCell> Cells(BlockInfo blocks, string pattern)
    {
        foreach (BlockTemplate block in blocks.Blocks)
        {
            // The pattern may hold * and ?, and case does not matter.
            if (!FileSystemName.MatchesSimpleExpression(pattern, block.BlockIdentifier.ToString())) continue;
            yield return new RunCell(block.BlockIdentifier.ToString(), block.Site, Builder(block, static street => street.BuildStreet()))
            {
                Part = 0.5f,
            };
            yield return new AboveCell(block.BlockLength * PieceLength, Builder(block, static street => street.BuildMap()));
        }
    }

    /// <summary>The game finds its templates through the loader, which has the lists for it.</summary>
    private static Action<Node> Builder(BlockTemplate block, Action<BlockStreet> build) => road =>
    {
        ResLoad loader = new Node("Loader").Add<ResLoad>();
        loader.GeneralConfigs = List<GeneralConfigsAsset>("GeneralConfigs");
        loader.laneObjectInfoAsset = List<LaneObjectInfoAsset>("LaneObjectInfoAsset");
        loader.themeInfoAsset = List<ThemeInfoAsset>("ThemeInfoAsset");
        build(new BlockStreet(block, road));
        loader.Node.RemoveNow();

        static T List<T>(string name) where T : Asset => (T)ContentStore.Current.LoadReferenced("RUdeza/" + name + ".asset", typeof(T))!;
    };

    /// <summary>
    /// Without the scene or its controller there are no curves, and groups then fall back to plain
    /// spacing.
    /// </summary>
    private static GroupCurveSettings[] FindCurves() =>
        (ContentStore.Current.Load("scenes/Level.scene", typeof(SceneAsset)) as SceneAsset).Live()?.Root.GetBelow<CurveController>(inactive: true)
            .Live()?.GroupCurves2 ?? [];

    /// <summary>What can be collected lies flat and above everything else.</summary>
    private void BuildMap()
    {
        // Must come before BuildBlock, since Put reads it while placing things.
        isMap = true;
        BuildBlock();
    }

    /// <summary>The runner comes from an empty street and goes on into one.</summary>
    private void BuildStreet()
    {
        const int before = 3, behind = 14;
        // Moves the road forward so that row -3 lands where row 0 would have been.
        road.LocalPosition += new Vector3(0, 0, before * PieceLength);
        BuildBlock();
        // Only rows outside the block are added here, with the terrain slices 0 to 5 in turn.
        // Adding 6 keeps the remainder from going negative: row -3 gives 3, row -1 gives 5, row 20
        // gives 2.
        for (int row = -before; row < block.BlockLength + behind; row++)
            if (row < 0 || row >= block.BlockLength) BuildRow(row, [0, 1, 2], (row + 6) % 6);
    }

    private void BuildBlock()
    {
        // The lists may be shorter than the block: rows beyond them get the parts 0, 1 and 2, and
        // terrain slice 0.
        for (int row = 0; row < block.BlockLength; row++)
            BuildRow(row,
                row < block.LanePieces.Length ? [.. block.LanePieces[row].LaneParts.Select(static part => part.AssetIndex)] : [0, 1, 2],
                row < block.TerrainAssetIndexes.Length ? block.TerrainAssetIndexes[row] : 0);
        foreach (BlockInfo.Prop prop in block.Props)
        {
            Node? placed = Put(ThemeInfoAsset.GetPropPath(block.Site, prop.PropType), prop.LocalPosition);
            if (placed != null) (placed.LocalRotation, placed.LocalScale) = (MathX.FromEuler(prop.LocalRotation), prop.LocalScale);
        }
        foreach (BlockInfo.LaneObject placed in block.LaneObjects) Put(placed);
    }

    /// <summary>
    /// An index whose low byte is 128 or more leaves a gap: -1 becomes 255 and is skipped, 127 is
    /// still placed. The positions 0, 1 and 2 in parts stand for the Lane values -1, 0 and 1.
    /// </summary>
    private void BuildRow(int row, int[] parts, int slice)
    {
        for (int lane = 0; lane < parts.Length; lane++)
            if ((byte)parts[lane] < 128)
                Put(ThemeInfoAsset.GetLanePartPath(block.Site, parts[lane]),
                    new Vector3(LevelController.GetLaneXPos((Lane)(lane - 1), 1), 0, row * PieceLength));
        if ((byte)slice < 128) Put(ThemeInfoAsset.GetTerrainPath(block.Site, slice), new Vector3(0, 0, row * PieceLength));
    }

    /// <summary>
    /// For a group only its children are placed, each offset from the group's own place. A curve
    /// decides the offset if the group names one that was found; otherwise the level's own child
    /// spacing does.
    /// </summary>
    private void Put(in BlockInfo.LaneObject placed)
    {
        Vector3 place = LevelController.GetPlace(placed, placed.Lane);
        if (placed.GroupType != LaneObjectGroupType.Group)
        {
            Put(placed.ObjectType, placed.UsesSharedAsset, placed.ObjectAssetIndex, place);
            return;
        }
        // The group stands as in a run at the slowest speed at which the block comes.
        float speed = Math.Max(0, block.MinSpeed - 1);
        for (int i = 0; i < placed.ChildObjectCount; i++)
            Put(placed.ChildObjectType, placed.ChildUsesSharedAsset, placed.ChildObjectAssetIndex,
                place + ((int)placed.GroupCurve < curves.Length && placed.GroupCurve != GroupCurveType.None
                    ? curves[(int)placed.GroupCurve].GetChildOffset(i, speed)
                    : Block.PositionLaneObjectChild(0, placed.ChildrenZBounds, i, placed.ChildObjectExtraOffset, 0)));
    }

    private void Put(LaneObjectType type, bool isShared, int variant, Vector3 place)
    {
        Node? thing = Put(ResLoad.GetLaneObjectPath(block.Site, type, isShared, variant), place);
        // Only collectables on the map go on from here; a missing template has nothing to move.
        if (thing == null || !isMap || ResLoad.GetLaneObjectAssetType(type, false) != LaneObjectAssetType.Collectable) return;
        // Lifts by 20, half the camera's height of 40, so the thing covers the rest but stays
        // below the camera. The view is orthographic and straight down, so the lift changes
        // neither its size nor its spot on the map.
        thing.LocalPosition += new Vector3(0, AboveCell.CameraHeight / 2, 0);
        thing.LocalRotation = MathX.FromEuler(new Vector3(90, 0, 0));
    }

    /// <summary>Puts a template on the street. One that does not exist yet is left out.</summary>
    private Node? Put(string? path, Vector3 place) =>
        ContentStore.Current.Resolve(path + ".prefab") is { } file && ContentStore.Current.Load(file, typeof(Node)) is Node template
            ? SheetCell.Place(template, road, place) : null;
}
