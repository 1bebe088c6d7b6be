/*
 * Flattens shapes, groups included, into vertex lists that one mesher holds for a single Build.
 * The first Add multiplies placements down through the groups, once a copy and again for its
 * mirror image, and hands shapes that are no group to the second Add, which appends their shaded
 * vertices. Colours are finished last, because the foot's shade needs the height of everything
 * added.
 */
namespace Engine;

/// <summary>Joins shapes into one mesh with normals and colours in its vertices. Any thread may do so.</summary>
internal sealed class ShapeMesher
{
    /// <summary>
    /// Positions, normals, colors, feet and uvs run side by side, one entry a vertex; indices point
    /// into them.
    /// </summary>
    private readonly List<Vector3> positions = [];
    private readonly List<Vector3> normals = [];
    private readonly List<Color> colors = [];
    private readonly List<float> feet = [];
    private readonly List<Vector2> uvs = [];
    private readonly List<int> indices = [];
    /// <summary>
    /// Set once any shape has a picture. Uvs are filled for all vertices regardless, to keep the
    /// lists in step.
    /// </summary>
    private bool pictures;

    private ShapeMesher() { }

    public static PlannedMesh Build(IEnumerable<Shape> shapes)
    {
        ShapeMesher mesher = new();
        foreach (Shape shape in shapes) mesher.Add(shape, Matrix4x4.Identity);
        return new PlannedMesh([.. mesher.positions], [.. mesher.normals], mesher.FinalColors(),
            mesher.pictures ? [.. mesher.uvs] : [], [.. mesher.indices]);
    }

    private void Add(Shape shape, in Matrix4x4 around)
    {
        GroupShape? group = shape as GroupShape;
        Color[] paint = group is null ? Paint(shape.Skin, shape) : [];
        Matrix4x4 place = Matrix4x4.CreateScale(shape.Scale) * Matrix4x4.CreateFromQuaternion(MathX.FromEuler(shape.Turn))
            * Matrix4x4.CreateTranslation(shape.At);
        Matrix4x4 step = Matrix4x4.CreateFromQuaternion(MathX.FromEuler(shape.CopyTurn)) * Matrix4x4.CreateTranslation(shape.CopyStep);
        // The step works in the surrounding space: with At x = 1 and a step of 2, copies stand at
        // 1, 3 and 5, and a copy's turn swings it round the surrounding origin.
        for (int copy = 0; copy < shape.Copies; copy++, place *= step)
        {
            Put(place * around);
            if (shape.Mirror is not { } axis) continue;
            Vector3 reflection = Vector3.One;
            reflection[axis] = -1;
            // Reflecting after the placement mirrors across the surrounding origin: a shape at x =
            // 2 gets its image at x = -2.
            Put(place * Matrix4x4.CreateScale(reflection) * around);
        }

        void Put(in Matrix4x4 at)
        {
            if (group is null) Add(shape, paint, at);
            else
                foreach (Shape inner in group.Shapes) Add(inner, at);
        }
    }

    private void Add(Shape shape, Color[] paint, in Matrix4x4 place)
    {
        pictures |= shape.Uv is not null;
        ShadedSkin shaded = new(shape.Skin, place, shape.Smooth);
        int first = positions.Count;
        foreach ((int point, Vector3 normal) in shaded.Vertices)
        {
            positions.Add(shaded.Points[point]);
            normals.Add(normal);
            colors.Add(paint[point]);
            feet.Add(shape.Foot);
            uvs.Add(shape.Uv is { } uv ? UvOf(shape.Skin.Points[point], uv) : default);
        }
        foreach (int vertex in shaded.Triangles) indices.Add(first + vertex);
    }

    /// <summary>The colours of the skin's points, from the shape's bottom to its top.</summary>
    private static Color[] Paint(Skin skin, Shape shape)
    {
        Color[] paint = new Color[skin.Points.Count];
        Array.Fill(paint, shape.Color);
        if (shape.To is not { } to || paint.Length == 0) return paint;
        float low = skin.Points.Min(static point => point.Y), height = skin.Points.Max(static point => point.Y) - low;
        // A flat skin has height 0 and keeps the lower colour instead of dividing by zero.
        for (int i = 0; i < paint.Length; i++)
            paint[i] = Color.Lerp(shape.Color, to, height == 0 ? 0 : (skin.Points[i].Y - low) / height);
        return paint;
    }

    /// <summary>The foot's shade runs over the height of the whole mesh, so that shapes upon each other share it.</summary>
    private Color32[] FinalColors()
    {
        if (positions.Count == 0) return [];
        float low = positions.Min(static position => position.Y), height = positions.Max(static position => position.Y) - low;
        Color32[] final = new Color32[colors.Count];
        for (int i = 0; i < final.Length; i++)
        {
            // A foot of 0.4 gives 0.4 at the bottom, 0.7 half-way up and 1 at the top.
            float shade = height == 0 ? 1 : MathX.Lerp(feet[i], 1, (positions[i].Y - low) / height);
            final[i] = (colors[i] * shade).WithAlpha(colors[i].A);
        }
        return final;
    }

    /// <summary>
    /// Each point takes a corner of the picture by its signs before placement; nothing is blended
    /// between.
    /// </summary>
    private static Vector2 UvOf(Vector3 point, Vector4 uv) =>
        new(point.X < 0 ? uv.X : uv.Z, point.Y < 0 ? uv.Y : uv.W);
}
