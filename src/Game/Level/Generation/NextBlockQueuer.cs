namespace Game;

public static class NextBlockQueuer
{
    /// <summary>Queues the site's next block; none when that leads into another site, which is then queued as a whole.</summary>
    public static BlockPromise? QueueNextBlock(JobQueue queue, byte randomIndex, SiteTemplate site, MovementDirection direction,
        BlockPromise? junctionRoot, bool allowTransition) =>
        NotYet.Answer<BlockPromise?>(null);
}
