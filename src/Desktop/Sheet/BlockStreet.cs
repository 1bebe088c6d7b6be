using Game;

namespace Desktop;

/// <summary>A level block with what its template puts on it, and an empty street before and behind.</summary>
internal sealed class BlockStreet(BlockTemplate block)
{
    private const float PieceLength = LayerIds.LanePieceLength;

    public static IEnumerable<SheetCell> Cells(BlockInfo blocks)
    {
        foreach (BlockTemplate block in blocks.Blocks)
        {
            yield return new RunCell(block.BlockIdentifier.ToString(), block.Site, new BlockStreet(block).BuildStreet) { Part = 0.5f };
            yield return new AboveCell(block.BlockLength * PieceLength, new BlockStreet(block).BuildBlock);
        }
    }

    /// <summary>The runner comes from a few pieces before the block.</summary>
    private void BuildStreet(Node road)
    {
        const int before = 3, behind = 14;
        Node own = new("Block", road) { LocalPosition = new Vector3(0, 0, before * PieceLength) };
        BuildBlock(own);
        for (int row = -before; row < block.BlockLength + behind; row++)
            if (row < 0 || row >= block.BlockLength) BuildRow(own, row, [0, 1, 2], (row + 6) % 6);
    }

    private void BuildBlock(Node road)
    {
        using Paths paths = new();
        for (int row = 0; row < block.BlockLength; row++)
            BuildRow(road, row, row < block.LanePieces.Length ? [.. block.LanePieces[row].LaneParts.Select(static part => part.AssetIndex)] : [0, 1, 2],
                row < block.TerrainAssetIndexes.Length ? block.TerrainAssetIndexes[row] : 0);
        foreach (BlockInfo.Prop prop in block.Props)
        {
            Node? placed = Put(ThemeInfoAsset.GetPropPath(block.Site, prop.PropType), road, prop.LocalPosition);
            if (placed != null) (placed.LocalRotation, placed.LocalScale) = (MathX.FromEuler(prop.LocalRotation), prop.LocalScale);
        }
        foreach (BlockInfo.LaneObject placed in block.LaneObjects) Put(placed, road);
    }

    private void BuildRow(Node road, int row, int[] parts, int slice)
    {
        using Paths paths = new();
        for (int lane = 0; lane < parts.Length; lane++)
            if ((byte)parts[lane] < 128)
                Put(ThemeInfoAsset.GetLanePartPath(block.Site, parts[lane]), road,
                    new Vector3(LevelController.GetLaneXPos((Lane)(lane - 1), 1), 0, row * PieceLength));
        if ((byte)slice < 128) Put(ThemeInfoAsset.GetTerrainPath(block.Site, slice), road, new Vector3(0, 0, row * PieceLength));
    }

    private void Put(in BlockInfo.LaneObject placed, Node road)
    {
        Vector3 place = placed.CustomPosition ? placed.Position
            : new Vector3(LevelController.GetLaneXPos(placed.Lane, placed.Width), LevelController.GetObjectYPos(placed.Layer), placed.Position.Z);
        if (placed.GroupType != LaneObjectGroupType.Group)
        {
            Put(ResLoad.GetLaneObjectPath(block.Site, placed.ObjectType, placed.UsesSharedAsset, placed.ObjectAssetIndex), road, place);
            return;
        }
        for (int i = 0; i < placed.ChildObjectCount; i++)
            Put(ResLoad.GetLaneObjectPath(block.Site, placed.ChildObjectType, placed.ChildUsesSharedAsset, placed.ChildObjectAssetIndex), road,
                place + new Vector3(0, 0, i * (placed.ChildrenZBounds + placed.ChildObjectExtraOffset)));
    }

    /// <summary>What does not exist yet is left out.</summary>
    private static Node? Put(string? path, Node road, Vector3 place) =>
        ContentStore.Current.Resolve(path + ".prefab") is { } file && ContentStore.Current.Load(file, typeof(Node)) is Node template
            ? SheetCell.Place(template, road, place) : null;

    /// <summary>The game finds its templates through the loader, which has the lists for it.</summary>
    private sealed class Paths : IDisposable
    {
        private readonly Node loader = new("Paths");

        public Paths()
        {
            ResLoad lists = loader.Add<ResLoad>();
            lists.GeneralConfigs = List<GeneralConfigsAsset>("GeneralConfigs");
            lists.laneObjectInfoAsset = List<LaneObjectInfoAsset>("LaneObjectInfoAsset");
            lists.themeInfoAsset = List<ThemeInfoAsset>("ThemeInfoAsset");
        }

        public void Dispose() => loader.RemoveNow();

        private static T List<T>(string name) where T : Asset => (T)ContentStore.Current.LoadReferenced("RUdeza/" + name + ".asset", typeof(T))!;
    }
}
