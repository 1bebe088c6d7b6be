namespace Game;

public sealed partial class BlockPromise
{
    /// <summary>Whether the block was taken out of the road. What is still queued for it has nothing to do.</summary>
    public bool IsDropped { get; set; }

    /// <summary>The z at which the block ends, without what was inserted behind it.</summary>
    public float EndZ => Position.Z + Template.Length;

    /// <summary>Whether the block leads away from a junction; the junction itself lies on the main road.</summary>
    public bool IsOnSideRoad => MyJunctionRoot is not null && MyJunctionRoot != this;
}
