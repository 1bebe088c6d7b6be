/*
 * Goes over the finished outputs in two rounds, with index counting through them and State telling
 * the rounds apart. The first round gives each output a node and an empty mesh; the second fills
 * the mesh, puts its sources away and uploads it. Work handles one output per call, and the
 * request is marked done after the last one, or earlier when there is no output or a node is
 * missing.
 */
namespace Game;

/// <summary>Makes objects of the merged meshes and puts the sources away.</summary>
internal sealed class MeshApplyJob(MeshCombineGroupList combineList) : MeshCombineStep(combineList)
{
    private const byte Create = 0, Write = 1;
    /// <summary>Sending so many vertices to the graphics device is enough for one frame.</summary>
    private const int MostVertices = 5000;

    // The thread may have stopped at a fault: what it left unfinished is passed over, and its sources go on showing themselves.
    private readonly (CombineGroup Group, MeshHolder Holder)[] outputs =
        [.. combineList.listGroups.SelectMany(static group => group.ListOutput, static (group, holder) => (group, holder))
            .Where(static output => output.holder.Done)];
    private int index;

    protected override JobStatus Work(JobQueue queue)
    {
        if (outputs.Length == 0) return End();
        (CombineGroup group, MeshHolder holder) = outputs[index];
        // In the first round an output has no node of its own yet, so the group's parent is tested
        // instead. A missing node ends the whole request, not just this output.
        if ((State == Create ? group.ParentTransform : holder.ParentTransform) == null) return End();
        if (State == Create)
        {
            MeshCombiner.InstantiateMeshOutput(holder, group);
            if (++index == outputs.Length) (index, State) = (0, Write);
            return JobStatus.CallAgain;
        }
        Show(holder, group);
        if (++index == outputs.Length) return Finish();
        // An output of 5000 vertices lets the next one follow at once, one of 5001 puts it off to
        // another frame.
        return holder.VertexCount > MostVertices ? JobStatus.YieldFrame : JobStatus.CallAgain;
    }

    private void Show(MeshHolder holder, CombineGroup group)
    {
        Mesh mesh = holder.GeneratedMesh!;
        // Rented arrays can be longer than what was asked for, so the mesh needs the true counts.
        mesh.Lend(holder.VertexCount, holder.TriangleIndiceCount);
        (mesh.Positions, mesh.Normals, mesh.Tangents, mesh.Colors) = (holder.Verts, holder.Normals, holder.Tangents, holder.Colors);
        for (int channel = 0; channel < holder.Uvs.Length; channel++) mesh.SetUv(channel, holder.Uvs[channel]);
        mesh.SetIndices(holder.Tris);
        holder.ParentTransform!.Get<MeshFilter>()!.Mesh = mesh;
        foreach (int source in holder.ListMeshIndexesToCombine)
            if (group.ListObjectDatas[source].MeshRenderer.Live() is { } renderer) PutAway(renderer);
        List.meshCombiner!.OutputDoneMeshDataSet(holder, List);
        // The arrays go back to the pool only after the upload, because the next one to rent them
        // may overwrite them.
        mesh.Upload(release: true);
        holder.GiveBack();
    }

    /// <summary>
    /// Removal wins when both flags are set; with neither, the renderer is only switched off.
    /// </summary>
    private void PutAway(MeshRenderer renderer)
    {
        if (List.HasFlag(CombineFlags.DestroyRenderersAfterCombine)) Tools.Destroy(renderer);
        else if (!List.HasFlag(CombineFlags.KeepRenderersEnabledAfterCombine)) renderer.Enabled = false;
    }

    private JobStatus Finish()
    {
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"finished combining {Tools.getFullPath(List.Parent)} verts {List.totalVertsAllGroups} id {List.Id}");
        return End();
    }
}
