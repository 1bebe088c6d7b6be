/*
 * Checks that BodyRenderer merges the cubes of a small model into one skin mesh and keeps that
 * mesh in step with the nodes. The constructor builds the model, and AddBody puts the renderer on
 * it. The helpers read the last drawn frame: Body finds the skin item, CornersOf picks a cube's
 * two vertices from it, and PlaceOf and SizeOf derive centre and width. A change to a node shows
 * after a Frame, which PlaceOf runs itself and SizeOf leaves to its caller.
 */
namespace Engine.Tests.Drawing;

public sealed class BodyRendererTests : DrawingTest
{
    private readonly Material skin;
    private readonly Node model, hips, arm;

    public BodyRendererTests()
    {
        skin = Paint("skin");
        model = new Node("Model") { LocalPosition = new Vector3(0, 0, 10) };
        // Positions are relative to the parent: in the world the hips stand at (0, 1, 10) and the
        // arm at (2, 1, 10). Both have the default World material, while the hat's own material
        // keeps it out of the body.
        hips = Cube(new Vector3(0, 1, 0), DrawnFrame.Current.Defaults.World, model).Node;
        arm = Cube(new Vector3(2, 0, 0), DrawnFrame.Current.Defaults.World, hips).Node;
        Cube(new Vector3(0, 1, 0), Paint("hat"), hips);
    }

    [Fact]
    public void Parts_are_drawn_as_one_body_and_what_has_its_own_material_draws_itself()
    {
        BodyRenderer body = AddBody();
        Cube(default, DrawnFrame.Current.Defaults.World, arm);     // hung on it later
        Frame();
        Assert.Equal(["Materials/World.mat", "hat", "skin"], Drawn.LastMaterials.Order(StringComparer.Ordinal));

        body.Enabled = false;
        Frame();
        Assert.Equal(2, Drawn.LastMaterials.Length);

        body.Enabled = true;
        // Also takes away the late cube that hangs on the arm, so the World material disappears
        // from the list.
        arm.Active = false;
        Frame();
        Assert.Equal(["hat", "skin"], Drawn.LastMaterials.Order(StringComparer.Ordinal));
        // The arm's vertices stay in the mesh, collapsed to no width, so CornersOf still finds
        // them at the same place.
        Assert.Equal(0, SizeOf(arm));
        Assert.Equal(1, SizeOf(hips), 4);
    }

    [Fact]
    public void The_body_is_scaled_about_the_models_root_and_the_nodes_are_not()
    {
        BodyRenderer body = AddBody();
        body.Node.LocalScale = new Vector3(2);
        // Relative to the root the arm is at (2, 1, 0); doubled that is (4, 2, 0), and the root's
        // own z of 10 is added unscaled.
        Assert.Equal(new Vector3(4, 2, 10), PlaceOf(arm));
        Assert.Equal(new Vector3(2, 1, 10), arm.Position);
        // The arm's centre at 4 plus half of its doubled width of 2.
        Assert.Equal(5, body.Bounds.Max.X, 4);
    }

    [Theory]
    [InlineData(50, 3, 1.5f)]
    [InlineData(-100, 2, 0)]
    [InlineData(300, 2, 4)]
    public void Morphs_add_to_the_pose_of_the_drawn_body_alone(float weight, float x, float y)
    {
        BodyRenderer body = AddBody();
        body.Morphs =
        [
            new BodyMorph { Node = hips, Position = new Vector3(0, 1, 0) },
            new BodyMorph { Node = arm, Position = new Vector3(2, 0, 0) },
        ];
        // Weights are percentages and may lie outside 0 to 100: 300 lifts the hips by 3, from 1 to
        // 4, and the arm goes along as their child.
        body.SetMorph(0, weight);
        // Applies to the first case alone, where half of the arm's offset of 2 gives 2 + 1 = 3.
        if (x > 2) body.SetMorph(1, 50);
        Assert.Equal(new Vector3(x, y, 10), PlaceOf(arm));
        Assert.Equal(new Vector3(2, 1, 10), arm.Position);

        body.SetMorph(0, 0);
        body.SetMorph(1, 0);
        Assert.Equal(new Vector3(2, 1, 10), PlaceOf(arm));
    }

    [Fact]
    public void A_copy_has_a_body_of_its_own_parts()
    {
        AddBody();
        Node copy = model.Copy();
        copy.Position = new Vector3(0, 0, 20);
        model.Active = false;
        Frame();
        Assert.Single(Drawn.LastMaterials, name => name == "skin");
        // The model stood at 10 and is switched off, so a z of 20 shows that the copied renderer
        // follows the copied parts.
        Assert.All(Drawn.Passes[0].Items, item => Assert.Equal(20, item.World.Translation.Z));
    }

    [Fact]
    public void A_mirrored_part_shows_its_outside()
    {
        AddBody();
        Frame();
        Assert.Equal([0, 1, 0, 2, 3, 2], Body().Mesh.Indices());
        arm.LocalScale = new Vector3(-1, 1, 1);
        Frame();
        // A negative scale turns the winding round, so the arm's last two indices trade places: 2,
        // 3, 2 becomes 2, 2, 3.
        Assert.Equal([0, 1, 0, 2, 2, 3], Body().Mesh.Indices());
    }

    [Fact]
    public void Far_away_simpler_meshes_stand_in_and_near_again_the_full_ones()
    {
        AddBody();
        // Three vertices against the arm's two, so the body has 2 + 3 = 5 when this mesh is used
        // and 4 otherwise.
        Mesh simpler = new() { Positions = [default, default, default] };
        simpler.SetIndices([0, 1, 2]);
        arm.Get<MeshFilter>()!.Mesh!.Simpler = simpler;
        Assert.Equal([4, 5, 4], new[] { 10f, 60, 10 }.Select(distance =>
        {
            model.Position = new Vector3(0, 0, distance);
            Frame();
            return Body().Mesh.Positions.Length;
        }));
        (model.Position, model.LocalScale) = (new Vector3(0, 0, 60), new Vector3(10));
        Frame();
        // Ten times as large at a distance of 60, the model gets its full mesh: size counts as
        // well as distance.
        Assert.Equal(4, Body().Mesh.Positions.Length);
    }

    private BodyRenderer AddBody()
    {
        // Parts are known before the component wakes, as they are in a template.
        Node template = new("Body", model) { SiblingIndex = 0 };
        BodyRenderer body = template.Add<BodyRenderer>();
        body.Parts = [hips];
        // The hips lie outside the template, so the copy's Parts still name them. Removing the
        // template then leaves one renderer for the model.
        Node copy = template.Copy(model);
        template.RemoveNow();
        body = copy.Get<BodyRenderer>()!;
        body.SharedMaterial = skin;
        return body;
    }

    private Vector3 PlaceOf(Node node)
    {
        Frame();
        (Vector3 low, Vector3 high) = CornersOf(node);
        return (low + high) / 2;
    }

    private float SizeOf(Node node)
    {
        (Vector3 low, Vector3 high) = CornersOf(node);
        return high.X - low.X;
    }

    /// <summary>Where the two corners of the hips' or the arm's cube were drawn.</summary>
    private (Vector3 Low, Vector3 High) CornersOf(Node node)
    {
        (Mesh mesh, Matrix4x4 world) = Body();
        // The hips' two vertices come first in the mesh and the arm's follow; any other node would
        // be read as the arm.
        int first = node == hips ? 0 : 2;
        return (Vector3.Transform(mesh.Positions[first], world), Vector3.Transform(mesh.Positions[first + 1], world));
    }

    private (Mesh Mesh, Matrix4x4 World) Body()
    {
        // Single throws unless the first pass holds exactly one skin item, so a second body or a
        // missing one fails the test here.
        DrawItem item = Drawn.Passes[0].Items.Single(item => item.Material.Name == "skin");
        return ((Mesh)item.Mesh, item.World);
    }
}
