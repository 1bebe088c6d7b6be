namespace Game;

public sealed partial class LaneObject
{
    public Vector3 TargetWorldPosition { get; set; }
    public Vector3 InitialLocalPosition { get; set; }
    public Node MyTransform { get; set; } = null!;
    /// <summary>The block on which the object stands; none while it is pooled or flies off.</summary>
    public Block? MyBlock { get; set; }
    public Block? originalBlock { get; set; }
    public LaneObject? MyParentObject { get; set; }
    /// <summary>Whether the object is fresh from its template or its pool: then its next start notes its place.</summary>
    internal bool awaitingInit { get; set; } = true;
    public int MySiblingIndex { get; set; } = -1;
    public bool isChild { get; set; }
    public LaneObject?[]? childObjects { get; set; }
    public PoolItem? MyPoolItem { get; set; }
    /// <summary>Not 0 for an object that was placed by something other than the road's layout.</summary>
    public byte isExtraCollectable { get; set; }
    public bool GroupParent { get; set; }
    public GroupCurveType groupCurve { get; set; }
    public PowerupSpawnGroupType spawnGroup { get; set; }
}
