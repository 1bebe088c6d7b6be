/*
 * Counts two kinds of used transition blocks: there must be exactly one FreeRunCheckpoint and at
 * least one Stunt block without the flag StuntLanesOnly.
 */
namespace Game;

/// <summary>Free runs need their checkpoint and stunts a block to begin in.</summary>
public sealed class SpecialBlocksRule : SiteRule
{
    public override string Code => "C064";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        // The pattern binds found for each count but 1, so none and two are both reported with
        // their number.
        if (Used(site.TransitionBlocks).Count(static block => block.BlockType == BlockType.FreeRunCheckpoint) is not 1 and var found)
            check.Error(this, site, nameof(site.TransitionBlocks), "a site has one FreeRunCheckpoint, here are " + found);
        if (!Used(site.TransitionBlocks).Any(static block =>
            block.BlockType == BlockType.Stunt && !block.HasObjectFlags(BlockFlags.StuntLanesOnly)))
            check.Error(this, site, nameof(site.TransitionBlocks), "a site has at least one Stunt block that is more than its lanes");
    }
}
