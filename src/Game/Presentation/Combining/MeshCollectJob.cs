namespace Game;

/// <summary>Sorts the meshes below the node by their materials.</summary>
internal sealed partial class MeshCollectJob : JobStep
{
    public MeshCollectJob(MeshCombineGroupList combineList) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
