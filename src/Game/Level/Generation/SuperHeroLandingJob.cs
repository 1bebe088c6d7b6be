namespace Game;

/// <summary>Builds the road on which a flight lands.</summary>
public sealed partial class SuperHeroLandingJob : JobStep
{
    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
