namespace Varnel.Base;

public partial class LevelObjectsCreatorBase
{
    /// <summary>How many units of the ground a texture covers.</summary>
    private const float TextureSize = 64;

    /// <summary>Gives the node a mesh of the polygon, lying on the ground or standing upright.</summary>
    /// <param name="texture">Not shown yet, but the mesh has places for one.</param>
    public static void CreateMeshOutOf2DPoints(Vector2[] points, Node node, bool onGround, Texture? texture)
    {
        int[] triangles = new Triangulator(points).Triangulate();
        if (triangles.Length == 0) throw new ArgumentException("The points enclose nothing.", nameof(points));
        Vector3[] positions = [.. points.Select(point => onGround ? new Vector3(point.X, 0, point.Y) : new Vector3(point, 0))];
        Vector3 normal = Vector3.Normalize(
            GeometryUtils.TriangleNormal(positions[triangles[0]], positions[triangles[1]], positions[triangles[2]]));
        Mesh mesh = new() { Positions = positions, Normals = [.. positions.Select(_ => normal)] };
        mesh.SetIndices(triangles);
        if (texture != null) mesh.SetUv(channel: 0, [.. positions.Select(place => new Vector2(place.X, place.Z) / TextureSize)]);
        node.Add<MeshRenderer>();
        node.Add<MeshFilter>().Mesh = mesh;
    }

    /// <inheritdoc cref="BakeNavMeshFromPoints(IReadOnlyList{Vector3})"/>
    /// <param name="layer">0 leaves it as it is.</param>
    /// <param name="material">With one, points that enclose nothing give a surface without ground.</param>
    public static WalkSurface BakeNavMeshFromPoints(IReadOnlyList<Vector3> points, int layer, Material? material)
    {
        Node parent = CurrentRoot, ground = new("NavMeshSurface");
        ground.SetParent(parent);
        if (layer > 0) ground.Layer = layer;
        try
        {
            CreateMeshOutOf2DPoints([.. points.Select(point => new Vector2(point.X, point.Z))], ground, onGround: true, texture: null);
            ground.Get<MeshRenderer>()!.SharedMaterial = material;
        }
        catch (ArgumentException e) when (material != null) { GameLog.Write(typeof(LevelObjectsCreatorBase), e.Message); }
        ground.Add<MeshCollider>();
        WalkSurface surface = ground.Add<WalkSurface>();
        surface.Build();
        return surface;
    }
}
