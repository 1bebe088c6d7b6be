/*
 * Checks how a camera turns places into picture positions and back, how its matrices behave, and
 * in what order cameras and their callbacks run. The base class supplies a host, a camera at the
 * origin and a device that records passes. A test changes the camera or adds cubes, calls Frame or
 * Camera.Draw, and then reads Drawn.Passes or a log. Two small components hook into the camera
 * callbacks: one writes to a log that its instances share, the other draws a second camera from
 * within the first one's drawing.
 */
namespace Engine.Tests.Drawing;

public sealed class CameraTests : DrawingTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Places_in_the_picture_and_in_the_world_belong_together(bool orthographic)
    {
        Camera.Orthographic = orthographic;
        Camera.Node.Position = new Vector3(3, 5, -7);
        Camera.Node.Euler = new Vector3(16, 30, 0);
        Vector3 ahead = Camera.Node.Position + Camera.Node.Forward * 20;
        // Viewport places are fractions of the picture with the distance ahead as third number, so
        // 20 units straight ahead is (0.5, 0.5, 20) in both projections.
        Near(new Vector3(0.5f, 0.5f, 20), Camera.ToViewport(ahead));

        Vector3 point = ahead + Camera.Node.Right * 2 + Camera.Node.Up;
        Vector3 seen = Camera.ToViewport(point);
        Assert.True(seen.X > 0.5f && seen.Y > 0.5f);
        Near(point, Camera.FromViewport(seen));

        // ScreenRay takes pixels, so the fractions are scaled by the screen size. A unit direction
        // gives 1 when it points straight at the place; measuring from the ray's own origin lets
        // this hold for parallel rays too.
        Ray ray = Camera.ScreenRay(new Vector2(seen.X * Screen.Width, seen.Y * Screen.Height));
        Assert.Equal(1, Vector3.Dot(ray.Direction, Vector3.Normalize(point - ray.Origin)), 4);
    }

    [Fact]
    public void Written_matrices_hold_until_they_are_reset()
    {
        Matrix4x4 own = Camera.View;
        Camera.View = Matrix4x4.CreateTranslation(1, 2, 3) * own;
        Camera.Node.Position = new Vector3(0, 0, 50);
        // Vectors are rows, so the translation acts before the old view: (-2, -4, -3) becomes (-1,
        // -2, 0), and the view from the origin leaves that unchanged. The node's move to z 50 must
        // not show.
        Near(new Vector3(-1, -2, 0), Seen(new Vector3(-2, -4, -3)));
        Camera.Projection *= Matrix4x4.CreateScale(-1, 1, 1);
        Frame();
        // The device gets the same view, from the camera's place.
        CameraPass pass = Drawn.Passes[0].Pass;
        // The pass's view expects places relative to pass.Origin, so the origin is subtracted
        // first.
        Near(Seen(new Vector3(4, 5, 6)), Vector3.Transform(new Vector3(4, 5, 6) - pass.Origin, pass.View));
        Assert.True(pass.Projection.M11 < 0);

        Camera.ResetView();
        Camera.ResetProjection();
        // The view follows the node again: z 60 is 10 ahead of the camera at z 50, and view space
        // looks along negative z, hence -10.
        Near(new Vector3(0, 0, -10), Seen(new Vector3(0, 0, 60)));
        Assert.True(Camera.Projection.M11 > 0);

        Vector3 Seen(Vector3 point) => Vector3.Transform(point, Camera.View);
    }

    [Fact]
    public void Near_and_far_end_at_the_clip_cubes_sides()
    {
        Assert.Equal(-1, Depth(Camera.Near), 3);
        Assert.Equal(1, Depth(Camera.Far), 3);

        float Depth(float distance)
        {
            Vector4 clip = Vector4.Transform(new Vector4(0, 0, -distance, 1), Camera.Projection);
            return clip.Z / clip.W;
        }
    }

    [Fact]
    public void Cameras_draw_by_depth_with_their_callbacks_around_each_drawing()
    {
        Calls.Log.Clear();
        Add("front", 5);
        Add("back", -5);
        Add("off", 0).Enabled = false;

        Frame();

        // The lower depth draws first although it was added second, and one camera finishes its
        // three callbacks before the next begins. The base camera leaves no entries because its
        // node has no Calls.
        Assert.Equal(["back cull", "back render", "back done", "front cull", "front render", "front done"], Calls.Log);

        static Camera Add(string name, float depth)
        {
            Node node = new(name);
            node.Add<Calls>();
            Camera camera = node.Add<Camera>();
            camera.Depth = depth;
            return camera;
        }
    }

    [Fact]
    public void The_callbacks_come_without_a_device_too()
    {
        Calls.Log.Clear();
        using TestHost bare = new();
        Node node = new("eye");
        node.Add<Camera>();
        node.Add<Calls>();
        bare.Frame();
        Assert.Equal(["eye cull", "eye render", "eye done"], Calls.Log);
    }

    [Fact]
    public void A_camera_that_is_off_draws_on_request_into_its_texture()
    {
        Camera.Enabled = false;
        Camera.Target = RenderTexture.Create(200, 100);
        Camera.Clear = ClearMode.Depth;
        Cube(new Vector3(0, 0, 5), Paint("thing"));
        Frame();
        Assert.Empty(Drawn.Passes);

        Camera.Draw();

        CameraPass pass = Assert.Single(Drawn.Passes).Pass;
        Assert.Equal((200, 100, ClearMode.Depth), (pass.Target!.Width, pass.Target.Height, pass.Clear));
        // The proportions come from the target instead of the screen: 200 / 100 = 2.
        Assert.Equal(2, pass.Projection.M22 / pass.Projection.M11, 4);
        Assert.Null(RenderTexture.Create(0, 100));
    }

    [Fact]
    public void A_camera_can_ask_another_one_for_a_picture_in_the_middle_of_its_own()
    {
        Camera mirror = new Node("mirror") { Euler = new Vector3(0, 180, 0) }.Add<Camera>();
        mirror.Enabled = false;
        mirror.Target = RenderTexture.Create(20, 20);
        Camera.Node.Add<Asking>().Other = mirror;
        Cube(new Vector3(0, 0, 5), Paint("ahead"));
        Cube(new Vector3(0, 0, -5), Paint("behind"));
        Frame();
        // The mirror is drawn inside the other camera's BeforeRender, so its pass reaches the
        // device first. One item in each pass shows that the inner drawing does not disturb the
        // outer one's list.
        Assert.Equal(["behind", "ahead"], Drawn.Passes.Select(pass => Assert.Single(pass.Items).Material.Name));
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, "expected " + expected + ", got " + actual);

    private sealed class Asking : Component
    {
        public Camera? Other;

        protected override void BeforeRender() => Other!.Draw();
    }

    private sealed class Calls : Component
    {
        /// <summary>
        /// Static, so that calls from several nodes form one sequence; a test has to clear it
        /// before it starts.
        /// </summary>
        public static List<string> Log { get; } = [];

        protected override void BeforeCull() => Log.Add(Name + " cull");
        protected override void BeforeRender() => Log.Add(Name + " render");
        protected override void AfterRender() => Log.Add(Name + " done");
    }
}
