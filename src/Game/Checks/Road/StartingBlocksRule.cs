namespace Game;

/// <summary>A site opens with free road, on which the run takes its speed and its colours.</summary>
public sealed class StartingBlocksRule : SiteRule
{
    /// <summary>Who falls out of a gate runs at once, at full speed, while the picture of his fall still fades.</summary>
    private const int BehindGate = 8;
    private const int Least = 4;

    public override string Code => "C063";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks)
    {
        bool hasGate = check.All<SiteTemplate>().SelectMany(static from => Used(from.TransitionBlocks))
            .Any(gate => gate.BlockType == BlockType.TeleportTransition && gate.TargetSite == site.site);
        int found = 0, least = hasGate ? BehindGate : Least;
        foreach ((int i, BlockTemplate block) in site.LevelBlockInfo.Blocks.Index())
        {
            if (block.BlockType != BlockType.StartingBlock || !block.UsedInGame) continue;
            if (found++ == 0 && block.BlockLength < least)
                Error($"the block that opens {(hasGate ? "a site behind a gate" : "a site")} has at least {least} pieces");
            if (!block.LaneObjects.Any(placed => blocks.Trigger(block, placed) == GlobalType.StartingBlockTrigger))
                Error("a starting block needs its trigger: put M 2 Trigger:1");
            if (blocks.Roads(block).First().Boxes.Length > 0) Error("a starting block is free road");

            void Error(string text) => check.Error(this, site.LevelBlockInfo, Place(i), text);
        }
        if (found != 2) check.Error(this, site, nameof(site.LevelBlockInfo), "a site has two starting blocks, here are " + found);
    }
}
