/*
 * Builds a mesh on the processor: the shapes append corners and triangle indices to shared lists,
 * and ToMesh copies these lists into a mesh. Box and Disc go through Triangle, which turns each
 * triangle towards its normal; Sheet and Lathe write their indices themselves, so there the order
 * of the corners decides which side is seen. Nothing empties the lists, so later shapes join the
 * earlier ones.
 */
namespace WindowBench;

/// <summary>Collects simple solids with colours in their corners and makes one mesh of them.</summary>
internal sealed class Solids
{
    /// <summary>
    /// Entry i of positions, normals and colors describes the same corner; only Add appends to
    /// them, which keeps them equally long.
    /// </summary>
    private readonly List<Vector3> positions = [], normals = [];
    private readonly List<Color32> colors = [];
    private readonly List<int> indices = [];

    public int Triangles => indices.Count / 3;

    /// <summary>
    /// Without a bevel this gives 6 faces, 12 triangles. With one, 12 edges and 8 corners join
    /// them: 12 + 24 + 8 = 44 triangles.
    /// </summary>
    public void Box(Vector3 center, Vector3 size, Color color, float bevel = 0)
    {
        // A size of 2 with a bevel of 0.2 gives h = 1 and inner = 0.8: faces lie at h but reach
        // only to inner. The bevel must stay below half the shortest side, or inner turns
        // negative.
        Vector3 h = size / 2, inner = h - new Vector3(bevel);
        for (int axis = 0; axis < 3; axis++)
            for (int side = -1; side <= 1; side += 2)
            {
                // The other two axes in a cycle: 0 gives 1 and 2, 1 gives 2 and 0, 2 gives 0 and
                // 1. Bevelling only towards u therefore meets each pair of axes once.
                int u = (axis + 1) % 3, v = (axis + 2) % 3;
                Vector3 n = Unit(axis) * side, a = Unit(u) * inner[u], b = Unit(v) * inner[v], c = center + n * h[axis];
                Face(n, color, c - a - b, c - a + b, c + a + b, c + a - b);
                if (bevel <= 0) continue;
                // The edges towards the next axis; every edge belongs to one pair of axes.
                for (int other = -1; other <= 1; other += 2)
                {
                    Vector3 m = Unit(u) * other;
                    // The strip joins this face's border to that of the neighbour, which lies at h
                    // along u and ends at inner along this axis.
                    Face(Vector3.Normalize(n + m), color, c + a * other - b, c + a * other + b,
                        center + n * inner[axis] + m * h[u] + b, center + n * inner[axis] + m * h[u] - b);
                }
            }
        if (bevel <= 0) return;
        for (int corner = 0; corner < 8; corner++)
        {
            // Three bits give three signs: corner 5 becomes (1, -1, 1).
            Vector3 s = new((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            Vector3 at = center + s * inner;
            Vector3 x = at + Vector3.UnitX * s * bevel, y = at + Vector3.UnitY * s * bevel, z = at + Vector3.UnitZ * s * bevel;
            Triangle(Vector3.Normalize(s), color, x, y, z);
        }
    }

    /// <summary>An upright rectangle that looks back along z.</summary>
    public void Sheet(Vector3 center, Vector2 size, Color low, Color high)
    {
        Vector3 right = Vector3.UnitX * size.X / 2, up = Vector3.UnitY * size.Y / 2;
        int first = positions.Count;
        // Lower left, upper left, upper right, lower right: clockwise for a viewer who looks along
        // +z.
        Add(center - right - up, -Vector3.UnitZ, low);
        Add(center - right + up, -Vector3.UnitZ, high);
        Add(center + right + up, -Vector3.UnitZ, high);
        Add(center + right - up, -Vector3.UnitZ, low);
        indices.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }

    public void Disc(Vector3 center, float radius, Color color)
    {
        const int sides = 20;
        // The last triangle uses Rim(20), a full turn, which closes the circle.
        for (int i = 0; i < sides; i++) Triangle(-Vector3.UnitZ, color, center, Rim(i), Rim(i + 1));

        Vector3 Rim(int i)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / sides);
            return center + new Vector3(cos, sin, 0) * radius;
        }
    }

    /// <summary>A body of rings, each with a radius at a height.</summary>
    public void Lathe(Vector3 at, Color color, int sides, params ReadOnlySpan<Vector2> rings)
    {
        for (int ring = 1; ring < rings.Length; ring++)
        {
            // Rings hold the radius in X and the height in Y, and must run upwards for the walls
            // to face outwards. The normal is the slope turned by a quarter: from (1, 0) to (0, 1)
            // it points 0.71 outwards and 0.71 up. Two equal neighbours have no slope and would
            // give NaN.
            Vector2 low = rings[ring - 1], high = rings[ring], slope = Vector2.Normalize(high - low);
            for (int i = 0; i < sides; i++)
            {
                // Normals follow the spokes, so shading is smooth around the body, while each pair
                // of rings has corners of its own and keeps a hard edge.
                Vector3 a = Spoke(i), b = Spoke(i + 1), up = Vector3.UnitY * -slope.X;
                int first = positions.Count;
                Add(at + a * low.X + Vector3.UnitY * low.Y, a * slope.Y + up, color);
                Add(at + a * high.X + Vector3.UnitY * high.Y, a * slope.Y + up, color);
                Add(at + b * high.X + Vector3.UnitY * high.Y, b * slope.Y + up, color);
                Add(at + b * low.X + Vector3.UnitY * low.Y, b * slope.Y + up, color);
                indices.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
            }
        }

        Vector3 Spoke(int i)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / sides);
            return new Vector3(cos, 0, sin);
        }
    }

    /// <summary>The foot is a little darker than the rest, as if the ground threw its shade on it.</summary>
    public Mesh ToMesh()
    {
        Mesh mesh = new() { Positions = [.. positions], Normals = [.. normals], Colors = [.. colors] };
        // Min and Max throw when no shape has been added.
        float bottom = positions.Min(p => p.Y), height = positions.Max(p => p.Y) - bottom;
        if (height > 0.5f)
            for (int i = 0; i < mesh.Colors.Length; i++)
            {
                // Shade rises from 0.82 at the foot to 1 at half the height; a quarter of the way
                // up it is 0.91. Alpha is restored from the stored colour.
                float shade = 0.82f + 0.18f * Math.Min((positions[i].Y - bottom) / height * 2, 1);
                mesh.Colors[i] = ((Color)mesh.Colors[i] * shade).WithAlpha(colors[i].A / 255f);
            }
        mesh.SetIndices([.. indices]);
        return mesh;
    }

    private static Vector3 Unit(int axis) => axis == 0 ? Vector3.UnitX : axis == 1 ? Vector3.UnitY : Vector3.UnitZ;

    private void Face(Vector3 normal, Color color, Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        int first = positions.Count;
        Triangle(normal, color, a, b, c);
        Add(d, normal, color);
        // The second triangle must wind like the first. The last index shows whether Triangle
        // swapped its corners: first + 2 means it did not.
        indices.AddRange(indices[^1] == first + 2 ? [first, first + 2, first + 3] : [first, first + 3, first + 2]);
    }

    private void Triangle(Vector3 normal, Color color, Vector3 a, Vector3 b, Vector3 c)
    {
        int first = positions.Count;
        Add(a, normal, color);
        Add(b, normal, color);
        Add(c, normal, color);
        // Clockwise seen from outside, in a left-handed world.
        bool turned = Vector3.Dot(Vector3.Cross(b - a, c - a), normal) < 0;
        indices.AddRange(turned ? [first, first + 2, first + 1] : [first, first + 1, first + 2]);
    }

    private void Add(Vector3 position, Vector3 normal, Color color)
    {
        positions.Add(position);
        normals.Add(normal);
        colors.Add(color);
    }
}
