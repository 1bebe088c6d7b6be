namespace Game;

/// <summary>A stretch of road that stands in the level, with everything on it.</summary>
/// <remarks>
/// Life: queues what builds the block, puts it where its promise is, and ends it.<br/>
/// Places: where things stand on the block, which may be mirrored.<br/>
/// Collectables: what the block has taken from pools, and gives back.<br/>
/// Meshes: the few large meshes that the block is drawn with.
/// </remarks>
public sealed partial class Block : Component
{
    public Node LaneHolder = null!;
    public Node TerrainHolder = null!;
    public Node PropsHolder = null!;
    public Node LaneObjectsHolder = null!;
    public Node LevelTriggersHolder = null!;
    /// <summary>−1 in a mirrored block.</summary>
    public float LaneObjectPosMult = 1;

    public BlockStatus MyStatus { get; set; }
    public BlockTemplate MyBlockTemplate { get; set; } = null!;
    public BlockPromise? MyBlockPromise { get; set; }
    public Node MyTransform { get; set; } = null!;
    public bool Combined { get; set; }
    public bool CombineOngoing { get; set; }
    public MeshCombineGroupList? meshCombineGroupList { get; set; }
    public bool ContainsRandomizedObjects { get; set; }
    /// <summary>The block lies on a side road, not ahead of the player.</summary>
    public bool AlternativeRoute { get; set; }
    /// <summary>The objects on the block, a place for each entry of the template.</summary>
    public LaneObject?[] MyLaneObjects { get; set; } = [];
    public int CountRegularCoins { get; set; }
    public List<PoolItemHandle>? ExtraCollectables { get; set; }
    /// <summary>What the block owns beside its nodes and removes with itself.</summary>
    public List<EngineObject>? ExtraResources { get; set; }
    public List<LaneObject> HidableCollectables { get; set; } = [];
    public List<LaneAsset>? stuntAreas { get; set; }
    /// <summary>1 once the player is or was on the block, 2 when he left it by another road.</summary>
    public byte PlayerVisitedBlock { get; set; }
}
