namespace Game;

/// <summary>Makes the boxes that mark holes.</summary>
public sealed partial class BlockTriggersBuildJob : JobStep
{
    public BlockTriggersBuildJob(BlockPromise promise, Site continueSite) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
