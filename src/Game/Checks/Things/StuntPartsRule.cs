namespace Game;

/// <summary>The part of the road that stunts begin on: its arrow is its only child.</summary>
public sealed class StuntPartsRule : IContentCheck
{
    public string Code => "C042";

    public void Check(ContentCheck check)
    {
        foreach (LaneAsset part in check.All<LaneAsset>())
            if (part.LaneType == LaneType.Stunt && (!part.CannotOptimizeInstantiate || part.Node.ChildCount != 1))
                check.Error(this, part, nameof(part.LaneType),
                    "a stunt part has CannotOptimizeInstantiate and exactly one child, its arrow");
    }
}
