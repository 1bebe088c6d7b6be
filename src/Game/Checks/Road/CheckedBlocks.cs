namespace Game;

/// <summary>
/// All blocks of the content while rules look at them. They are measured with the game's own operations, which ask the loader for
/// the configuration: there is one as long as this lives.
/// </summary>
internal sealed class CheckedBlocks : IDisposable
{
    private readonly ContentCheck check;
    private readonly ResLoad loader;
    private readonly Dictionary<string, RoadBox[]> shapes = [];

    public CheckedBlocks(ContentCheck check)
    {
        this.check = check;
        loader = new Node("Checked blocks").Add<ResLoad>();
        loader.GeneralConfigs = check.All<GeneralConfigsAsset>().FirstOrDefault(new GeneralConfigsAsset());
        loader.laneObjectInfoAsset = check.All<LaneObjectInfoAsset>().FirstOrDefault(new LaneObjectInfoAsset());
        loader.themeInfoAsset = check.All<ThemeInfoAsset>().FirstOrDefault(new ThemeInfoAsset());
        All = [.. check.All<BlockInfo>().SelectMany(static set =>
            set.Blocks.Select((block, index) => new CheckedBlock(set, index, block)))];
    }

    public IReadOnlyList<CheckedBlock> All { get; }

    public void Dispose() => loader.Node.RemoveNow();

    /// <summary>The block in every form that its objects give it which choose their lane by chance.</summary>
    public IEnumerable<Road> Roads(BlockTemplate block)
    {
        IEnumerable<Lane[]> draws = [[]];
        foreach (BlockInfo.LaneObject placed in block.LaneObjects)
            if (placed.RandomizeLane)
                draws = [.. draws.SelectMany(static draw => Enum.GetValues<Lane>().Select(lane => (Lane[])[.. draw, lane]))];
        return draws.Select(drawn => Road.Of(block, drawn, placed => Shape(Path(block.Site, placed)!)));
    }

    /// <summary>The template's file as the content names it.</summary>
    public static string? Path(Site site, in BlockInfo.LaneObject placed) =>
        ResLoad.GetLaneObjectPath(site, placed.ObjectType, placed.UsesSharedAsset, placed.ObjectAssetIndex) is { } path
            ? path + ".prefab" : null;

    /// <summary>What an object makes happen, when it is a trigger.</summary>
    public LevelTrigger? FindTrigger(BlockTemplate block, in BlockInfo.LaneObject placed) =>
        placed.ObjectType == LaneObjectType.Obstacle_Trigger && Template(Path(block.Site, placed)!).Live() is { } template
            ? template.GetBelow<LevelTrigger>(inactive: true) : null;

    public GlobalType Trigger(BlockTemplate block, in BlockInfo.LaneObject placed) =>
        FindTrigger(block, placed).Live() is { } trigger ? trigger.GlobalType : GlobalType.None;

    private Node? Template(string path) => check.Has(path) ? check.Find<Node>(path) : null;

    /// <summary>An obstacle's own boxes around the place where it is put down.</summary>
    private RoadBox[] Shape(string path)
    {
        if (shapes.TryGetValue(path, out RoadBox[]? known)) return known;
        Node? template = Template(path);
        return shapes[path] = template == null ? [] : [.. ObstacleBoxes.Of(template)];
    }
}
