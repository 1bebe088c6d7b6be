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

    public static Vector2 ConvertPixelsToUvCoordinates(float x, float y, float width, float height) => new(x / width, y / height);

    /// <summary>Makes ground of a polygon below the current creator.</summary>
    public static WalkSurface BakeNavMeshFromPoints(IReadOnlyList<Vector3> points) =>
        BakeNavMeshFromPoints(points, layer: 0, material: null);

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

    /// <summary>Somewhere on the surface where nothing of another layer lies above it.</summary>
    public static Vector3 GetRandomPositionFromNavmeshSurface(WalkSurface surface, int mask)
    {
        Bounds bounds = surface.SourceBounds;
        for (int tries = 0; tries < 50; tries++)
        {
            Vector3 above = new(Rng.Shared.Range(bounds.Min.X, bounds.Max.X), 30, Rng.Shared.Range(bounds.Min.Z, bounds.Max.Z));
            if (Physics.Ray(above, -Vector3.UnitY, 31, -1, out Hit hit) && (mask >> hit.Collider!.Node.Layer & 1) != 0) return hit.Point;
        }
        GameLog.Write(typeof(LevelObjectsCreatorBase),
            GameLogLevel.DLevel3, "Could not find random position! Returned default center point of navmeshsurface");
        return bounds.Center;
    }
}
