namespace Game;

// Still meshes need no objects of their own: they go straight into the few large ones that the block is drawn with.
public sealed partial class Block
{
    internal static bool MergesMeshes =>
        LaneObject.General.IsFlagEnabled(GeneralConfigFlags.ObjectBatchingEnabled | GeneralConfigFlags.ObjectBatchingCombine);

    internal MeshCombineGroupList GetCombineGroups()
    {
        if (meshCombineGroupList is null)
        {
            meshCombineGroupList = new MeshCombineGroupList(Node);
            meshCombineGroupList.SetFlag(CombineFlags.IncludeInactiveMeshes, true);
        }
        return meshCombineGroupList;
    }

    /// <summary>Adds a template's mesh, placed in the block's space. False when it has none that can be merged.</summary>
    internal bool AddMesh(Node template, Vector3 position, Quaternion rotation, Vector3 scale) =>
        MeshCombinerTamo.AddMeshToCombineList(MyBlockPromise!, template.Get<MeshFilter>(), template.Get<MeshRenderer>(),
            position, rotation, scale);

    /// <summary>Adds the mesh below a shadow, which lies with its template as that is placed.</summary>
    internal void AddShadow(Node? shadow, Node template, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        if (shadow == null || shadow.ChildCount == 0) return;
        Node mesh = shadow.Child(0);
        AddMesh(mesh, position + Vector3.Transform((mesh.Position - template.Position) * scale, rotation),
            rotation * (mesh.Rotation * Quaternion.Inverse(template.LocalRotation)), scale);
    }
}
