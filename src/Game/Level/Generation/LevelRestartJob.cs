namespace Game;

/// <summary>Takes the whole road away and begins another at the origin.</summary>
public sealed partial class LevelRestartJob : JobStep
{
    /// <summary>The new road waits until this is cleared.</summary>
    public static bool PausedState1 { get; set; }

    /// <summary>Where the grid of free lanes begins instead of at the runner; not a number for no such place.</summary>
    public float followTargetZOverride { get; set; }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
