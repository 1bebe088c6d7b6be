namespace Engine;

/// <summary>The ground that the meshes on its node and below make.</summary>
public sealed class WalkSurface : Component
{
    /// <summary>The box around all of it in the world, as it was when the surface was built.</summary>
    [NotStored] public Bounds SourceBounds { get; private set; }

    public void Build()
    {
        List<MeshFilter> filters = ListPool<MeshFilter>.Rent();
        Node.GetAllBelow(filters);
        Bounds? all = null;
        foreach (MeshFilter filter in filters)
        {
            if (filter.Mesh == null) continue;
            Matrix4x4 toWorld = filter.Node.ToWorld;
            foreach (Vector3 corner in filter.Mesh.Positions)
            {
                Bounds point = new(Vector3.Transform(corner, toWorld), Vector3.Zero);
                all = all?.With(point) ?? point;
            }
        }
        ListPool<MeshFilter>.Return(filters);
        SourceBounds = all ?? new Bounds(Node.Position, Vector3.Zero);
    }
}
