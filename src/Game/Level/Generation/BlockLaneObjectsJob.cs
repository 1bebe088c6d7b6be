namespace Game;

/// <summary>Places obstacles and triggers, one a call; groups get a job of their own.</summary>
public sealed partial class BlockLaneObjectsJob : JobStep
{
    public BlockLaneObjectsJob(BlockPromise promise, bool forceInstantiate) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
