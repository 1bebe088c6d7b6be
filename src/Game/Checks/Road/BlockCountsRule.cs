/*
 * Holds the two block sets of each SiteTemplate to their limits, and every block in them to a
 * limit of different parts. Count does this for either set, with the limit it is given.
 */
namespace Game;

/// <summary>Numbers that a run keeps in bytes.</summary>
public sealed class BlockCountsRule : IContentCheck
{
    private const int PartsOfBlock = 127, LevelBlocks = 256, TransitionBlocks = 128;

    public string Code => "C053";

    public void Check(ContentCheck check)
    {
        foreach (SiteTemplate site in check.All<SiteTemplate>())
        {
            Count(site.LevelBlockInfo, LevelBlocks);
            Count(site.TransitionBlocks, TransitionBlocks);
        }

        void Count(BlockInfo? set, int most)
        {
            // A site may do without one of the sets.
            if (set == null) return;
            if (set.Blocks.Length > most)
                check.Error(this, set, nameof(set.Blocks), "this set can have " + most + " blocks, here are " + set.Blocks.Length);
            // Lane parts and slices are counted apart and then added, so the same number in both
            // counts twice: 100 parts and 28 slices make 128, one too many.
            foreach ((int i, BlockTemplate block) in set.Blocks.Index())
                if (block.LanePieces.SelectMany(static row => row.LaneParts).Select(static part => part.AssetIndex).Distinct().Count()
                    + block.TerrainAssetIndexes.Distinct().Count() > PartsOfBlock)
                    check.Error(this, set, "Blocks[" + i + "]", "a block can have " + PartsOfBlock + " different lane parts and slices");
        }
    }
}
