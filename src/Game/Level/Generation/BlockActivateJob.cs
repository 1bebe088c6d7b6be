namespace Game;

/// <summary>Shows a finished block and brings what stands on it to life.</summary>
public sealed partial class BlockActivateJob : JobStep
{
    public BlockActivateJob(BlockPromise promise, MovementDirection direction) { }

    /// <summary>Gives the block its place at the end of the road or side road, which ends behind it from now on.</summary>
    public static void PlacePromise(BlockPromise promise, MovementDirection direction) => NotYet.Say();

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
