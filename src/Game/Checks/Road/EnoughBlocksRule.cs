/*
 * Counts a site's used regular blocks, first all together and then for each speed step from 1 to
 * 5, and reports each count that is too low.
 */
namespace Game;

/// <summary>Few blocks repeat themselves before anybody has run far.</summary>
public sealed class EnoughBlocksRule : SiteRule
{
    private const int Least = 10, LeastForStep = 6;

    public override string Code => "C065";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        BlockTemplate[] regular = [.. Used(site.LevelBlockInfo).Where(static block => block.IsRegular)];
        if (regular.Length < Least)
            check.Error(this, site, nameof(site.LevelBlockInfo),
                "a site has at least " + Least + " regular blocks, here are " + regular.Length);
        // A block counts at each step that it fits, so a site with 12 regular blocks still fails
        // at step 5 if only five of them fit it.
        for (int step = 1; step <= 5; step++)
            if (regular.Count(block => block.FitsSpeed(step)) is < LeastForStep and var found)
                check.Error(this, site, nameof(site.LevelBlockInfo),
                    "only " + found + " blocks come at step " + step + ", at least " + LeastForStep + " must");
    }
}
