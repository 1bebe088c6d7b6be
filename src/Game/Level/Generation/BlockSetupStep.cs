/*
 * Queues the jobs that turn a promise into a shown block: template setup where needed, then
 * collectables, then activation, with one random index for them all.
 */
namespace Game;

public static class BlockSetupStep
{
    /// <summary>Queues all that builds, fills and shows a block.</summary>
    public static JobStatus QueueBlockBuild(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise, bool skipFinish,
        Site site, MovementDirection direction)
    {
        // A block that is already pooled skips the setup; a missing one goes through it.
        if (promise.Block == null || promise.Block.MyStatus != BlockStatus.Pooled)
            Block.SetupWithTemplate(queue, randomIndex, afterCurrent, promise, forceInstantiate: false, site);
        if (skipFinish) return JobStatus.Done;
        queue.AddJob(new BlockCollectablesJob(promise).WithRandomIndex(randomIndex), afterCurrent);
        queue.AddJob(new BlockActivateJob(promise, direction).WithRandomIndex(randomIndex), afterCurrent);
        // Done means that the jobs are queued, not that they have run.
        return JobStatus.Done;
    }
}
