namespace Game;

// Which meshes are merged, and with which others.
public partial class MeshCombiner
{
    /// <summary>Adds a mesh that has no object of its own. False when there is nothing to add.</summary>
    public static bool AddMeshToCombineList(MeshCombineGroupList list, Node parent, Mesh? mesh, Material? material,
        Vector3 localPosition, Quaternion localRotation, Vector3 scale)
    {
        if (mesh == null || material == null) return false;
        Matrix4x4 place = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(parent.Rotation * localRotation);
        place.Translation = parent.Position + Vector3.Transform(localPosition, parent.Rotation);
        list.GetOrAddGroup(material, parent).ListObjectDatas.Add(new CombineSource
        {
            Position = localPosition, Mesh = mesh, LocalToWorldMatrix = place,
        });
        return true;
    }

    /// <summary>Decides to which group a mesh below the list's parent belongs, if to any.</summary>
    public virtual void HandleMeshFilter(MeshFilter filter, MeshCombineGroupList list)
    {
        if (MakeSource(filter) is { } source)
            list.GetOrAddGroup(source.MeshRenderer!.SharedMaterial!, list.Parent).ListObjectDatas.Add(source);
    }

    /// <summary>Makes a source of the filter's mesh; none where nothing is drawn.</summary>
    protected static CombineSource? MakeSource(MeshFilter filter)
    {
        MeshRenderer? renderer = filter.Node.Get<MeshRenderer>();
        if (renderer == null || !renderer.Enabled || filter.Mesh == null || renderer.SharedMaterial == null) return null;
        return new CombineSource { Mesh = filter.Mesh, MeshRenderer = renderer, Transform = filter.Node };
    }

    /// <summary>Meshes that lie close together go into the same merged one.</summary>
    public virtual void SortCombineGroup(CombineGroup group) =>
        group.ListObjectDatas.Sort(static (a, b) => a.Position.Z.CompareTo(b.Position.Z));

    /// <summary>Called when a merged mesh is written but not yet uploaded.</summary>
    public virtual void OutputDoneMeshDataSet(MeshHolder output, MeshCombineGroupList list) { }
}
