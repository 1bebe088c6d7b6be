namespace Game;

public sealed partial class SiteTemplate
{
    /// <summary>The block that gives free runs their energy; negative for none.</summary>
    public sbyte CheckpointBlockIndex { get; private set; } = -1;
    public PredefinedBlocksUse predefinedBlocksUsed { get; set; }

    // Places in the transition set, and the sites that the blocks there lead to, each once.
    public List<byte> StuntBlockIndexes { get; } = [];
    public List<byte> ForcedSiteChangeIndexes { get; } = [];
    public List<byte> OptionalSiteChangeIndexes { get; } = [];
    public List<Site> TransitionsToSitesForced { get; } = [];
    public List<Site> TransitionsToSitesOptional { get; } = [];

    public void BuildBlockIndexes() => NotYet.Say();
    public void InitWeights() => NotYet.Say();
    public void ResetDifficultyAllowance() => NotYet.Say();
    public void RebuildAvailableBlocks(byte generator, bool noFallback) => NotYet.Say();
    public void CreateEffectPools(byte generator) => NotYet.Say();
    public BlockTemplate? GetNextBlock(byte generator, byte speedStep) => NotYet.Answer<BlockTemplate?>(null);
    public BlockTemplate? GetStartingBlock(int index) => NotYet.Answer<BlockTemplate?>(null);
    public BlockTemplate? PickTransitionBlock(byte generator, List<byte> indexes, SiteMask targets) =>
        NotYet.Answer<BlockTemplate?>(null);
    public int AvailableBlockCount => NotYet.Answer(0);
    public void ClearAvailableBlocks() => NotYet.Say();
}
