/*
 * Checks that the table of mirrored lane parts is its own inverse and has at most 127 entries.
 */
namespace Game;

/// <summary>The mirror image of a lane part's mirror image is the part itself.</summary>
public sealed class MirrorPartsRule : SiteRule
{
    public override string Code => "C071";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        sbyte[] mirrored = site.LanePartMirrorOverrideIndexes;
        if (mirrored.Length >= 128)
            check.Error(this, site, nameof(site.LanePartMirrorOverrideIndexes), "there are fewer than 128 lane parts");
        // In [0, 2, 1] parts 1 and 2 swap and part 0 is its own image; in [0, 2, 2] part 1 fails.
        // The range is tested first because other then serves as an index.
        foreach ((int part, sbyte other) in mirrored.Index())
            if (other < 0 || other >= mirrored.Length || mirrored[other] != part)
                check.Error(this, site, nameof(site.LanePartMirrorOverrideIndexes) + "[" + part + "]",
                    part + " becomes " + other + ", which does not become " + part);
    }
}
