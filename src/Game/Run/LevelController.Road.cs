/*
 * Holds the state of the road being built: the blocks, the site and its fog, the junction holds
 * and the distance counters. Positions along the road are z values in floats, while the counters
 * are whole numbers of units, like the argument of PlayerMovedForward. The starting values matter,
 * as a fresh controller works from them. The methods don't touch these fields; they pass fixed
 * answers to NotYet.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>Every block that is planned or standing, the oldest first.</summary>
    public List<BlockPromise> ActiveBlocks { get; set; } = [];
    /// <summary>
    /// Null until a first block is promised, so a new block can't count on one before it.
    /// </summary>
    public BlockPromise? lastBlockPromise { get; set; }
    public Block? currentBlock { get; set; }
    /// <summary>
    /// Null before the first site is chosen.
    /// </summary>
    public SiteTemplate? CurrentSiteTemplate { get; set; }
    public SiteTemplate? SiteTemplateForFog { get; set; }
    public SiteTemplate? NextSiteTemplateForFog { get; set; }
    /// <summary>How far the fog has gone over to the next site, from 0 to 1.</summary>
    public float SiteCustomColorEffect { get; set; } = 1;
    /// <summary>
    /// Starts at the Site numbered 0, as it has no value of its own.
    /// </summary>
    public Site nextOptionalSiteEntrance { get; set; }
    public bool RotatingWithJunction { get; set; }
    /// <summary>No road is built until the player is beyond this z.</summary>
    public float BlockGenerationOnHoldUntil { get; set; } = float.NegativeInfinity;
    public float BlockGenYPosition { get; set; }
    /// <summary>
    /// Starts at 1 and is a byte, so it holds 0 to 255; adding past 255 wraps round to 0 in
    /// unchecked code.
    /// </summary>
    public byte BlockGenSpeedIncrease { get; set; } = 1;
    /// <summary>
    /// Starts at the shared constant, 50, and can be changed for a run without touching that
    /// default.
    /// </summary>
    public float MinimumDistanceAvailable { get; set; } = MinimumDistanceAvailableDefault;
    /// <summary>
    /// Both this and zPosFarActivated start at 0, the origin of the road.
    /// </summary>
    public float zPosForNextBlock { get; set; }
    public float zPosFarActivated { get; set; }
    public float siteDistanceTimer { get; set; }
    public float siteDistanceTimerOnHold { get; set; }
    /// <summary>
    /// Four separate int counters follow; each has to be reset by itself, since resetting one
    /// leaves the others running.
    /// </summary>
    public int checkPlayerPosDistanceCounter { get; set; }
    public int checkSiteChangeDistanceCounter { get; set; }
    public int checkActivesForPoolingDistanceCounter { get; set; }
    public int speedUpDistanceCounter { get; set; }
    public int nextStartBlockIncreasesSpeedPlayer { get; set; }
    public int forceInstantiateLanePieces { get; set; }
    public float stuntBlockSpawnCounter { get; set; } = 200;
    /// <summary>0 none, 1 waiting to be placed, 2 placed.</summary>
    public int checkpointSpawned { get; set; }
    public float PlayerOutsideOfBoundsDistance { get; set; }

    public void CheckCurrentBlockChanged() => NotYet.Say();
    public void PlayerMovedForward(int units) => NotYet.Say();
    /// <summary>
    /// Gives an int, not a bool; the fixed answer is 0.
    /// </summary>
    public int CheckPlayerPosition() => NotYet.Answer(0);
    public void ResetCheckPosDistanceCounter(float queuedAhead) => NotYet.Say();
    public void NewBlockQueued(BlockPromise promise, MovementDirection direction) => NotYet.Say();
    /// <summary>
    /// Null is a possible result here and for the checkpoint below, so a caller must be ready to go
    /// on without a block.
    /// </summary>
    public BlockPromise? SpawnStuntBlock(SiteTemplate site, int index, MovementDirection direction) =>
        NotYet.Answer<BlockPromise?>(null);
    public BlockPromise? SpawnEnergyCheckpoint(SiteTemplate site) => NotYet.Answer<BlockPromise?>(null);
    public void CheckEnergyCheckpointMissed() => NotYet.Say();
    public PredefinedBlocksUse UsingPredefinedBlocks(Site site) => NotYet.Answer<PredefinedBlocksUse>(default);
    public Block? GetBlockFromPositionZ(float z, bool alternativeRoutes) => NotYet.Answer<Block?>(null);
    /// <summary>
    /// With 0 for both ends, a player at any positive z is already past the end.
    /// </summary>
    public float LastBlockPosZ => NotYet.Answer(0f);
    public float LastActiveBlockPosZ => NotYet.Answer(0f);
    public void CheckEnablePathSliceBuilder() => NotYet.Say();
    public BlockDifficulty CurrentMaxBlockDifficulty => NotYet.Answer<BlockDifficulty>(default);
    public void TryIncreaseCurrentMaxBlockDifficultyByOneStep() => NotYet.Say();
    public void SetCurrentMaxBlockDifficulty(BlockDifficulty difficulty) => NotYet.Say();
    public void JunctionEntered(GlobalType trigger, BlockPromise junction, Site targetSite) => NotYet.Say();
    public static bool WaitingToEnterJunction => NotYet.Answer(false);
    public static bool WaitingToEnterJunctionNoActiveCheck => NotYet.Answer(false);
    /// <summary>
    /// The fixed answer is false, so callers that branch on it take the path for blocks not yet
    /// activated.
    /// </summary>
    public bool AllBlocksActivated => NotYet.Answer(false);
    public void ExitingBlockBecauseOfTransition(Block? block) => NotYet.Say();
}
