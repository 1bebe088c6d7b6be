/*
 * Checks the order, clipping, fading, placing and touching of graphics against what a device that
 * only records was given to draw. The constructor starts a host and a canvas for each test, and
 * Dispose ends the host. Named gives a sprite a texture with a name, Picture shows it, and Drawn
 * runs a frame and reads the names back from the last pass. A change is therefore seen with the
 * next call of Drawn.
 */
using Engine.Tests.Drawing;

namespace Engine.Tests.Interface;

public sealed class CanvasTests : IDisposable
{
    private readonly DrawnPasses device = new();
    private readonly TestHost host;
    private readonly Canvas canvas;

    public CanvasTests()
    {
        host = new TestHost(new HostOptions { Content = new MemorySource(), Graphics = device });
        canvas = Ui.Canvas();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void What_looks_alike_is_drawn_at_once_unless_something_lies_between()
    {
        // Three rows, each a plate with a picture and a text on it.
        for (int i = 0; i < 3; i++)
        {
            UiRect row = Ui.Rect(canvas.Node, 300, 50);
            row.AnchoredPosition = new(0, i * 60);
            row.Node.Add<Image>();
            Picture(row.Node, 0, Icon);
            Ui.Text(row.Node, "words");
        }
        // The rows are 50 high and 60 apart, so they do not overlap and nine graphics go in three
        // draws: plates, icons, texts.
        Assert.Equal(["plain", "icon", "text"], Drawn());

        // This one lies over the icon and text of the first row, and joining the earlier plates
        // would put it beneath them.
        Picture(canvas.Node, 0, null);
        Assert.Equal(["plain", "icon", "text", "plain"], Drawn());
    }

    [Fact]
    public void Later_siblings_lie_above_earlier_ones_and_orders_above_both()
    {
        Picture(canvas.Node, 0, Named("a"));
        Canvas inner = Ui.Canvas(canvas.Node), lifted = Ui.Canvas(canvas.Node);
        Picture(inner.Node, 0, Named("b"));
        lifted.Order = 1;
        Picture(lifted.Node, 0, Named("d"));
        Picture(canvas.Node, 0, Named("c"));
        Canvas below = Ui.Canvas();
        below.Order = -1;
        Picture(below.Node, 0, Named("0"));

        Assert.Equal(["0", "a", "b", "c", "d"], Drawn());
        // An index past the end puts the node last.
        inner.Node.SiblingIndex = 9;
        Assert.Equal(["0", "a", "c", "b", "d"], Drawn());
        // A canvas inside another is still ordered among the separate ones: -2 goes below the one
        // at -1.
        lifted.Order = -2;
        Assert.Equal(["d", "0", "a", "c", "b"], Drawn());
        // Switching off the outer canvas also hides those within it, even the one with an order of
        // its own.
        canvas.Enabled = false;
        Assert.Equal(["0"], Drawn());
    }

    [Fact]
    public void A_mask_cuts_what_stands_out_of_it_and_drops_what_lies_outside()
    {
        UiRect window = Ui.Rect(canvas.Node, 100, 100);
        window.Node.Add<RectMask>();
        // The window covers 310 to 410 across and this picture 390 to 490, so a strip of 20
        // remains. The other picture starts at 510 and is dropped.
        Image half = Picture(window.Node, 80, Named("half"));
        Image outside = Picture(window.Node, 200, Named("outside"));

        Assert.Equal(["half"], Drawn());
        Assert.Equal(new Rect(310, 590, 100, 100), device.Passes[^1].Items[0].Clip);
        Assert.Equal(new Rect(310, 590, 100, 100), half.ClipRect);
        // The picture's centre is at 440, so 400 is 40 to the left of it. At 420 there is still
        // picture, but the mask cuts it off.
        Assert.True(half.Covers(new(400, 640), out Vector2 local));
        Ui.Near(new(-40, 0), local);
        Assert.False(half.Covers(new(420, 640), out _));
        Assert.False(outside.Covers(new(560, 640), out _));

        window.AnchoredPosition = new(50, 0);
        Drawn();
        Assert.Equal(new Rect(360, 590, 100, 100), half.ClipRect);
        // A mask without height lets nothing through.
        window.SizeDelta = new(100, 0);
        Assert.Empty(Drawn());
    }

    [Fact]
    public void A_group_fades_all_below_it_and_bars_touches()
    {
        CanvasGroup group = Ui.Rect(canvas.Node).Node.Add<CanvasGroup>();
        Image image = Picture(Ui.Canvas(group.Node).Node, 0, null);
        image.Color = new(1, 1, 1, 0.5f);
        group.Alpha = 0.5f;
        Drawn();
        // The halves multiply: 0.5 times 0.5 times 255 is 63.75, stored as 64. The canvas between
        // the group and the image does not stop the fading.
        Assert.Equal(64, ((StreamMesh)device.Passes[^1].Items[0].Mesh).Vertices[0].Color.A);
        group.TakesTouches = false;
        Drawn();
        Assert.False(image.TakesTouches);
        group.Alpha = 0;
        Assert.Empty(Drawn());
    }

    [Fact]
    public void A_camera_canvas_fills_its_cameras_picture_and_becomes_an_overlay_without_it()
    {
        Camera camera = new Node("Camera") { LocalPosition = new(5, 6, 7), LocalEuler = new(10, 120, 0) }.Add<Camera>();
        Canvas panel = Ui.Stretched(canvas.Node).Node.Add<Canvas>();
        UiRect corner = Ui.Rect(panel.Node, 10, 10);
        (corner.AnchorMin, corner.AnchorMax) = (Vector2.One, Vector2.One);
        corner.Node.Add<Image>();
        (panel.Mode, panel.Camera, panel.Distance) = (CanvasMode.Camera, camera, 10);

        // No frame has run yet, so asking for the position has to place the canvas.
        AtCorner();
        camera.Node.Position = new(-50, 0, 0);
        camera.FieldOfView = 30;
        host.Frame();
        AtCorner();
        Assert.Single(device.Passes);       // the camera's own
        // The corner is 10 wide around x 720, so 719 lies in it and 700 does not.
        Assert.True(corner.Node.Get<Image>()!.Covers(new(719, 1279), out _));
        Assert.False(corner.Node.Get<Image>()!.Covers(new(700, 1279), out _));

        camera.Node.RemoveNow();
        Assert.Single(Drawn());
        // Without the camera, places are screen pixels again, and the scale that fitted the panel
        // into the camera's picture is gone.
        Ui.Near(new(720, 1280), corner.Node.Position);
        Assert.Equal(Vector3.One, panel.Node.LocalScale);

        void AtCorner()
        {
            Vector3 seen = camera.ToViewport(corner.Node.Position);
            Ui.Near(Vector2.One, seen);
            Assert.Equal(10, seen.Z, 0.01f);
        }
    }

    [Fact]
    public void What_stands_in_the_world_is_seen_by_the_cameras_that_show_its_layer()
    {
        Camera camera = new Node("Camera") { LocalPosition = new(0, 0, -10) }.Add<Camera>();
        Canvas board = new Node("Board") { LocalScale = new(0.01f) }.Add<Canvas>();
        board.Mode = CanvasMode.World;
        Image image = Picture(board.Node, 0, Named("board"));
        WorldPlainText sign = new Node("Sign") { LocalPosition = new(0, 2, 0) }.Add<WorldPlainText>();
        (sign.Text, sign.FontSize) = ("Town", 100);

        // Sorting the names leaves open which of the two is drawn first.
        Assert.Equal(["text", "board"], Drawn().Order().Reverse());
        Ui.Near(new(2, 1), sign.Bounds.Size);
        Assert.True(image.Covers(new(360, 640), out Vector2 local));
        Ui.Near(default, local);

        (board.Node.Layer, image.Node.Layer, sign.Node.Layer) = (3, 3, 3);
        // Takes bit 3 out of the mask and leaves the other layers in.
        camera.Mask = ~(1 << 3);
        Assert.Empty(Drawn());
    }

    [Fact]
    public void A_finger_meets_graphics_from_the_front_to_the_back()
    {
        Image back = Picture(canvas.Node, 0, null), child = Picture(back.Node, 0, null), front = Picture(canvas.Node, 0, null);
        Canvas higher = Ui.Canvas();
        higher.Order = 3;
        Image top = Picture(higher.Node, 0, null);
        List<Graphic> met = [];
        InterfaceTurns.Current.AddFrontToBack(met);
        // The higher order comes first, then later siblings before earlier ones and a child before
        // its parent.
        Assert.Equal([top, front, child, back], met);
    }

    [Fact]
    public void A_steady_picture_builds_and_allocates_nothing()
    {
        UiRect list = Ui.Rect(canvas.Node, 400, 0);
        list.Node.Add<ColumnLayout>().ControlsSize = true;
        list.Node.Add<SizeFitter>().FitsHeight = true;
        for (int i = 0; i < 20; i++) Ui.Text(list.Node, "Row with some words in it");
        Counting counting = Ui.Rect(canvas.Node).Node.Add<Counting>();
        UiText score = Ui.Text(canvas.Node, "0");
        // Made beforehand, so that the changing frames count no strings of the test's own.
        string[] numbers = ["10", "11"];
        device.Notes = false;
        // Lets the first builds happen before anything is counted.
        host.Run(0.5f);

        int built = counting.Built;
        Assert.Equal(0, Garbage.Of(() => Frames(false)));
        Assert.Equal(built, counting.Built);
        Assert.Equal(0, Garbage.Of(() => Frames(true)));

        void Frames(bool changing)
        {
            for (int i = 0; i < 100; i++)
            {
                // The text differs from the one before in each frame, so the change is a real one.
                if (changing) score.Text = numbers[i % 2];
                host.Frame();
            }
        }
    }

    /// <summary>
    /// One sprite for all icons, since they need the same texture to be drawn together.
    /// </summary>
    private static Sprite Icon { get; } = Named("icon");

    private static Sprite Named(string name)
    {
        Texture texture = Texture.Blank(8, 8);
        texture.Name = name;
        return new Sprite { Texture = texture, Size = new(8, 8) };
    }

    private static Image Picture(Node parent, float x, Sprite? sprite)
    {
        UiRect rect = Ui.Rect(parent, 100, 40);
        rect.AnchoredPosition = new(x, 0);
        Image image = rect.Node.Add<Image>();
        image.Sprite = sprite;
        return image;
    }

    /// <summary>Draws a frame and names the pictures of its last pass from the back to the front.</summary>
    private string[] Drawn()
    {
        host.Frame();
        // A texture without a name is taken for the one that holds the letters.
        return device.Passes.Count == 0 ? [] : [.. device.Passes[^1].Items.Select(item =>
            item.Texture == null ? "plain" : item.Texture.Name.Length > 0 ? item.Texture.Name : "text")];
    }

    private sealed class Counting : Graphic
    {
        public int Built { get; private set; }

        /// <summary>
        /// Adds nothing to the mesh, so a build shows only in the count.
        /// </summary>
        protected override void Build(UiMesh mesh) => Built++;
    }
}
