namespace Varnel.Base;

/// <summary>A piece of work that a <see cref="JobQueue"/> does in its turn.</summary>
public abstract partial class JobStep
{
    public JobStatus LastStatus { get; set; }

    public bool IsDone => LastStatus == JobStatus.Done;
    public abstract JobStatus Step(JobQueue queue);
}
