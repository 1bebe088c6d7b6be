namespace Game;

/// <summary>Sets the grid of free lanes to a restarted road.</summary>
public sealed partial class PathSliceResetJob : JobStep
{
    /// <summary>Cleared by whoever restarts the road.</summary>
    public static bool Done { get => NotYet.Answer(true); set => NotYet.Say(); }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
