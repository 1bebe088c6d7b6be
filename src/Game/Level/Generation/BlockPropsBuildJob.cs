namespace Game;

/// <summary>Places what stands beside the road.</summary>
public sealed partial class BlockPropsBuildJob : JobStep
{
    public BlockPropsBuildJob(BlockPromise promise, bool forceInstantiate) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
