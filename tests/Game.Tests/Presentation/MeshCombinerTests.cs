/*
 * Merges small triangles with MeshCombiner and compares the result with what the separate parts
 * would have drawn. Drawn puts each triangle into words in world space, so two meshes can be
 * compared whatever the order of their triangles. Combine starts a request and runs the host until
 * the list is done. Two subclasses step in: Watched records the output, and Faulty throws in the
 * middle of the work.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class MeshCombinerTests : IDisposable
{
    private static readonly Color32 Red = new(255, 0, 0), White = new(255, 255, 255);

    private readonly TestHost host = new(TestHost.Content, typeof(GameInfo).Assembly);
    /// <summary>
    /// Two materials with the same content but separate identity, which must end in separate
    /// groups.
    /// </summary>
    private readonly Material paint = (Material)Assets.BuiltIn.Load("builtin/Interface.mat")!, tin;
    /// <summary>
    /// Moved and turned, so that a mix-up of local and world space shows in the positions.
    /// </summary>
    private readonly Node root = new("Root") { LocalPosition = new Vector3(0, 3, 100), LocalEuler = new Vector3(0, 90, 0) };

    public MeshCombinerTests() => tin = paint.Copy();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_merged_mesh_shows_the_same_triangles_in_the_same_colours_and_places()
    {
        // The negative scale of the second one mirrors it, which turns the winding of its triangle
        // around.
        Node turned = Place(Triangle(Red), paint, new Vector3(2, 0, 5)), mirrored = Place(Triangle(), paint, new Vector3(-2, 0, 9));
        (turned.LocalEuler, mirrored.LocalScale) = (new Vector3(20, 0, 40), new Vector3(-2, 1, 1));
        Place(Triangle(Red), tin, default);
        // A disabled renderer is left out, even though inactive nodes are included below.
        Place(Triangle(Red), paint, new Vector3(0, 0, 1)).Get<MeshRenderer>()!.Enabled = false;
        Node inactive = Place(Triangle(), paint, new Vector3(4, 0, 0));
        inactive.Active = false;
        List<string> expected = [.. Drawn(turned), .. Drawn(mirrored), .. Drawn(inactive)];
        MeshCombineGroupList list = new(root);
        // Without this flag the inactive node would be missing from the result.
        list.SetFlag(CombineFlags.IncludeInactiveMeshes, true);
        // A mesh without an object of its own stands where one would.
        Assert.True(MeshCombiner.AddMeshToCombineList(list, root, Triangle(Red), paint, new Vector3(0, 1, 7), MathX.FromEuler(new Vector3(0, 30, 0)), new Vector3(1, 2, 1)));
        // A mesh without a material is refused.
        Assert.False(MeshCombiner.AddMeshToCombineList(list, root, Triangle(Red), null, default, Quaternion.Identity, Vector3.One));
        // This node shows where the mesh added by hand has to appear. It is removed before the
        // merge, or its triangle would be merged a second time.
        Node posed = Place(Triangle(Red), paint, new Vector3(0, 1, 7));
        (posed.LocalEuler, posed.LocalScale) = (new Vector3(0, 30, 0), new Vector3(1, 2, 1));
        expected.AddRange(Drawn(posed));
        posed.RemoveNow();

        (string[] triangles, Vector2 place) = Combine<Watched>(list).Merged[0];

        // Four triangles in paint make 12 vertices: the turned, the mirrored, the inactive and the
        // one added by hand. The disabled one is not among them.
        Assert.Equal([(paint, 12), (tin, 3)], list.listGroups.Select(group => (group.Material, group.ListOutput.Single().VertexCount)));
        Assert.Equal(expected.Order(StringComparer.Ordinal), triangles.Order(StringComparer.Ordinal));
        Assert.False(turned.Get<MeshRenderer>()!.Enabled);
        Assert.Same(paint, list.listGroups[0].ListOutput[0].ParentTransform!.Get<MeshRenderer>()!.SharedMaterial);
        // The triangles carry no texture coordinates, so the merged mesh gets -1 for both.
        Assert.Equal(new Vector2(-1), place);
    }

    /// <summary>
    /// Three meshes of 5000 vertices fit together and a fourth does not. A mesh of 25,000 takes no
    /// second one but still goes through alone. The long row is sorted first and becomes 0 to 200,
    /// 300 to 400, and 610: a span of 200 is allowed, one of 300 is not.
    /// </summary>
    [Theory]
    [InlineData("0 1 2 3", 5000, "3 1")]
    [InlineData("0 1", 25_000, "1 1")]
    [InlineData("610 0 300 100 200 400", 3, "3 2 1")]
    public void Large_and_long_meshes_are_divided(string places, int vertices, string sources)
    {
        MeshCombineGroupList list = new(root);
        // All vertices lie at the origin, so only the Z given below spreads the parts out.
        Mesh mesh = new() { Positions = new Vector3[vertices] };
        mesh.SetIndices([0, 1, 2]);
        foreach (string z in places.Split(' '))
            MeshCombiner.AddMeshToCombineList(list, new Node(), mesh, paint, new Vector3(0, 0, float.Parse(z, CultureInfo.InvariantCulture)), Quaternion.Identity, Vector3.One);
        Combine<MeshCombiner>(list);
        Assert.Equal(sources, string.Join(' ', list.listGroups.Single().ListOutput.Select(output => output.ListMeshIndexesToCombine.Count)));
    }

    /// <summary>
    /// The triangles have no texture coordinates, so the merge asks for a default and meets the
    /// exception. The list must still become done, or Combine would never return. One error is
    /// reported for the two materials, the renderers stay on, and no output is left below the root.
    /// </summary>
    [Fact]
    public void A_fault_ends_the_request_and_leaves_the_parts_standing()
    {
        Node first = Place(Triangle(), paint, default), other = Place(Triangle(), tin, default);
        MeshCombineGroupList list = new(root);
        Combine<Faulty>(list);
        Assert.IsType<InvalidDataException>(Assert.Single(host.TakeErrors()));
        Assert.True(first.Get<MeshRenderer>()!.Enabled && other.Get<MeshRenderer>()!.Enabled);
        Assert.Equal(2, root.ChildCount);
    }

    /// <summary>
    /// An empty root must finish too and must not gain an empty output node.
    /// </summary>
    [Fact]
    public void Nothing_to_merge_is_done_as_well()
    {
        Combine<MeshCombiner>(new MeshCombineGroupList(root));
        Assert.Equal(0, root.ChildCount);
    }

    private T Combine<T>(MeshCombineGroupList list) where T : MeshCombiner, new()
    {
        T combiner = new Node("Combiner").Add<T>();
        combiner.CombineMeshes(list);
        host.Until(() => list.IsDone);
        return combiner;
    }

    private Node Place(Mesh mesh, Material material, Vector3 position)
    {
        Node node = new("Part", root) { LocalPosition = position };
        node.Add<MeshFilter>().Mesh = mesh;
        node.Add<MeshRenderer>().SharedMaterial = material;
        return node;
    }

    /// <summary>
    /// Without a colour the mesh has no colour array at all; Drawn then reads its corners as white.
    /// </summary>
    private static Mesh Triangle(Color32? color = null)
    {
        Mesh mesh = new() { Positions = [default, new Vector3(0, 1, 0), new Vector3(3, 0, 0)], Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 3)] };
        if (color is { } all) mesh.Colors = [all, all, all];
        mesh.SetIndices([0, 1, 2]);
        return mesh;
    }

    private static IEnumerable<string> Drawn(Node node)
    {
        Mesh mesh = node.Get<MeshFilter>()!.Mesh!;
        // A negative determinant means that the node mirrors its mesh. The indices are reversed to
        // match the winding that the merged mesh should have; the order of whole triangles changes
        // too, but the comparison sorts them.
        bool mirrored = node.ToWorld.GetDeterminant() < 0;
        return Drawn(mesh.Positions, mesh.Normals, mesh.Colors, mirrored ? [.. mesh.Indices().Reverse()] : mesh.Indices(), node.ToWorld);
    }

    /// <summary>
    /// The index array can be longer than its content, so only the part in use is read.
    /// </summary>
    private static IEnumerable<string> Drawn(MeshHolder output) =>
        Drawn(output.Verts, output.Normals, output.Colors, output.Tris[..output.TriangleIndiceCount], output.ParentTransform!.ToWorld);

    /// <summary>Each triangle in words, from its lowest corner on.</summary>
    private static IEnumerable<string> Drawn(Vector3[] positions, Vector3[] normals, Color32[] colors, int[] indices, Matrix4x4 place) =>
        indices.Chunk(3).Select(triangle =>
        {
            string[] corners = [.. triangle.Select(i => Round(Vector3.Transform(positions[i], place)) + Round(Vector3.Normalize(Vector3.TransformNormal(normals[i], place)))
                + (colors.Length > 0 ? colors[i] : White))];
            // Turning the corners keeps the winding: "b c a" and "a b c" become the same text,
            // while "a c b" stays different and so reveals a flipped triangle.
            int lowest = Array.IndexOf(corners, corners.Min(StringComparer.Ordinal));
            return string.Join(' ', corners[lowest..].Concat(corners[..lowest]));
        });

    /// <summary>
    /// The third section of each format catches what rounds to zero, so -0.0001 is written as 0 and
    /// not with a minus sign.
    /// </summary>
    private static string Round(Vector3 v) => string.Create(CultureInfo.InvariantCulture, $"<{v.X:0.000;-0.000;0} {v.Y:0.000;-0.000;0} {v.Z:0.000;-0.000;0}>");

    /// <summary>Keeps what was merged: the arrays serve the next mesh.</summary>
    private sealed class Watched : MeshCombiner
    {
        public List<(string[] Triangles, Vector2 Place)> Merged { get; } = [];

        public override void OutputDoneMeshDataSet(MeshHolder output, MeshCombineGroupList list) =>
            Merged.Add(([.. Drawn(output)], output.Uvs[0][0]));
    }

    private sealed class Faulty : MeshCombiner
    {
        protected override Vector2 GetDefaultUv_Threaded(MeshHolder holder, int index) => throw new InvalidDataException();
    }
}
