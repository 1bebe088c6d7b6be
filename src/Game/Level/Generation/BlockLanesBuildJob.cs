namespace Game;

/// <summary>Builds the floor of a block, row by row.</summary>
public sealed partial class BlockLanesBuildJob : JobStep
{
    public BlockLanesBuildJob(BlockPromise promise, bool forceInstantiate) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
