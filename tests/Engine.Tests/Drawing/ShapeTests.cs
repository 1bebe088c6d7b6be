/*
 * Checks the path from shape text to mesh: ShapeReader turns the text into shapes and reports
 * faults, and ShapeMesher builds a mesh from them. Build wraps both steps and fails the test on
 * any fault, while the test for mistakes calls Read directly to collect the reports. The solids
 * are judged by geometry alone, by edges, normals and volume, so a new kind of shape can be
 * checked by adding a row.
 */
namespace Engine.Tests.Drawing;

public sealed class ShapeTests
{
    private const float Pi = MathF.PI;

    /// <summary>No host has told the engine which thread is this one's, and the last test may have run on another.</summary>
    public ShapeTests() => MainThread.Adopt();

    /// <summary>Shape, triangles (0 for any number), volume; round ones have a little less than their formula says.</summary>
    public static TheoryData<string, int, float> Solids => new()
    {
        { "'box': [2, 3, 4]", 12, 24 },
        { "'box': [2, 3, 4], 'turn': [20, 30, 40], 'scale': [-1, 2, 1], 'at': [5, 5, 5]", 12, 48 },
        { "'box': [2, 3, 4], 'bevel': 0.1", 44, 23.82f },
        { "'box': [2, 3, 2], 'taper': 0", 6, 4 },
        { "'box': [2, 2, 2], 'taper': 0.5, 'bevel': 0.01", 44, 8 * 7 / 12f },
        { "'box': [1, 1, 1], 'copies': { 'count': 3, 'step': [2, 0, 0], 'turn': [0, 30, 0] }", 36, 3 },
        { "'box': [1, 1, 1], 'at': [2, 0, 0], 'mirror': 'x'", 24, 2 },
        { "'group': [{ 'group': [{ 'box': [1, 2, 1], 'at': [1, 0, 0] }], 'mirror': 'x' }], 'at': [5, 0, 0], 'turn': [0, 0, 90], "
            + "'scale': [2, 1, 1], 'copies': { 'count': 3, 'step': [0, 5, 0] }, 'mirror': 'x'", 144, 48 },
        { "'cylinder': [1, 2], 'sides': 64", 252, 2 * Pi },
        { "'cylinder': [1, 3], 'sides': 64, 'top': 0", 126, Pi },
        { "'cylinder': [1, 2], 'sides': 64, 'bevel': 0.001", 508, 2 * Pi },
        { "'cylinder': [0, 3], 'sides': 64, 'top': 1, 'bevel': 0.001", 0, Pi },
        { "'ball': 1, 'sides': 64", 0, 4 / 3f * Pi },
        { "'ball': [1, 2, 3], 'sides': 64, 'cut': 0.5", 0, 4 * Pi },
        { "'ball': 1, 'sides': 64, 'cut': 0.25", 0, Pi * 5 / 24 },
        { "'lathe': [[1, 0], [1, 1], [0.5, 1], [0.5, 2]], 'sides': 64", 0, 1.25f * Pi },
        { "'lathe': [[0.5, 2], [0.5, 1], [1, 1], [1, 0]], 'sides': 64, 'arc': 90", 0, 1.25f / 4 * Pi },
        { "'lathe': [[0, 0], [1, 1], [0, 2]], 'sides': 64, 'arc': 270", 0, 0.5f * Pi },
        { "'plate': [[0, 0], [2, 0], [2, 2], [1, 1], [0, 2]], 'depth': 2", 16, 6 },
        { "'plate': [[0, 2], [1, 1], [2, 2], [2, 0], [0, 0]], 'depth': 2, 'bevel': 0.001", 36, 6 },
        { "'tube': [[0, 0, 0], [0, 2, 0]], 'radius': 1, 'sides': 64", 252, 2 * Pi },
        { "'tube': [[0, 0, 0], [0, 3, 0], [3, 3, 0]], 'radius': 0.1, 'sides': 64", 0, 0.06f * Pi },
        { "'tube': [[0, 0, 0], [0, 3, 0], [3, 3, 0], [3, 0, 0], [0, 0, 0]], 'radius': 0.1, 'sides': 64", 512, 0.12f * Pi },
        { "'tube': [[0, 0, 0], [0, 3, 0], [3, 3, 2], [3, 0, 0], [0, 0, 0]], 'radius': 0.1, 'sides': 12, 'round': true", 0, 0.314f },
    };

    [Theory]
    [MemberData(nameof(Solids))]
    public void Solids_are_closed_look_outwards_and_have_their_volume(string shape, int triangles, float volume)
    {
        Mesh mesh = Build("{ " + shape + " }");
        int[] indices = mesh.Indices();
        if (triangles > 0) Assert.Equal(triangles, indices.Length / 3);

        // Edges are kept as pairs of positions, not of indices, because sharp edges have separate
        // vertices at one place. Positions that should coincide must therefore be exactly equal.
        HashSet<(Vector3, Vector3)> edges = [];
        float sum = 0;
        for (int i = 0; i < indices.Length; i += 3)
        {
            Vector3 a = mesh.Positions[indices[i]], b = mesh.Positions[indices[i + 1]], c = mesh.Positions[indices[i + 2]];
            Vector3 front = Vector3.Cross(b - a, c - a);
            // Signed volume of the tetrahedron between the origin and the face. Over a closed mesh
            // the parts outside cancel, and the sum is positive when the faces look outwards. A
            // box of 2 by 3 by 4 gives 24, and reversed faces would give -24.
            sum += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            // Neighbouring faces with the same winding run along their common edge in opposite
            // directions, so a repeated direction means a flipped or doubled face.
            foreach ((Vector3, Vector3) edge in new[] { (a, b), (b, c), (c, a) })
                Assert.True(edges.Add(edge), "two faces run along an edge the same way");
            // For unit normals 0.5 allows a lean of up to 60 degrees, which leaves room for
            // normals smoothed across neighbouring faces.
            foreach (int corner in indices.AsSpan(i, 3))
                Assert.True(Vector3.Dot(mesh.Normals[corner], Vector3.Normalize(front)) > 0.5f, "a normal leans away from its face");
        }
        // An edge without its reverse belongs to one face alone, which means a hole.
        Assert.All(edges, edge => Assert.Contains((edge.Item2, edge.Item1), edges));
        // One per cent leaves room for flat sides: a cylinder of 64 sides has about 0.16 per cent
        // less than a round one.
        Assert.Equal(volume, sum, volume * 0.01f);
    }

    /// <summary>
    /// Twelve sides meet at 30 degrees and are smoothed: 2 * 12 for the side and 2 * 12 for the
    /// caps make 48. Eight sides meet at 45 degrees and stay sharp: 8 * 4 and 2 * 8 make 48 too. A
    /// limit of 50 smooths them to 16 + 16 = 32. The box goes from 6 * 4 = 24 to its 8 corners once
    /// the limit exceeds 90.
    /// </summary>
    [Theory]
    [InlineData("'cylinder': [1, 2], 'sides': 12", 48)]
    [InlineData("'cylinder': [1, 2], 'sides': 8", 48)]
    [InlineData("'cylinder': [1, 2], 'sides': 8, 'smooth': 50", 32)]
    [InlineData("'cylinder': [1, 2], 'sides': 12, 'top': 0", 36)]
    [InlineData("'ball': 1, 'sides': 12", 62)]
    [InlineData("'box': [1, 1, 1]", 24)]
    [InlineData("'box': [1, 1, 1], 'smooth': 91", 8)]
    public void Soft_edges_share_vertices_and_sharp_ones_do_not(string shape, int vertices) =>
        Assert.Equal(vertices, Build("{ " + shape + " }").Positions.Length);

    [Fact]
    public void Colours_run_to_the_top_of_the_shape_and_darken_towards_the_foot_of_the_whole_mesh()
    {
        Mesh mesh = Build("""
            { 'box': [1, 1, 1], 'at': [0, 0.5, 0], 'foot': 0.5, 'color': '#FFFFFF80' },
            { 'box': [1, 1, 1], 'at': [0, 1.5, 0], 'color': '#000000', 'to': '#FFFFFF' }
            """);
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            Color32 color = mesh.Colors[i];
            Assert.Equal(i < 24 ? 128 : 255, color.A);
            // The darkening spans the whole mesh from y 0 to 2: factor 0.5 at the foot gives 128,
            // and 0.75 at y 1 gives 191. The second box runs from black to white over its own
            // height, so its lower corners are 0. Each box has 24 vertices, hence the test on i,
            // and the alpha of 0x80 is not darkened.
            int expected = mesh.Positions[i].Y switch { 0 => 128, 1 => i < 24 ? 191 : 0, _ => 255 };
            Assert.Equal(expected, color.R);
        }
    }

    [Fact]
    public void A_sheet_faces_the_front_with_its_picture_upright()
    {
        Mesh mesh = Build("{ 'sheet': [2, 1], 'uv': [0.5, 0, 1, 0.25] }, { 'box': [1, 1, 1] }");
        Assert.Equal(-Vector3.UnitZ, mesh.Normals[0]);
        // A sheet of 2 by 1 is centred, so its upper right corner is (1, 0.5, 0), and it takes the
        // far end of the 'uv' rectangle, (1, 0.25).
        int upperRight = Array.FindIndex(mesh.Positions, position => position == new Vector3(1, 0.5f, 0));
        Assert.Equal(new Vector2(1, 0.25f), mesh.Uv()[upperRight]);
        // The box gives no 'uv', yet its vertices need entries too, or the two arrays would no
        // longer match.
        Assert.Equal(mesh.Positions.Length, mesh.Uv().Length);
    }

    /// <summary>
    /// The outline is given in both directions, and each must give one triangle that looks towards
    /// negative z.
    /// </summary>
    [Theory]
    [InlineData("[[0, 0], [0, 2], [2, 0]]")]
    [InlineData("[[2, 0], [0, 2], [0, 0]]")]
    public void A_plate_without_depth_is_its_front_alone(string outline)
    {
        Mesh mesh = Build("{ 'plate': " + outline + ", 'depth': 0 }");
        Assert.Equal(3, mesh.Indices().Length);
        Assert.All(mesh.Normals, static normal => Assert.Equal(-Vector3.UnitZ, normal));
    }

    /// <summary>
    /// The last number tells how many shapes survive from the faulty entry. A misspelt key, a flat
    /// box or a colour on a group is reported and the shape kept, while the other mistakes drop it.
    /// The ball added behind has to be read in each case, hence read + 1.
    /// </summary>
    [Theory]
    [InlineData("{ 'box': [1, 1, 1], 'bevle': 1 }", "bevle", 1)]
    [InlineData("{ 'box': [1, 1] }", "3 numbers", 0)]
    [InlineData("{ 'color': '#FFFFFF' }", "box, cylinder", 0)]
    [InlineData("{ 'box': [1, 0, 1] }", "no volume", 1)]
    [InlineData("{ 'box': [1, 1, 1], 'mirror': 'w' }", "\"x\"", 0)]
    [InlineData("{ 'group': [{ 'box': [1, 1, 1] }], 'color': '#FFFFFF' }", "color", 1)]
    [InlineData("{ 'cylinder': [1, -2], 'bevel': 0.1 }", "no shape", 0)]
    [InlineData("{ 'lathe': [], 'arc': 90 }", "no shape", 0)]
    [InlineData("{ 'box': [1, 1, 1e39] }", "too large", 0)]
    [InlineData("{ 'box': [1, 1, 1], 'copies': { 'count': 1000000000 } }", "1 to 1000", 0)]
    public void Mistakes_are_named_and_the_rest_is_read(string shape, string said, int read)
    {
        List<string> reports = [];
        List<Shape> shapes = Read(shape + ", { 'ball': 1 }", fault => reports.Add(fault.Reason));
        // Each mistake has to give exactly one report.
        Assert.Contains(said, Assert.Single(reports));
        Assert.Equal(read + 1, shapes.Count);
    }

    private static Mesh Build(string shapes) => ShapeMesher.Build(Read(shapes, fault => Assert.Fail(fault.Message))).ToMesh("test");

    /// <summary>
    /// The rows use single quotes for legibility, which become the double quotes that the parser
    /// needs. The added brackets make a list, so a caller can pass several shapes separated by
    /// commas. Colours are parsed as plain values, without a table of names.
    /// </summary>
    private static List<Shape> Read(string shapes, Action<DocException> report) =>
        new ShapeReader(static value => Color.Parse(value.AsText()), report).Read(Doc.Parse("test", "[" + shapes.Replace('\'', '"') + "]"));
}
