namespace Varnel.Base;

/// <summary>A piece of work that a <see cref="JobQueue"/> does in its turn.</summary>
public abstract class JobStep
{
    // Free for the step's own use.
    public short Index { get; set; }
    public byte State { get; set; }

    /// <summary>Which of the level's generators the step draws from.</summary>
    public byte RandomIndex { get; set; }
    public JobStatus LastStatus { get; set; }

    // When the step was called last, for a debugger. The time is noted only while slow jobs are looked for.
    public string? Timestamp { get; set; }
    public int FrameNumber { get; set; }

    public bool IsDone => LastStatus == JobStatus.Done;

    public abstract JobStatus Step(JobQueue queue);

    public virtual string DebugText() => "State(" + ByteOrderUtil.IntToText(State) + ", " + ByteOrderUtil.IntToText(Index) + ")";

    public JobStep WithRandomIndex(byte randomIndex)
    {
        RandomIndex = randomIndex;
        return this;
    }
}
