namespace Game;

/// <summary>The known stretches of one lane at one height.</summary>
public partial struct LaneSlices
{
    /// <summary>A ring: the newest stretch follows the others until it takes the place of the oldest.</summary>
    public PathSlice[] Slices;
    /// <summary>The search begins anew at the next step.</summary>
    public bool NeedReset;
    /// <summary>Where the oldest known stretch begins.</summary>
    public float NearZ;
    /// <summary>Its z is where the next ray begins.</summary>
    public Vector3 CurrentPos;

    /// <summary>The newest stretch that starts at or before z; −1 without one.</summary>
    public readonly int FindSliceIndex(float z) => NotYet.Answer(-1);
}
