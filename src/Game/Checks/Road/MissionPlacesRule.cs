/*
 * Warns about blocks without a place for mission targets and about sites with too few places for
 * power-ups. Both kinds of place are power-up objects, told apart by the asset index that Has
 * compares with the group. Blocks with an object that draws its lane by chance are left out
 * altogether.
 */
namespace Game;

/// <summary>Missions ask for things to collect, and players like power-ups: blocks keep places for both.</summary>
public sealed class MissionPlacesRule : IContentCheck
{
    private const int PowerUps = 0, MissionTargets = 1;

    public string Code => "C062";

    public void Check(ContentCheck check)
    {
        foreach (SiteTemplate site in check.All<SiteTemplate>())
        {
            if (site.LevelBlockInfo == null) continue;
            (int all, int withPower) = (0, 0);
            foreach ((int i, BlockTemplate block) in site.LevelBlockInfo.Blocks.Index())
            {
                if (!block.IsRegular || !block.UsedInGame || block.LaneObjects.Any(static placed => placed.RandomizeLane)) continue;
                all++;
                if (Has(block, PowerUps)) withPower++;
                if (!Has(block, MissionTargets))
                    check.Warn(this, site.LevelBlockInfo, "Blocks[" + i + "]", "no place for what missions ask for: put … PowerUp:2");
            }
            // Of 10 counted blocks 3 are too few, as 9 < 10, and 4 are enough. With no block
            // counted 0 < 0 is false, and nothing is said.
            if (withPower * 3 < all)
                check.Warn(this, site, nameof(site.LevelBlockInfo),
                    "fewer than a third of the blocks have a place for power-ups: put … PowerUp:1");
        }
    }

    private static bool Has(BlockTemplate block, int group) => block.LaneObjects.Any(placed =>
        placed.ObjectType == LaneObjectType.Collectable_PowerUp && placed.ObjectAssetIndex == group);
}
