/*
 * Exercises scene components one at a time: rotator, outline bands, bounds boxes, oblique camera,
 * batching, skill area and light values. Each test builds a small node tree under the shared node,
 * adds the component and either calls it directly or lets the host run frames. Cube and Show
 * supply the smallest mesh and renderer that these components accept. Some components act only
 * while the overlay is on, so the tests switch it on where that matters.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>Components that scenes use and code does not.</summary>
public sealed class SceneToolsTests : IDisposable
{
    private readonly TestHost host = new(TestHost.Content);
    private readonly Node node = new("Thing");

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Two opposite corners and one flat triangle are enough, as the tests need only the bounds of
    /// 1 by 1 by 1 and a mesh that is not empty.
    /// </summary>
    private static Mesh Cube()
    {
        Mesh cube = new() { Positions = [new Vector3(-0.5f), new Vector3(0.5f)] };
        cube.SetIndices([0, 1, 0]);
        return cube;
    }

    /// <summary>
    /// Every renderer made here gets the built-in material as its shared one; a test that writes to
    /// the material has to copy it first.
    /// </summary>
    private static MeshRenderer Show(Node node, Mesh mesh)
    {
        node.Add<MeshFilter>().Mesh = mesh;
        MeshRenderer renderer = node.Add<MeshRenderer>();
        renderer.SharedMaterial = (Material)Assets.BuiltIn.Load("builtin/Interface.mat")!;
        return renderer;
    }

    [Fact]
    public void A_rotator_keeps_its_pace_and_its_node_in_shape()
    {
        Rotator rotator = node.Add<Rotator>();
        host.Run(1);
        // Without an axis set, the node does not turn.
        Assert.Equal(Quaternion.Identity, node.Rotation);
        rotator.Axis = new Vector3(0, 5, 0);
        host.Run(0.5f);
        // Half a second is a quarter turn about Y, which takes forward from Z to X.
        Assert.True(Vector3.Distance(Vector3.UnitX, node.Forward) < 0.001f);
        host.Run(20);
        // Many small turns multiplied together let rounding errors grow; a quaternion that is no
        // longer of length 1 would distort the node.
        Assert.Equal(1, node.Rotation.Length(), 1e-5f);
    }

    [Fact]
    public void Bands_along_an_outline_meet_at_its_corners()
    {
        node.Add<PolygonOutline>().points = [new(0, 0), new(0, 4), new(4, 4), new(4, 0)];
        node.Add<MeshFilter>().Mesh = Cube();
        node.LocalScale = new Vector3(2);
        Vector3[] band = Band();
        // Four edges with four vertices each.
        Assert.Equal(16, band.Length);
        // Inside the outline, which runs clockwise, and half as wide in a space that is twice as large.
        Vector3[] inner = [new(0.125f, 0.125f, 0), new(0.125f, 3.875f, 0), new(3.875f, 3.875f, 0), new(3.875f, 0.125f, 0)];
        for (int k = 0; k < 4; k++)
        {
            // Vertex 0 of a band is the inner corner where its edge starts and vertex 2 the one
            // where it ends, so each band ends where the next begins. The remainder joins the last
            // to the first.
            Assert.True(Vector3.Distance(inner[k], band[4 * k]) < 1e-5f);
            Assert.True(Vector3.Distance(inner[(k + 1) % 4], band[4 * k + 2]) < 1e-5f);
        }
        // A limit of 2 leaves two bands, a limit above the number of edges changes nothing, and
        // the default of -1 means no limit.
        Assert.Equal(8, Band(2).Length);
        Assert.Equal(16, Band(9).Length);
        node.Get<PolygonOutline>()!.points = [Vector2.Zero];
        Assert.Empty(Band());
        // One point makes no edge, so these 8 vertices, enough for two bands, come from the mesh
        // of the parent.
        Assert.Equal(8, Band(preferMesh: true).Length);

        // Makes a new child for each call, so that no result contains vertices of an earlier one.
        // The child starts with an empty mesh, which generate fills from what the parent holds.
        Vector3[] Band(int most = -1, bool preferMesh = false)
        {
            Node child = new("Band", node);
            Show(child, new Mesh());
            PolygonEdgeHighlight highlight = child.Add<PolygonEdgeHighlight>();
            (highlight.maxLines, highlight.preferMesh) = (most, preferMesh);
            highlight.generate();
            return child.Get<MeshFilter>()!.Mesh!.Positions;
        }
    }

    [Fact]
    public void The_box_around_a_mesh_follows_it()
    {
        Show(node, Cube());
        MeshBoundsGizmo mesh = node.Add<MeshBoundsGizmo>(), rendered = node.Add<MeshBoundsGizmo>(), nothing = new Node("Empty").Add<MeshBoundsGizmo>();
        mesh.getFromMeshFilter = true;
        Overlay.On = true;
        host.Frame();
        node.Euler = new Vector3(0, 45, 0);
        host.Frame();
        // Turned by 45 degrees, a square of side 1 is √2 wide along both axes, so the box around
        // it has a volume of 2.
        Assert.True(Vector3.Distance(new Vector3(1.4142f, 1, 1.4142f), mesh.size) < 0.001f);
        Assert.Equal([2, 1, 0], [MathF.Round(mesh.volume, 3), MathF.Round(rendered.volume, 3), nothing.volume]);
        // Twelve edges for each of two boxes; the gizmo without a mesh draws none.
        Assert.Equal(24, Overlay.Lines.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_oblique_view_shows_what_is_further_away_lower(bool orthographic)
    {
        Camera camera = node.Add<Camera>();
        camera.Orthographic = orthographic;
        CustomProjection oblique = node.Add<CustomProjection>();
        (node.Position, node.Euler) = (new Vector3(2, 1, -10), new Vector3(20, 10, 0));
        // Taken before the first frame, while the component has not yet touched the camera, to
        // compare with the view after it is disabled.
        Matrix4x4 normal = camera.View;
        host.Frame();
        Vector3 place = new(1, 2, 0), seen = camera.ToViewport(place), further = camera.ToViewport(place with { Z = 1 });
        Assert.True(further.Y < seen.Y - 0.01f);
        Assert.Equal(seen.Z, further.Z, 0.01f);
        Assert.True(camera.SortsByDepth);
        // The viewport runs from 0 to 1, so it is scaled to pixels first. The way back ends on the
        // plane z = 0, where the place was chosen.
        Vector2 back = oblique.ScreenToWorldPoint(new Vector2(seen.X * Screen.Width, seen.Y * Screen.Height));
        Assert.True(Vector2.Distance(new Vector2(1, 2), back) < 0.001f);
        oblique.Enabled = false;
        Assert.Equal(normal, camera.View);
    }

    [Fact]
    public void Children_are_joined_into_one_drawing()
    {
        Mesh cube = Cube();
        Node pair = new("Pair", node), lamp = new("Lamp", node), group = new("Group", node), empty = new("Empty", node);
        MeshRenderer first = Show(new Node("First", pair), cube), second = Show(new Node("Second", pair), cube), own = Show(lamp, cube);
        MeshRenderer left = Show(new Node("Left", group), cube), right = Show(new Node("Right", group), cube);
        // The list holds a null, a node without a renderer and the same node twice, and the second
        // group is empty; none of these may stop the batching.
        group.Add<RuntimeStaticBatchGroup>().groups = [new StaticBatchGroup { objects = [right.Node, null, empty, right.Node] }, new() { objects = [] }];
        RuntimeStaticBatchingForChildren batching = node.Add<RuntimeStaticBatchingForChildren>();
        batching.StaticBatchObjectsAdvanced();
        // A renderer that was joined is disabled. Second stays on because only the first renderer
        // below a direct child is taken, and left because the group lists right alone.
        Assert.Equal([false, true, false, true, false], Shown());
        batching.StaticBatchObjects();
        // This variant ignores the group's list and takes its first renderer, left, as well.
        Assert.Equal([false, true, false, false, false], Shown());

        bool[] Shown() => [first.Enabled, second.Enabled, own.Enabled, left.Enabled, right.Enabled];
    }

    [Fact]
    public void The_area_of_a_skill_lies_on_the_ground_in_its_size()
    {
        Node area = new("Area", node), ring = new("Ring", area), sparks = new("Sparks", ring);
        ParticleSystem[] systems = [ring.Add<ParticleSystem>(), sparks.Add<ParticleSystem>()];
        InputEffects effects = node.Add<InputEffects>();
        effects.resetValues();
        Assert.False(area.Active);
        effects.updateRadiousEffect(new Vector3(3, 5, 9), 4);
        host.Frame();
        Assert.True(area.Active);
        // The area keeps x and z of the target but lies at height 0.1, whatever the target's
        // height.
        Assert.Equal(new Vector3(3, 0.1f, 9), area.Position);
        // The size is the diameter, twice the radius of 4, and it reaches nested systems too.
        Assert.All(systems, system => Assert.Equal(new Vector2(8), system.Size));

        Node icon = new("Icon");
        effects.showInputEffectIcon(area, InputEffectIconType.NONE);
        effects.showInputEffectIcon(ring, InputEffectIconType.NONE);
        effects.showInputEffectIcon(area, InputEffectIconType.NONE);
        // Asking again for the same node adds no second entry.
        Assert.Equal(2, effects.effectIcons.Count);
        // The with expression makes a changed copy, which has to be put back into the list.
        effects.effectIcons[1] = effects.effectIcons[1] with { instance_inputeffectIcon = icon };
        effects.destroyInstakillsInfo();
        host.Frame();
        // A destroyed node compares equal to null although the variable still refers to it. Icons
        // are destroyed, the nodes they were shown for are not.
        Assert.True(icon == null && effects.effectIcons.Count == 0 && ring != null);
    }

    [Fact]
    public void Materials_get_the_light_of_the_scene()
    {
        MeshRenderer renderer = Show(node, Cube());
        Material material = renderer.SharedMaterial = renderer.SharedMaterial!.Copy();
        DirectionalLight sun = new Node("Sun") { Euler = new Vector3(90, 0, 0) }.Add<DirectionalLight>();
        (sun.Color, sun.Intensity) = (new Color(0.5f, 0.5f, 0.5f), 2);
        (Scenes.Ambient, Scenes.AmbientIntensity) = (new Color(0.2f, 0.4f, 0.1f), 0.5f);
        node.Add<LightingValueSetterGizmo>();
        host.Frame();
        // With the overlay off, nothing is written to the material.
        Assert.Equal(default, material.Get(MainCharacterController.ShaderId_LightColor));
        Overlay.On = true;
        host.Frame();
        // The sun shines straight down, and the shader gets the direction towards it, which is up.
        Assert.True(Vector4.Distance(new Vector4(0, 1, 0, 0), material.Get(MainCharacterController.ShaderId_LightDirection)) < 0.001f);
        // Each channel is multiplied by the intensity: 0.5 * 2 = 1, and alpha 1 * 2 = 2. The
        // ambient light is likewise halved.
        Assert.Equal(new Vector4(1, 1, 1, 2), material.Get(MainCharacterController.ShaderId_LightColor));
        Assert.Equal(new Vector4(0.1f, 0.2f, 0.05f, 0.5f), material.Get(MainCharacterController.ShaderId_LightAmbient));
    }
}
