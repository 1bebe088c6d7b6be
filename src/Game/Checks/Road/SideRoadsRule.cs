/*
 * Checks a site's junctions against its other transition blocks: a side road into another site
 * needs a block that ends the road and leads there, and a second target must equal the first.
 */
namespace Game;

/// <summary>A side road into another site begins with the block that leads there straight on.</summary>
public sealed class SideRoadsRule : SiteRule
{
    public override string Code => "C067";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        // Only used blocks count as a way, while the junctions below are checked even when they
        // are not used.
        HashSet<Site> straight = [.. Used(site.TransitionBlocks).Where(static block => !block.IsJunction && block.EndOfRoad)
            .Select(static block => block.TargetSite)];
        foreach ((int i, BlockTemplate block) in site.TransitionBlocks!.Blocks.Index())
        {
            if (!block.IsJunction) continue;
            if (block.TargetSite != site.site && block.TargetSite != Site.None && !straight.Contains(block.TargetSite))
                check.Error(this, site.TransitionBlocks, Place(i),
                    "no forced way leads from here to " + block.TargetSite + ": the side road has no beginning");
            if (block.TargetSite2 != Site.None && block.TargetSite2 != block.TargetSite)
                check.Error(this, site.TransitionBlocks, Place(i), "a junction into two different sites is never chosen");
        }
    }
}
