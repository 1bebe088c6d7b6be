/*
 * Fills the groups of the request from the mesh filters below its parent, leaving the choice of
 * group to the combiner's HandleMeshFilter, and then queues the job that reads the meshes.
 */
namespace Game;

/// <summary>Sorts the meshes below the node by their materials.</summary>
internal sealed class MeshCollectJob(MeshCombineGroupList combineList) : MeshCombineStep(combineList)
{
    protected override JobStatus Work(JobQueue queue)
    {
        double started = Time.Precise;
        List<MeshFilter> filters = [];
        if (List.Parent != null) List.Parent.GetAllBelow(filters, List.HasFlag(CombineFlags.IncludeInactiveMeshes));
        foreach (MeshFilter filter in filters) List.meshCombiner!.HandleMeshFilter(filter, List);
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"collect meshes elapsed {(float)((Time.Precise - started) * 1000)} ms. groups {List.listGroups.Count}");
        // Groups that were added before the request started count too. With none at all the
        // request must end here, since the next job reads the first group without asking.
        if (List.listGroups.Count == 0) return End();
        queue.AddJob(new MeshDataReadJob(List), afterCurrent: false);
        return JobStatus.Done;
    }
}
