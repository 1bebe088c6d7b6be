/*
 * Checks how cells of a grid become water tiles, borders and shore pieces, and how a polygon is
 * cut into triangles. Areas are drawn as text, with # for a cell, / between rows and the greatest
 * z on top; Pond turns them into cells and finds the nodes that were made by their names. The
 * tests for shores, borders and outlines repeat at uneven origins, so that an answer which depends
 * on exact coordinates shows up.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class AreaTests : IDisposable
{
    private static readonly GlobalType[] AllTiles =
        [GlobalType.Water_Empty, GlobalType.Water_Straight, GlobalType.Water_InnerCorner, GlobalType.Water_OuterCorner];

    private readonly TestHost host = new(null, typeof(ResLoad).Assembly);

    public void Dispose() => host.Dispose();

    // A sign for each quarter of a cell: edges point outwards, inner corners stand beside the picture with their turns.
    [Theory]
    [InlineData("#", "┌┐/└┘", "")]
    [InlineData("#./.#", "┌┐../└┘../..┌┐/..└┘", "")]
    [InlineData("##./###/###", "┌^^┐../<++.../<++..┐/<++++>/<++++>/└vvvv┘", "1.5 1.5 180")]
    [InlineData("###/#.#/###", "┌^^^^┐/<....>/<....>/<....>/<....>/└vvvv┘", "0.5 0.5 180, 0.5 1.5 270, 1.5 0.5 90, 1.5 1.5 0")]
    public void Water_gets_shores_that_fit_together(string map, string tiles, string innerCorners)
    {
        foreach (Vector3 origin in new Vector3[] { default, new(100.3f, 0, -0.7f) })
        {
            Vector3[] cells = Pond.Cells(map, origin);
            LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(Pond.Layout(cells, AllTiles));
            // A lookup gives an empty sequence for a name that was not made, so maps without inner
            // corners need no special case.
            ILookup<string, Node> made = Pond.Made();
            Assert.Equal(cells, made["Water"].Select(node => node.Position));
            // Sorted as text, so the order in which the corners are made does not matter.
            Assert.Equal(innerCorners, string.Join(", ", made["Water_InnerCorner"]
                .Select(node => FormattableString.Invariant($"{Grid(node).X} {Grid(node).Z} {Turn(node)}")).Order(StringComparer.Ordinal)));
            char[][] picture = [.. tiles.Split('/').Select(row => new string('.', row.Length).ToCharArray())];
            foreach (Node node in AllTiles.Where(type => type != GlobalType.Water_InnerCorner).SelectMany(type => made[type.ToString()]))
            {
                // Each cell covers two columns and two rows: an x of 0.25 gives 0.25 * 2 + 0.5 =
                // 1, the second column. Rows are counted from the end because z grows upwards in
                // the picture. The field must still be a dot, so two tiles on one quarter fail the
                // test.
                ref char sign = ref picture[picture.Length - 1 - (int)(Grid(node).Z * 2 + 0.5f)][(int)(Grid(node).X * 2 + 0.5f)];
                Assert.Equal('.', sign);
                sign = Sign(node);
            }
            Assert.Equal(tiles, string.Join('/', picture.Select(row => new string(row))));

            // Taking off the origin and rounding to quarters removes the float error that the
            // uneven origin brings in.
            Vector3 Grid(Node node) => Vector3.Round((node.Position - origin) * 4) / 4;
        }
    }

    private static int Turn(Node node) => (int)MathF.Round(node.Euler.Y) % 360;

    /// <summary>
    /// The quarter turns pick the sign: a straight tile turned by 180 has index 2 and shows &gt;.
    /// Outer corners take the last case; inner corners are never passed in.
    /// </summary>
    private static char Sign(Node tile) => tile.Name switch
    {
        "Water_Empty" => '+',
        "Water_Straight" => "<^>v"[Turn(tile) / 90],
        _ => "└┌┐┘"[Turn(tile) / 90],
    };

    [Fact]
    public void Tiles_end_where_the_theme_has_none()
    {
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(
            Pond.Layout(Pond.Cells("###/###/###"), GlobalType.Water_OuterCorner, GlobalType.Water_Straight));
        // The theme lacks the inner corner and the empty tile, so the shore breaks off after a few
        // pieces, while all nine water cells are still made.
        Assert.Equal((1, 2, 9), (Pond.Made()["Water_OuterCorner"].Count(), Pond.Made()["Water_Straight"].Count(), Pond.Made()["Water"].Count()));
    }

    [Fact]
    public void A_cell_whose_water_fails_does_not_hold_up_the_others()
    {
        LevelLayoutAssetBase layout = Pond.Layout(Pond.Cells("###"), AllTiles);
        layout.BasicWaterPrefabB!.Add<Brittle>();
        // Set only after Add, which constructs one Brittle itself. From 1, the first cell's copy
        // passes, the second finds 0 and throws, and the third finds -1 and passes, so the cells
        // at 0 and 2 remain.
        Brittle.Good = 1;
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(layout);
        Assert.Single(host.TakeErrors());
        Assert.Equal([0, 2], Pond.Made()["Water"].Select(node => node.Position.X));
    }

    /// <summary>
    /// The length counts border points, one per unit edge; inside counts grid points with cells on
    /// all four sides. A full square of 3 by 3 has 4 such points, and the missing corner cell in
    /// the third map takes one away.
    /// </summary>
    [Theory]
    [InlineData("#", 4, 0)]
    [InlineData("##/##", 8, 1)]
    [InlineData("##./###/###", 12, 3)]
    [InlineData("#.#/###", 12, 0)]
    [InlineData("####", 10, 0)]
    public void The_border_of_an_area_runs_once_around_it(string map, int length, int inside)
    {
        // With the second one, corners lie on the axes.
        foreach (Vector3 origin in new Vector3[] { default, new(-0.5f, 0, -0.5f), new(700.3f, 0, -900.7f) })
        {
            Vector3[] cells = Pond.Cells(map, origin);
            List<Vector3> border = [], interior = [];
            LevelObjectsCreatorBase.SaveAllCornerPointsToListCounterClockwise(
                LevelLayoutAssetBase.Vector3PointsFromCenterPoint, cells, border, interior);
            Assert.Equal((length, inside), (border.Count, interior.Count));
            Assert.True(Vector3.Distance(border[0], cells[0] + new Vector3(-0.5f, 0, 0.5f)) < 0.01f);
            for (int i = 0; i < length; i++)
            {
                // Each step is one unit long, and a cell must lie to its right. For a step of (1,
                // 0, 0), toRight is (0, 0, -1), so beside is half a unit on and half a unit down,
                // the middle of a cell. Seen with x to the right and z upwards, the border thus
                // runs clockwise. The remainder closes the loop.
                Vector3 step = border[(i + 1) % length] - border[i], toRight = new(step.Z, 0, -step.X);
                Assert.Equal(1, step.Length(), 0.001f);
                Vector3 beside = border[i] + (step + toRight) / 2;
                Assert.Contains(cells, cell => Vector3.Distance(cell, beside) < 0.01f);
            }
            // The field of 6 by 4 starts one cell to the left and below the map, so places outside
            // the area are tried as well as gaps within it.
            foreach (Vector3 place in Pond.Cells("######/######/######/######", origin - new Vector3(1, 0, 1)))
                Assert.Equal(cells.Any(cell => Vector3.Distance(cell, place) < 0.01f), LevelObjectsCreatorBase.PointInsideArea(place, border));

            // Sorting by x breaks up the order along the border; the method must restore it
            // exactly, including the starting point.
            List<Vector3> again = [.. border.Order(Comparer<Vector3>.Create((a, b) => a.X.CompareTo(b.X)))];
            if (map.Contains(".#")) continue;    // Only with its cells can a gap be told from an edge.
            LevelObjectsCreatorBase.SortVerticiesCounterClockWiseOneRotation(again, []);
            Assert.Equal(border, again);
        }
    }

    /// <summary>
    /// The first outline has its inside on the left and gets outer corners; the second runs the
    /// other way round and gets inner ones. Only the inner corners end up in the list.
    /// </summary>
    [Theory]
    [InlineData("0 0, 2 0, 2 2, 0 2", "Water_OuterCorner", 0, 0)]
    [InlineData("0 2, 1 2, 2 2, 2 1, 2 0, 1 0, 0 0, 0 1", "Water_InnerCorner", 90, 4)]
    public void Pieces_follow_an_outline_and_turn_with_it(string outline, string corner, int turn, int listed)
    {
        foreach (Vector3 origin in new Vector3[] { default, new(0.3f, 0, 0.7f), new(100.1f, 0, -33.4f) })
        {
            // CreateAreaMassFromGridPoints is given no layout, so the creator has to be set up
            // with one first.
            LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(Pond.Layout(Pond.Cells("#"), AllTiles));
            Vector3[] points = [.. outline.Split(", ").Select(point => origin + new Vector3(point[0] - '0', 0, point[2] - '0'))];
            Node parent = new("Shore");
            List<Node> made = [];
            LevelObjectsCreatorBase.CreateAreaMassFromGridPoints(points, parent, made);

            Node[] pieces = [.. Enumerable.Range(0, parent.ChildCount).Select(parent.Child)];
            Node[] corners = [.. pieces.Where(piece => piece.Name == corner)];
            // Keeps the four corners of the square: an x of 0 or 2 gives | |x - 1| - 1 | = 0,
            // while the middle of a side, at 1, gives 1 and drops out.
            Vector3[] ends = [.. points.Where(point => MathF.Abs(MathF.Abs((point - origin).X - 1) - 1) < 0.01f
                && MathF.Abs(MathF.Abs((point - origin).Z - 1) - 1) < 0.01f)];
            Assert.Equal((4, 8, listed), (corners.Length, pieces.Length - corners.Length, made.Count));
            Assert.All(ends, end => Assert.Single(corners, piece => Vector3.Distance(piece.Position, end) < 0.01f));
            Vector3 along = Vector3.Normalize(points[1] - points[0]);
            Assert.True(MathX.Angle(corners[0].Rotation, MathX.LookRotation(along, Vector3.UnitY) * MathX.FromEuler(0, turn, 0)) < 0.1f);
        }
    }

    /// <summary>
    /// Three indices make a triangle. The first two rows give the same points in the same clockwise
    /// order although the outline is reversed, so the facing does not depend on the input. Points
    /// on one line, or fewer than three, give nothing.
    /// </summary>
    [Theory]
    [InlineData("0 0, 1 0, 0 1", "1 0 2")]
    [InlineData("0 1, 1 0, 0 0", "1 2 0")]
    [InlineData("0 0, 1 0, 1 1, 0 1", "3 2 1 1 0 3")]
    [InlineData("0 0, 1 0, 2 0", "")]
    [InlineData("0 0, 1 0", "")]
    public void Polygons_are_cut_into_triangles(string points, string corners) => Assert.Equal(corners, string.Join(' ',
        new Triangulator([.. points.Split(", ").Select(point => new Vector2(point[0] - '0', point[2] - '0'))]).Triangulate()));

    /// <summary>One of them cannot be made.</summary>
    public sealed class Brittle : Component
    {
        /// <summary>
        /// Counts the constructions that may still succeed; the high default keeps the component
        /// harmless until a test lowers it.
        /// </summary>
        public static int Good { get; set; } = int.MaxValue;

        public Brittle()
        {
            if (Good-- == 0) throw new InvalidOperationException("brittle");
        }
    }
}
