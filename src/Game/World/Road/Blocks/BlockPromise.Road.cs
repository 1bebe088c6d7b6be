namespace Game;

public sealed partial class BlockPromise
{
    /// <summary>It was taken out of the road. What is still queued for it has nothing to do.</summary>
    public bool IsDropped { get; set; }

    /// <summary>Where it ends on the road, without what was inserted behind it.</summary>
    public float EndZ => Position.Z + Template.Length;

    /// <summary>It leads away from a junction; the junction itself lies on the road.</summary>
    public bool IsOnSideRoad => MyJunctionRoot is not null && MyJunctionRoot != this;
}
