namespace Game;

/// <summary>Merges the meshes of many objects into a few large ones, spread over frames and with the help of a thread.</summary>
public partial class MeshCombiner : Component
{
    // What the work may take of a frame.
    public float fractionOfDeltaTimeAllowed = 0.2f;
    public float minSecondsPerFrame = 0.003f;
    public float maxSecondsPerFrame = 0.01f;

    public JobQueue Jobs { get; } = new();

    /// <summary>Returns at once; the list says when it is done.</summary>
    public void CombineMeshes(MeshCombineGroupList list)
    {
        NotYet.Say();
        list.SetFlag(CombineFlags.Done, true);
    }

    /// <summary>Runs on a thread of its own.</summary>
    internal static void ThreadFunc_Combine(MeshCombineGroupList list) => NotYet.Say();

    /// <summary>Adds a mesh that has no object of its own. False when there is nothing to add.</summary>
    public static bool AddMeshToCombineList(MeshCombineGroupList list, Node parent, Mesh? mesh, Material? material,
        Vector3 localPosition, Quaternion localRotation, Vector3 scale) =>
        NotYet.Answer(false);

    /// <summary>Decides to which group a mesh below the list's parent belongs, if to any.</summary>
    public virtual void HandleMeshFilter(MeshFilter filter, MeshCombineGroupList list) => NotYet.Say();

    /// <summary>Meshes that lie close together go into the same merged one.</summary>
    public virtual void SortCombineGroup(CombineGroup group) => NotYet.Say();
    /// <summary>The mesh is written but not yet uploaded.</summary>
    public virtual void OutputDoneMeshDataSet(MeshHolder output, MeshCombineGroupList list) { }

    protected virtual void OnJobQueueCreated() { }

    protected override void OnCreate() => OnJobQueueCreated();
}
