namespace Game;

/// <summary>
/// Draws a band along the outline of its parent: the corners of a <see cref="PolygonOutline"/> or those of a mesh.
/// </summary>
public sealed class PolygonEdgeHighlight : Component
{
    public float lineWidth = 0.25f;
    /// <summary>How far the band is moved to the left of the outline's way. With the defaults all of it lies on the right.</summary>
    public float lineOffset = -0.125f;
    /// <summary>Takes the mesh where the parent has both.</summary>
    public bool preferMesh;
    /// <summary>Off, nothing is shown until somebody calls <see cref="generate"/>.</summary>
    public bool generateAtStart = true;
    /// <summary>How many edges get a band; all of them below 0.</summary>
    public int maxLines = -1;

    private MeshRenderer ownRenderer = null!;
    private Mesh? band;

    public bool generated { get; private set; }

    protected override void OnCreate()
    {
        ownRenderer = Node.Get<MeshRenderer>()!;
        if (generateAtStart) generate();
        else setRendererActive(false);
    }

    protected override void OnDestroy() => band.Live()?.Remove();

    public void setRendererActive(bool on) => ownRenderer.Enabled = on;

    public void generate()
    {
        generated = true;
        Vector2[] outline = FindOutline();
        int count = outline.Length < 2 ? 0 : maxLines < 0 ? outline.Length : Math.Min(maxLines, outline.Length);
        Vector3[] positions = new Vector3[4 * count], normals = new Vector3[4 * count];
        Vector2[] uvs = new Vector2[4 * count];
        int[] indices = new int[6 * count];
        Array.Fill(normals, -Vector3.UnitZ);
        for (int k = 0; k < count; k++)
        {
            int j = 4 * k;
            PlaceCorners(outline, k, positions.AsSpan(j, 4));
            (uvs[j], uvs[j + 1], uvs[j + 2], uvs[j + 3]) = (Vector2.UnitX, Vector2.Zero, Vector2.One, Vector2.UnitY);
            ReadOnlySpan<int> corners = [j, j + 1, j + 3, j, j + 3, j + 2];
            corners.CopyTo(indices.AsSpan(6 * k));
        }
        band.Live()?.Remove();
        band = new Mesh { Name = "Generated mesh", Positions = positions, Normals = normals };
        band.SetUv(channel: 0, uvs);
        band.SetIndices(indices);
        Node.Get<MeshFilter>()!.Mesh = band;
        if (!generateAtStart) setRendererActive(true);
    }

    private Vector2[] FindOutline()
    {
        Node? parent = Node.Parent;
        if (parent == null) return [];
        PolygonOutline? shape = parent.Get<PolygonOutline>();
        Mesh? mesh = parent.Get<MeshFilter>().Live()?.Mesh;
        if (shape != null && (!preferMesh || mesh == null)) return shape.points;
        return mesh == null ? [] : [.. mesh.Positions.Select(static p => new Vector2(p.X, p.Y))];
    }

    /// <summary>Places the corners right and left of the edge's start, then of its end, cut where the neighbours' bands begin.</summary>
    private void PlaceCorners(Vector2[] outline, int edge, Span<Vector3> corners)
    {
        int n = outline.Length;
        Vector2 start = outline[edge], end = outline[(edge + 1) % n];
        double along = Direction(start, end);
        double startCut = Math.Tan((along - Direction(outline[(edge + n - 1) % n], start)) / 2);
        double endCut = Math.Tan((Direction(end, outline[(edge + 2) % n]) - along) / 2);
        Vector3 size = Node.WorldScale;
        double scale = (size.X + (double)size.Y) / 2;
        double right = (lineWidth / 2d - lineOffset) / scale, left = (lineWidth / 2d + lineOffset) / scale;

        // Seen along the edge.
        (double x1, double y1, double x2, double y2) = (start.X, start.Y, end.X, end.Y);
        Geometry2D.Rotate(ref x1, ref y1, -along);
        Geometry2D.Rotate(ref x2, ref y2, -along);
        corners[0] = Geometry2D.RotateToVector(x1 - startCut * right, y1 - right, along);
        corners[1] = Geometry2D.RotateToVector(x1 + startCut * left, y1 + left, along);
        corners[2] = Geometry2D.RotateToVector(x2 + endCut * right, y2 - right, along);
        corners[3] = Geometry2D.RotateToVector(x2 - endCut * left, y2 + left, along);
    }

    private static double Direction(Vector2 from, Vector2 to) => Math.Atan2((double)to.Y - from.Y, (double)to.X - from.X);
}
