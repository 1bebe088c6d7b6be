namespace Desktop;

/// <summary>What a model takes: the box around the corners that it shows, and their triangles. Shadows don't count.</summary>
internal static class ModelSize
{
    public static (Bounds Box, int Triangles) Of(Node model)
    {
        List<MeshFilter> meshes = [];
        model.GetAllBelow(meshes);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        int triangles = 0;
        foreach (MeshFilter filter in meshes)
        {
            if (filter.Mesh == null || filter.Node.Name == "Shadow") continue;
            triangles += filter.Mesh.Indices(0).Length / 3;
            foreach (Vector3 point in filter.Mesh.Positions)
            {
                Vector3 seen = Vector3.Transform(point, filter.Node.ToWorld);
                (low, high) = (Vector3.Min(low, seen), Vector3.Max(high, seen));
            }
        }
        return (triangles == 0 ? new Bounds(model.Position, Vector3.One) : Bounds.Between(low, high), triangles);
    }
}
