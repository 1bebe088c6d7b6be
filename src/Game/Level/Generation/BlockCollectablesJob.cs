namespace Game;

/// <summary>Takes the collectables of a block from their pools, and decides about power-ups.</summary>
public sealed partial class BlockCollectablesJob : JobStep
{
    public BlockCollectablesJob(BlockPromise promise, bool forceInstantiate) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
