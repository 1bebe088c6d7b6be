/*
 * Checks that a block into another site climbs by the difference in height between the two, and
 * that a ramp is empty and ends with its block. Floor gives the heights, the block type gives the
 * climb. Boxes and triggers are looked at only where the climb is not 0.
 */
namespace Game;

/// <summary>Only the museum lies below the ground: ways into it lead down, ways out of it up, all others stay level.</summary>
public sealed class LaneEntrancesRule : SiteRule
{
    public override string Code => "C069";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        foreach ((int i, BlockTemplate block) in site.TransitionBlocks!.Blocks.Index())
        {
            if (block.TargetSite == Site.None || block.BlockType == BlockType.TeleportTransition) continue;
            int climb = block.BlockType switch { BlockType.HighLaneEntrance => 1, BlockType.LowLaneEntrance => -1, _ => 0 };
            // From a site at 0 into the museum it is −1 − 0 = −1, which takes a LowLaneEntrance;
            // the way out, 0 − (−1) = 1, takes a HighLaneEntrance.
            if (climb != Floor(block.TargetSite) - Floor(site.site))
                Error("this way ends at another height than " + block.TargetSite + " begins");
            if (climb == 0) continue;
            // One draw is enough: a random lane moves a box, but does not change how many there
            // are.
            if (blocks.Roads(block).First().Boxes.Length > 0) Error("nothing stands on the ramp between two sites");
            // In a block of 6 pieces a trigger with CustomValue 2 must stand exactly 4 piece
            // lengths from the start.
            foreach (BlockInfo.LaneObject placed in block.LaneObjects)
                if (blocks.FindTrigger(block, placed).Live() is { GlobalType: GlobalType.Lane_Up or GlobalType.Lane_Down } trigger
                    && (trigger.TargetSite != block.TargetSite
                        || placed.Position.Z != (block.BlockLength - trigger.CustomValue) * LayerIds.LanePieceLength))
                    Error("the trigger leads to the block's site, and its ramp ends with the block");

            void Error(string text) => check.Error(this, site.TransitionBlocks, Place(i), text);
        }
    }

    private static int Floor(Site site) => site == Site.MiniScene_FossilMuseum ? -1 : 0;
}
