namespace Game;

/// <summary>Copies the sources for the thread that merges them, and waits for it.</summary>
internal sealed partial class MeshDataReadJob : JobStep
{
    public MeshDataReadJob(MeshCombineGroupList combineList) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
