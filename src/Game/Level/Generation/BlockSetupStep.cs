namespace Game;

public static class BlockSetupStep
{
    /// <summary>Queues all that builds, fills and shows a block.</summary>
    public static JobStatus QueueBlockBuild(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise, bool skipFinish,
        Site site, MovementDirection direction) =>
        NotYet.Answer(JobStatus.Done);
}
