/*
 * Checks which cubes reach the device: by position, by bent shaders and fog, by boxes set by hand,
 * and by layer, activity and material. Each test places cubes before the base class's camera, runs
 * a frame and reads the material names of the last pass. That needs a pass even when nothing is
 * seen, as LastMaterials reads the last entry.
 */
namespace Engine.Tests.Drawing;

public sealed class CullingTests : DrawingTest
{
    [Theory]
    [InlineData(0, 0, 10, true)]
    [InlineData(0, 0, -10, false)]      // behind
    [InlineData(0, 0, 1100, false)]     // beyond the camera's range
    [InlineData(40, 0, 10, false)]      // beside the picture
    [InlineData(6.1f, 0, 10, true)]     // its edge still shows
    [InlineData(0, -40, 10, false)]
    public void Only_what_the_camera_sees_is_drawn(float x, float y, float z, bool seen)
    {
        // 1280 * 720 / 1280 gives 720 pixels of height, as many as the width, so the limits at the
        // sides and at the top are alike.
        Camera.ViewRect = new Rect(0, 0, 1, 720f / 1280);   // square
        Cube(new Vector3(x, y, z), Paint("thing"));

        Frame();

        Assert.Equal(seen ? 1 : 0, Drawn.LastMaterials.Length);
    }

    [Theory]
    [InlineData(40, -90, 150, true)]    // the bend may bring it into the picture
    [InlineData(40, -90, 50, false)]    // so near it does not
    [InlineData(0, 0, -10, false)]
    [InlineData(0, 0, 200, true)]
    [InlineData(0, 0, 220, false)]      // fog is all that is seen of it
    public void What_a_shader_bends_is_looked_for_where_it_may_be_drawn(float x, float y, float z, bool seen)
    {
        Shader.SetGlobal(Shader.Id("_ConstantVCurveStrength"), -0.001f);
        Shader.SetGlobal(Shader.Id("_Curve1Strength"), 0.001f);
        Shader.SetGlobal(Shader.Id("_FogOffset"), 70);
        Shader.SetGlobal(Shader.Id("_FogDensity"), 0.05f);
        // The material's shader declares _ViewPoint, unlike the plain cubes elsewhere. With the
        // same offset of 40 and -90 a cube counts as visible at 150 but not at 50, so the
        // allowance for the bend has to grow with distance.
        Cube(new Vector3(x, y, z), Paint("road", inputs: "uniform vec4 _ViewPoint;"));

        Frame();

        Assert.Equal(seen ? 1 : 0, Drawn.LastMaterials.Length);
    }

    [Fact]
    public void A_box_given_to_a_renderer_or_a_mesh_decides_instead_of_the_shape()
    {
        MeshRenderer aside = Cube(new Vector3(40, 0, 10), Paint("renderer"));
        // The cube stands out of sight at x 40, but a box reaching 50 to each side extends into
        // the picture.
        aside.LocalBounds = new Bounds(default, new Vector3(50));
        Mesh mesh = Cube(new Vector3(-40, 0, 10), Paint("mesh")).Node.Get<MeshFilter>()!.Mesh!;
        Frame();
        Assert.Equal(["renderer"], Drawn.LastMaterials);

        // The cube's half width of 0.5 times 100 gives the same 50. Setting the renderer's box to
        // null hands the decision back to its mesh, so the two cubes swap roles.
        mesh.Bounds = new Bounds(default, mesh.Bounds.Extents * 100);
        aside.LocalBounds = null;
        Frame();
        Assert.Equal(["mesh"], Drawn.LastMaterials);
    }

    [Fact]
    public void Masks_switched_off_nodes_and_empty_materials_leave_things_out()
    {
        Cube(new Vector3(0, 0, 5), Paint("hidden")).Node.Layer = 5;
        Cube(new Vector3(0, 0, 5), Paint("off")).Node.Active = false;
        Cube(new Vector3(0, 0, 5), Paint("disabled")).Enabled = false;
        Cube(new Vector3(0, 0, 5), Paint("empty")).SharedMaterial = null;
        // Layer 31 is the top bit of the mask, the sign bit of an int, and has to work like the
        // others.
        Cube(new Vector3(0, 0, 5), Paint("shown")).Node.Layer = 31;
        Camera.Mask = ~(1 << 5);

        Frame();

        Assert.Equal(["shown"], Drawn.LastMaterials);
    }

    [Fact]
    public void A_moved_thing_is_looked_for_where_it_is_now()
    {
        Node parent = new("Group");
        Cube(new Vector3(0, 0, 5), Paint("thing"), parent);
        // This first frame gives the engine a chance to remember the cube's old place; the
        // parent's move must then replace it.
        Frame();
        parent.Position = new Vector3(0, 0, -50);
        Frame();
        Assert.Empty(Drawn.LastMaterials);
    }
}
