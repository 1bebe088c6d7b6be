/*
 * Checks that each SiteEntrance ends its road and that at least one used SiteEntrance leads back
 * into the site itself.
 */
namespace Game;

/// <summary>With a single open site the road still has to go on: into the same site.</summary>
public sealed class SiteEntrancesRule : SiteRule
{
    public override string Code => "C066";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        foreach ((int i, BlockTemplate block) in site.TransitionBlocks!.Blocks.Index())
            if (block is { BlockType: BlockType.SiteEntrance, EndOfRoad: false })
                check.Error(this, site.TransitionBlocks, Place(i), "nothing of this site may follow a SiteEntrance: it needs the word end");
        // An entrance into the site without EndOfRoad does not count here, so a site that has only
        // that one gets both errors.
        if (!Used(site.TransitionBlocks).Any(block =>
            block is { BlockType: BlockType.SiteEntrance, EndOfRoad: true } && block.TargetSite == site.site))
            check.Error(this, site, nameof(site.TransitionBlocks),
                "a site needs a SiteEntrance into itself, or a run comes to a standstill");
    }
}
