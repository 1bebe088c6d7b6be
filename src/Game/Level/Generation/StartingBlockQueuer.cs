/*
 * Declares the call that queues a site's starting block, picked by index; its result may be null.
 */
namespace Game;

public static class StartingBlockQueuer
{
    public static BlockPromise? QueueStartingBlock(JobQueue queue, byte randomIndex, bool afterCurrent, SiteTemplate site, int index,
        MovementDirection direction, BlockPromise? junctionRoot, bool criticalOrder) =>
        NotYet.Answer<BlockPromise?>(null);
}
