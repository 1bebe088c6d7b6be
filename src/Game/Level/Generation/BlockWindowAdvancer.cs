namespace Game;

/// <summary>Removes the blocks behind the player, or by force all that stand.</summary>
public sealed partial class BlockWindowAdvancer : JobStep
{
    public BlockWindowAdvancer(bool force) { }

    public static bool FirstBlockPassed => NotYet.Answer(false);

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
