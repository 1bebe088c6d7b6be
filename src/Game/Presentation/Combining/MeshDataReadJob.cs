namespace Game;

/// <summary>Notes what the sources hold for the thread that merges them, and waits for it.</summary>
internal sealed class MeshDataReadJob(MeshCombineGroupList combineList) : MeshCombineStep(combineList)
{
    private const byte Prepare = 0, Read = 1, Merging = 255;
    // What one call reads at most; the source that goes beyond is still read whole.
    private const int MostSources = 10, MostVertices = 4999;

    private Work? workerThread;
    private int groupIndex, objectIndex;

    protected override JobStatus Work(JobQueue queue)
    {
        if (State == Merging) return AwaitMerge(queue);
        CombineGroup group = List.listGroups[groupIndex];
        if (group.ParentTransform == null) return End();
        if (State == Prepare)
        {
            PrepareGroup(group);
            return JobStatus.CallAgain;
        }
        while (State == Read && queue.RecursiveCount < MostSources && queue.RecursiveIntData <= MostVertices)
        {
            queue.RecursiveIntData += ReadSource(group, objectIndex++);
            queue.RecursiveCount++;
            if (objectIndex < group.ListObjectDatas.Count) continue;
            State = ++groupIndex < List.listGroups.Count ? Prepare : Merging;
        }
        if (State != Merging) return JobStatus.CallAgain;
        workerThread = Engine.Work.Start("merge meshes", () => MeshCombiner.ThreadFunc_Combine(List));
        return JobStatus.YieldFrame;
    }

    private void PrepareGroup(CombineGroup group)
    {
        GameLog.Write(this, GameLogLevel.DLevel4,
            $"MeshCombineObjects {List.listGroups.Count} {Tools.getFullPath(List.Parent)} id {List.Id} groupIndex {groupIndex}");
        group.AllocateMeshDatas(group.ListObjectDatas.Count);
        foreach (CombineSource source in group.ListObjectDatas)
            if (source.Transform != null) source.Position = source.Transform.Position;
        List.meshCombiner!.SortCombineGroup(group);
        objectIndex = 0;
        State = Read;
    }

    /// <summary>
    /// Reads a source and gives the number of its vertices. Nobody writes into the arrays of a mesh that stands still: no copies.
    /// </summary>
    private int ReadSource(CombineGroup group, int index)
    {
        CombineSource source = group.ListObjectDatas[index];
        ref MeshData data = ref group.MeshDatas[index];
        data.L2w = source.Transform != null ? source.Transform.ToWorld : source.LocalToWorldMatrix;
        if (source.Mesh == null) return 0;
        Mesh mesh = source.Mesh;
        data.bounds = mesh.Bounds;
        data.VertexCount = mesh.Positions.Length;
        data.Tris = mesh.SubMeshCount == 1 ? mesh.Indices() : [.. Enumerable.Range(0, mesh.SubMeshCount).SelectMany(mesh.Indices)];
        (data.Vertices, data.Normals, data.Tangents, data.Colors) = (mesh.Positions, mesh.Normals, mesh.Tangents, mesh.Colors);
        data.Uvs = [mesh.Uv(), mesh.Uv(1), mesh.Uv(2), mesh.Uv(3), mesh.Uv(4)];
        List.totalVertsAllGroups += data.VertexCount;
        group.TotalVerts += data.VertexCount;
        group.TotalTris += data.Tris.Length;
        // What gives the merged mesh nothing to show goes on showing itself.
        if (data.VertexCount == 0 || data.Tris is [] or [0, 0, 0, _, ..]) source.MeshRenderer = null;
        return data.VertexCount;
    }

    private JobStatus AwaitMerge(JobQueue queue)
    {
        if (workerThread!.IsAlive) return JobStatus.YieldFrame;
        queue.AddJob(new MeshApplyJob(List), afterCurrent: false);
        return JobStatus.Done;
    }
}
