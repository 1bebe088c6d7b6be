namespace Game;

/// <summary>Merges the meshes of many objects into a few large ones, spread over frames and with the help of a thread.</summary>
public partial class MeshCombiner : Component
{
    // What the work may take of a frame.
    public float fractionOfDeltaTimeAllowed = 0.2f;
    public float minSecondsPerFrame = 0.003f;
    public float maxSecondsPerFrame = 0.01f;

    private int countLists;

    public JobQueue Jobs { get; } = new();

    /// <summary>Returns at once; the list says when it is done.</summary>
    public void CombineMeshes(MeshCombineGroupList list)
    {
        list.Id = ++countLists;
        list.meshCombiner = this;
        Jobs.AddJob(new MeshCollectJob(list), afterCurrent: false);
    }

    /// <summary>Removes the merged meshes, but not the objects that show them.</summary>
    public static void DestroyCombinedMeshes(MeshCombineGroupList list)
    {
        foreach (CombineGroup group in list.listGroups)
            foreach (MeshHolder merged in group.ListOutput)
            {
                Mesh? mesh = merged.GeneratedMesh;
                merged.GeneratedMesh = null;
                Tools.Destroy(mesh);
            }
    }

    protected virtual void OnJobQueueCreated() { }

    protected override void OnCreate() => OnJobQueueCreated();

    protected override void OnFrame() =>
        Jobs.Run(Math.Clamp(Time.UnscaledDelta * fractionOfDeltaTimeAllowed, minSecondsPerFrame, maxSecondsPerFrame));

    internal static void InstantiateMeshOutput(MeshHolder holder, CombineGroup group)
    {
        holder.ParentTransform = new Node("MeshCombineGroup", group.ParentTransform) { Layer = group.ParentTransform.Layer };
        holder.ParentTransform.Add<MeshRenderer>().SharedMaterial = group.Material;
        holder.ParentTransform.Add<MeshFilter>();
        holder.GeneratedMesh = new Mesh();
    }
}
