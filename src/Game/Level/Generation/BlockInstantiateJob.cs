namespace Game;

/// <summary>Makes the empty block of a promise.</summary>
public sealed partial class BlockInstantiateJob : JobStep
{
    public BlockInstantiateJob(BlockPromise promise, bool alternativeRoute) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
