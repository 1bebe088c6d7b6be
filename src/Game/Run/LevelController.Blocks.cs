/*
 * Keeps the list of blocks, the newest promise, the block in use and the counters for stunt blocks
 * and checkpoints. The list and the single references are separate fields, so code that removes a
 * block must update them too. The queries and spawners don't walk the list; they hand fixed
 * answers to NotYet.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>Every block that is planned or standing, the oldest first.</summary>
    public List<BlockPromise> ActiveBlocks { get; set; } = [];
    public BlockPromise? lastBlockPromise { get; set; }
    public Block? currentBlock { get; set; }
    public float stuntBlockSpawnCounter { get; set; } = 200;
    /// <summary>0 none, 1 waiting to be placed, 2 placed.</summary>
    public int checkpointSpawned { get; set; }

    /// <summary>
    /// Positive infinity lies beyond any finite z, so a test for whether the road reaches far
    /// enough passes.
    /// </summary>
    public float LastBlockPosZ => NotYet.Answer(float.PositiveInfinity);
    public float LastActiveBlockPosZ => NotYet.Answer(float.PositiveInfinity);
    public Block? GetBlockFromPositionZ(float z, bool alternativeRoutes) => NotYet.Answer<Block?>(null);
    public void CheckCurrentBlockChanged() => NotYet.Say();
    internal void SetCurrentBlock(Block block) => NotYet.Say();

    public void NewBlockQueued(BlockPromise promise, MovementDirection direction) => NotYet.Say();
    /// <summary>
    /// The result may be null, so check it before queueing.
    /// </summary>
    public BlockPromise? SpawnStuntBlock(SiteTemplate site, int index, MovementDirection direction) =>
        NotYet.Answer<BlockPromise?>(null);
    public BlockPromise? SpawnEnergyCheckpoint(SiteTemplate site) => NotYet.Answer<BlockPromise?>(null);
    public void CheckEnergyCheckpointMissed() => NotYet.Say();
    public PredefinedBlocksUse UsingPredefinedBlocks(Site site) => NotYet.Answer<PredefinedBlocksUse>(default);

    public BlockDifficulty CurrentMaxBlockDifficulty => NotYet.Answer<BlockDifficulty>(default);
    public void TryIncreaseCurrentMaxBlockDifficultyByOneStep() => NotYet.Say();
    public void SetCurrentMaxBlockDifficulty(BlockDifficulty difficulty) => NotYet.Say();
}
