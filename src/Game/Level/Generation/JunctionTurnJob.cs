namespace Game;

/// <summary>Turns the world until the side road that the player took lies ahead of him.</summary>
public sealed partial class JunctionTurnJob : JobStep
{
    public JunctionTurnJob(GlobalType junctionType, BlockPromise junction, Site targetSite) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
