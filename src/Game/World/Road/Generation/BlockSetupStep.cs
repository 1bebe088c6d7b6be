/*
 * Queues a block's content, then its collectables and its activation, under the same random index.
 */
namespace Game;

public static class BlockSetupStep
{
    /// <summary>Queues all that builds, fills and shows a block.</summary>
    public static void QueueBlockBuild(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise,
        MovementDirection direction)
    {
        // Only a block that exists and is pooled skips the content; a new promise has no block
        // yet.
        if (promise.Block == null || promise.Block.MyStatus != BlockStatus.Pooled)
            Block.SetupWithTemplate(queue, randomIndex, afterCurrent, promise, forceInstantiate: false);
        queue.AddJob(new BlockCollectablesJob(promise).WithRandomIndex(randomIndex), afterCurrent);
        queue.AddJob(new BlockActivateJob(promise, direction).WithRandomIndex(randomIndex), afterCurrent);
    }
}
