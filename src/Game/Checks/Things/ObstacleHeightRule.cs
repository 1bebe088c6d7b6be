namespace Game;

/// <summary>The game sizes an obstacle's box by its layers, unless the template says that it must not.</summary>
public sealed class ObstacleHeightRule : IContentCheck
{
    public string Code => "C038";

    public void Check(ContentCheck check)
    {
        foreach (LaneObject placed in check.All<LaneObject>())
            if (!placed.CustomShape && placed.LaneObjectHeight == LaneObjectHeightType.Ignore && placed.MyCollider.Live() is BoxCollider)
                check.Error(this, placed, nameof(placed.LaneObjectHeight), "without a height, or CustomShape, the box becomes flat");
    }
}
