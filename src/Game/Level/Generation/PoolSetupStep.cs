namespace Game;

/// <summary>Makes the pool of a kind of collectable, or adds to it, one item in each step.</summary>
public sealed partial class PoolSetupStep : JobStep
{
    public PoolSetupStep(LaneObjectType type, int count, Node parent, byte assetIndex, byte itemTag) { }

    /// <summary>Items that count as made.</summary>
    public int i { get; set; }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
