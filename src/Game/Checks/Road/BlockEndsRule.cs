/*
 * Measures the boxes on the first road that CheckedBlocks yields for each block against the
 * block's ends. A box gets one error at most: for reaching outside, or else for beginning too near
 * an end.
 */
namespace Game;

/// <summary>Blocks follow each other as they come: what stands near an end would spoil the neighbour's first demand.</summary>
public sealed class BlockEndsRule : IContentCheck
{
    public string Code => "C054";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
        {
            // Half the spacing at each end adds up to a whole one between neighbours: 18 leaves 9
            // units free. Blocks that are not regular only have to stay inside.
            float free = block.Template.IsRegular ? block.RowSpacing / 2 : 0;
            foreach (RoadBox box in blocks.Roads(block.Template).First().Boxes)
            {
                if (box.IsHole) continue;
                // The second test looks only at where a box begins, so a long one may reach into
                // the last free units.
                if (box.Min.Z < 0 || box.Max.Z > block.Length)
                    check.Error(this, block.Set, block.Object(box.Object), Text($"this reaches beyond the block's {block.Length} units"));
                else if (box.Min.Z < free || box.Min.Z > block.Length - free)
                    check.Error(this, block.Set, block.Object(box.Object), Text($"the first and the last {free} units stay free"));
            }
        }
    }

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
