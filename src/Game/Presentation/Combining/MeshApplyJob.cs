namespace Game;

/// <summary>Makes objects of the merged meshes and puts the sources away.</summary>
internal sealed partial class MeshApplyJob : JobStep
{
    public MeshApplyJob(MeshCombineGroupList combineList) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
