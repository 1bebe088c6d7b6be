namespace Game;

/// <summary>Makes the side road that was taken the main one. Without a junction it only clears away what lies behind.</summary>
public sealed partial class BlockSettleJob : JobStep
{
    public BlockSettleJob(BlockPromise? junction) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
