namespace Game;

/// <summary>A stretch of one lane at one height that is free or blocked throughout.</summary>
public struct PathSlice
{
    public float StartZ;
    public float Distance;
    public FieldType MyFieldType;
    /// <summary>Has no effect.</summary>
    public GroundType MyGroundType;
    public ForceChangeType ForceChange;
    /// <summary>Whether the next stretch has begun: then this one grows no more.</summary>
    public bool BuildDone;
}
