namespace Game;

public static class NextBlockQueuer
{
    /// <summary>Queues the site's next block; none when that leads into another site, which is then queued as a whole.</summary>
    public static BlockPromise? QueueNextBlock(JobQueue queue, byte randomIndex, SiteTemplate site, MovementDirection direction,
        BlockPromise? junctionRoot, bool allowTransition)
    {
        LevelController level = LevelController.instance!;
        BlockTemplate? template = site.GetNextBlock(randomIndex, level.BlockGenSpeedIncrease) ?? FindStandingBlock(level, randomIndex);
        if (template is null) return null;
        if (template.TransitionBlock)
        {
            if (!allowTransition) return null;
            if (template.IsJunction) BlockGenerator.QueueJunctionBlock(queue, randomIndex, template, addStart: false);
            else BlockGenerator.QueueTransitionBlock(queue, randomIndex, template, addStart: false);
            return null;
        }
        BlockPromise promise = new(template) { MyJunctionRoot = junctionRoot };
        BlockGenerator.Queue(queue, randomIndex, afterCurrent: false, promise, direction);
        return promise;
    }

    /// <summary>A block that stands already, and comes again where a site has no more of them.</summary>
    private static BlockTemplate? FindStandingBlock(LevelController level, byte randomIndex)
    {
        int count = level.Level.ChildCount;
        int first = count > 1 ? LevelController.RandomInt(1, count - 1, (RandomStream)randomIndex) : 0;
        for (int i = 0; i < count; i++)
            if (level.Level.Child((first + i) % count).Get<Block>().Live()?.MyBlockTemplate is { IsRegular: true, DontPool: false } template
                && template.Site == level.CurrentSite) return template;
        return null;
    }
}
