/*
 * Queues the starting block that a site has under an index and hands back its promise, so that
 * SiteChangeJob can read the length at once; null means nothing was queued.
 */
namespace Game;

public static class StartingBlockQueuer
{
    public static BlockPromise? QueueStartingBlock(JobQueue queue, byte randomIndex, bool afterCurrent, SiteTemplate site, int index,
        MovementDirection direction, BlockPromise? junctionRoot, bool criticalOrder)
    {
        if (site.GetStartingBlock(index) is not { } template) return null;
        BlockPromise promise = new(template) { MyJunctionRoot = junctionRoot, criticalOrder = criticalOrder ? (byte)1 : (byte)0 };
        BlockGenerator.Queue(queue, randomIndex, afterCurrent, promise, direction);
        return promise;
    }
}
