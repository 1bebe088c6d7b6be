/*
 * Asks for a portal image for each teleport block of a site, named after the block's TargetSite,
 * whether or not the block is used in the game.
 */
namespace Game;

/// <summary>A gate shows the place that it leads to.</summary>
public sealed class PortalsRule : SiteRule
{
    public override string Code => "C070";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        foreach ((int i, BlockTemplate block) in site.TransitionBlocks!.Blocks.Index())
            if (block.BlockType == BlockType.TeleportTransition)
                check.Needs(this, site.TransitionBlocks, Place(i), "textures/portal images/" + block.TargetSite + ".png");
    }
}
