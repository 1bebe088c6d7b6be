namespace Game;

/// <summary>How one lane is searched at one height.</summary>
public struct LaneInfo
{
    /// <summary>x of the search, and its height above the ground.</summary>
    public Vector2 Offset;
    public FieldType DefaultFieldType;
    /// <summary>Has no effect.</summary>
    public GroundType DefaultGroundType;
}
