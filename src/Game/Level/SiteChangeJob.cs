namespace Game;

/// <summary>Leads the road into another site.</summary>
public sealed partial class SiteChangeJob : JobStep
{
    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
