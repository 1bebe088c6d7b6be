namespace Game;

/// <summary>Chooses and queues the ways between sites.</summary>
public static partial class BlockGenerator
{
    public static JobStatus PlanSiteChange(JobQueue queue, byte randomIndex, bool allowForced) => NotYet.Answer(JobStatus.Done);
}
