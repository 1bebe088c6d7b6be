namespace Game;

/// <summary>A stretch of road as designers lay it out: x to the right, y up, z forward from its start.</summary>
public sealed partial class BlockTemplate
{
    /// <summary>Blocks without this switch appear only where a mission names them.</summary>
    public bool UsedInGame;
    public Site Site;
    public BlockIdentifier BlockIdentifier;
    public BlockType BlockType;
    /// <summary>Where a transition leads to.</summary>
    public Site TargetSite;
    public Site TargetSite2;
    public BlockDifficulty BlockDifficulty;
    /// <summary>Speed steps between which the block may come; 0 for no upper limit.</summary>
    public byte MinSpeed;
    public byte MaxSpeed;
    /// <summary>Nothing follows in this site: the change is forced.</summary>
    public bool EndOfRoad;
    public BlockFlags objectFlags;
    /// <summary>In pieces of <see cref="LayerIds.LanePieceLength"/>.</summary>
    public int BlockLength;
    public LanePiece[] LanePieces = [];
    public int[] TerrainAssetIndexes = [];
    public BlockInfo.Prop[] Props = [];
    public BlockInfo.LaneObject[] LaneObjects = [];
    public LaneTrigger[] LevelTriggers = [];
    [NotStored] public bool DontPool;
    public bool TransitionBlock;
    [NotStored] public bool Mirrored;

    // Nothing in the game reads these yet.
    /// <summary>The place in the site's level set, or the complement of that in its transition set.</summary>
    [NotStored] public int MyIndex;
    public bool Editor_UsedLock;

    public BlockTemplate() { }

    public BlockTemplate(Site site, BlockIdentifier identifier, BlockType type, Site targetSite, Site targetSite2,
        BlockDifficulty difficulty, byte minSpeed, byte maxSpeed, bool endOfRoad, BlockFlags objectFlags, int blockLength,
        LanePiece[] lanePieces, int[] terrainAssetIndexes, BlockInfo.Prop[] props, BlockInfo.LaneObject[] laneObjects,
        LaneTrigger[] levelTriggers)
    {
        Site = site;
        BlockIdentifier = identifier;
        BlockType = type;
        TargetSite = targetSite;
        TargetSite2 = targetSite2;
        BlockDifficulty = difficulty;
        MinSpeed = minSpeed;
        MaxSpeed = maxSpeed;
        EndOfRoad = endOfRoad;
        this.objectFlags = objectFlags;
        BlockLength = blockLength;
        LanePieces = lanePieces;
        TerrainAssetIndexes = terrainAssetIndexes;
        Props = props;
        LaneObjects = laneObjects;
        LevelTriggers = levelTriggers;
    }
}
