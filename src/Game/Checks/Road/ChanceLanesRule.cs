namespace Game;

/// <summary>Lanes are drawn only where every record has become an object. A power-up's place may stay empty.</summary>
public sealed class ChanceLanesRule : IContentCheck
{
    public string Code => "C056";

    public void Check(ContentCheck check)
    {
        foreach (BlockInfo set in check.All<BlockInfo>())
            foreach ((int i, BlockTemplate block) in set.Blocks.Index())
                if (block.LaneObjects.Any(static placed => placed.RandomizeLane))
                    foreach ((int j, BlockInfo.LaneObject placed) in block.LaneObjects.Index())
                        if (placed.ObjectType == LaneObjectType.Collectable_PowerUp)
                            check.Error(this, set, "Blocks[" + i + "].LaneObjects[" + j + "]",
                                "without a power-up here no lane of this block would be drawn: put it elsewhere");
    }
}
