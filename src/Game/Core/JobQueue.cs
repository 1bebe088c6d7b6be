namespace Varnel.Base;

/// <summary>Spreads work over frames.</summary>
public partial class JobQueue
{
    public void AddJob(JobStep job, bool afterCurrent) => NotYet.Say();
}
