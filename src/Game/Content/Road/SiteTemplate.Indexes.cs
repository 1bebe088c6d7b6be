namespace Game;

// What the site finds in its two block sets. Level blocks are named by their place, transition blocks by its complement.
public sealed partial class SiteTemplate
{
    /// <summary>The block that gives free runs their energy; negative for none. A replaced set may leave an idle one behind.</summary>
    public sbyte CheckpointBlockIndex { get; private set; } = -1;
    /// <summary>The block that only brings lanes for stunts; negative for none. Nothing in the game asks for it yet.</summary>
    public sbyte StuntLanesOnly { get; private set; } = -1;

    public List<byte> StartingBlockIndexes { get; private set; } = [];
    public List<sbyte> EndingBlockIndexes { get; private set; } = [];
    /// <summary>The blocks that runs consist of.</summary>
    public List<byte> AllLevelBlockIndexes { get; private set; } = [];

    // Places in the transition set, and the sites that the blocks there lead to, each once.
    public List<byte> StuntBlockIndexes { get; private set; } = [];
    public List<byte> ForcedSiteChangeIndexes { get; private set; } = [];
    public List<byte> OptionalSiteChangeIndexes { get; private set; } = [];
    public List<byte> AllTransitionBlockIndexes { get; private set; } = [];
    public List<Site> TransitionsToSites { get; private set; } = [];
    public List<Site> TransitionsToSitesForced { get; private set; } = [];
    public List<Site> TransitionsToSitesOptional { get; private set; } = [];

    /// <summary>The blocks still to be handed out, taken from the end; transition blocks by their complement.</summary>
    private readonly List<short> available = [];
    /// <summary>How many blocks of each difficulty may still enter the list.</summary>
    private readonly byte[] allowance = new byte[(int)BlockDifficulty.COUNT];

    public void InitWeights() => WeightPickByRandom.WeightAccumulated = 3 * WeightPickByRandom.WeightAdd;

    /// <summary>To be called whenever one of the sets was replaced.</summary>
    public void BuildBlockIndexes()
    {
        if (TransitionBlocks == null) return;
        (StartingBlockIndexes, AllLevelBlockIndexes, EndingBlockIndexes) = ([], [], []);
        (StuntBlockIndexes, ForcedSiteChangeIndexes, OptionalSiteChangeIndexes, AllTransitionBlockIndexes) = ([], [], [], []);
        (TransitionsToSites, TransitionsToSitesForced, TransitionsToSitesOptional) = ([], [], []);
        for (int i = 0; i < TransitionBlocks.Blocks.Length; i++) AddTransition(TransitionBlocks.Blocks[i], i);
        for (int i = 0; i < LevelBlockInfo.Blocks.Length; i++) AddLevelBlock(LevelBlockInfo.Blocks[i], i);
        available.Clear();
        Array.Clear(allowance);
    }

    private void AddTransition(BlockTemplate block, int index)
    {
        block.MyIndex = ~index;
        block.TransitionBlock = block.BlockType is not (BlockType.FreeRunCheckpoint or BlockType.Stunt);
        if (!block.UsedInGame) return;
        switch (block.BlockType)
        {
            case BlockType.Junction_Right or BlockType.Junction_Left: AddChange(block, index, isForced: false); break;
            case BlockType.Junction_LeftAndRight or BlockType.SiteEntrance: AddChange(block, index, isForced: true); break;
            case BlockType.LowLaneEntrance or BlockType.HighLaneEntrance or BlockType.TeleportTransition:
                AddChange(block, index, block.EndOfRoad);
                break;
            case BlockType.EndingBlock: EndingBlockIndexes.Add((sbyte)~index); break;
            case BlockType.FreeRunCheckpoint: CheckpointBlockIndex = (sbyte)index; break;
            case BlockType.Stunt when block.HasObjectFlags(BlockFlags.StuntLanesOnly): StuntLanesOnly = (sbyte)index; break;
            case BlockType.Stunt: StuntBlockIndexes.Add((byte)index); break;
        }
    }

    private void AddChange(BlockTemplate block, int index, bool isForced)
    {
        (isForced ? ForcedSiteChangeIndexes : OptionalSiteChangeIndexes).Add((byte)index);
        AllTransitionBlockIndexes.Add((byte)index);
        if (block.TargetSite == Site.None) return;
        List<Site> targets = isForced ? TransitionsToSitesForced : TransitionsToSitesOptional;
        if (!targets.Contains(block.TargetSite)) targets.Add(block.TargetSite);
        if (!TransitionsToSites.Contains(block.TargetSite)) TransitionsToSites.Add(block.TargetSite);
    }

    private void AddLevelBlock(BlockTemplate block, int index)
    {
        block.MyIndex = index;
        if (!block.UsedInGame) return;
        if (block.IsRegular) AllLevelBlockIndexes.Add((byte)index);
        else if (block.BlockType == BlockType.StartingBlock) StartingBlockIndexes.Add((byte)index);
        else if (block.BlockType == BlockType.EndingBlock) EndingBlockIndexes.Add((sbyte)index);
    }
}
