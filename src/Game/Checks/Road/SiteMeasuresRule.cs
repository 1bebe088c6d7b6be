/*
 * Compares two measures of a site exactly, without tolerance: x and z of the offset after a
 * junction must be equal, and the starting height must be 0.
 */
namespace Game;

/// <summary>Roads meet after a turn, and runs begin on the ground.</summary>
public sealed class SiteMeasuresRule : SiteRule
{
    public override string Code => "C068";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        if (site.BlockOffsetAfterJunction.X != site.BlockOffsetAfterJunction.Z)
            check.Error(this, site, nameof(site.BlockOffsetAfterJunction),
                "x and z are equal, or the side road does not meet the turned one");
        if (site.startingHeight != 0) check.Error(this, site, nameof(site.startingHeight), "starts and landings put the ground at 0");
    }
}
