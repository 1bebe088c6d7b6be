namespace Game;

/// <summary>Notes how far a queue has come, for whoever looks at the box. Nothing in the game uses it yet.</summary>
public sealed class SetIntJob(IntBox box, int value) : JobStep
{
    public override JobStatus Step(JobQueue queue)
    {
        box.Value = value;
        return JobStatus.Done;
    }
}

public sealed class IntBox
{
    public int Value { get; set; }
}
