namespace Game;

/// <summary>A stretch of one lane at one height that is free or blocked throughout.</summary>
public struct PathSlice
{
    public float StartZ;
    public float Distance;
    public FieldType MyFieldType;
    public GroundType MyGroundType;
    public ForceChangeType ForceChange;
    /// <summary>The next stretch has begun: this one grows no more.</summary>
    public bool BuildDone;
}
