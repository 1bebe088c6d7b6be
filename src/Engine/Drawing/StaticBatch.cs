namespace Engine;

public static class StaticBatch
{
    /// <summary>
    /// Joins the meshes of nodes that never move on their own into one mesh a material below the root. The nodes' own
    /// renderers are switched off; nodes without one are passed over.
    /// </summary>
    public static void Combine(IReadOnlyList<Node> nodes, Node root)
    {
        Dictionary<Material, MeshJoiner> joiners = [];
        Matrix4x4 toRoot = root.ToLocal;
        foreach (Node node in nodes)
        {
            if (node == null) continue;
            MeshRenderer? renderer = node.Get<MeshRenderer>();
            Mesh? mesh = node.Get<MeshFilter>().Live()?.Mesh;
            if (renderer == null || !renderer.IsRunning || mesh == null || !mesh.IsReadable) continue;
            Material?[] materials = renderer.SharedMaterials;
            for (int i = 0; i < Math.Min(materials.Length, mesh.SubMeshCount); i++)
            {
                if (materials[i] == null) continue;
                if (!joiners.TryGetValue(materials[i]!, out MeshJoiner? joiner)) joiners[materials[i]!] = joiner = new MeshJoiner();
                joiner.Add(mesh, i, node.ToWorld * toRoot);
            }
            renderer.Enabled = false;
        }
        foreach ((Material material, MeshJoiner joiner) in joiners)
        {
            Node batch = new("StaticBatch", root) { Layer = root.Layer };
            batch.Add<MeshFilter>().Mesh = joiner.ToMesh();
            batch.Add<MeshRenderer>().SharedMaterial = material;
        }
    }
}
