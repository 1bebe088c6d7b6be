// Nothing in the game calls these yet.
namespace Game;

public partial class MeshCombiner
{
    /// <summary>Adds all meshes below the root as they stand; their objects stay untouched.</summary>
    public static void AddMeshesToCombineList(MeshCombineGroupList list, Node root)
    {
        List<MeshFilter> filters = [];
        root.GetAllBelow(filters);
        foreach (MeshFilter filter in filters)
        {
            Material? material = filter.Node.Get<MeshRenderer>().Live()?.SharedMaterial;
            if (material == null || filter.Mesh == null) continue;
            list.GetOrAddGroup(material, list.Parent).ListObjectDatas.Add(new CombineSource
            {
                Position = filter.Node.Position, Mesh = filter.Mesh, LocalToWorldMatrix = filter.Node.ToWorld,
            });
        }
    }
}
