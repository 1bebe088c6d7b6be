namespace Game;

/// <summary>Joins the meshes of blocks.</summary>
public sealed partial class MeshCombinerTamo : MeshCombiner
{
    /// <summary>Adds a mesh, placed in the block's space, that then needs no object of its own. False when there is nothing to add.</summary>
    public static bool AddMeshToCombineList(BlockPromise promise, MeshFilter? filter, MeshRenderer? renderer, Vector3 position,
        Quaternion rotation, Vector3 scale) =>
        NotYet.Answer(false);
}
