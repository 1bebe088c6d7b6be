/*
 * Checks how anchors, offsets, pivot, size and position of a rectangle follow from one another,
 * and how they follow the screen. The canvas is scaled so that it measures at least 720 by 1280
 * units, while node positions come out in pixels of the picture. Tests write one property and read
 * the others straight away, without running a frame. Some change the static screen size, which
 * Dispose puts back.
 */
namespace Engine.Tests.Interface;

public sealed class RectTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose()
    {
        // The screen size outlives this instance, and expected positions elsewhere reckon with 720
        // by 1280.
        Screen.SetSize(720, 1280);
        host.Dispose();
    }

    [Fact]
    public void A_world_position_is_the_place_in_the_picture_whatever_size_it_has()
    {
        UiRect corner = Ui.Rect(Ui.Canvas().Node, 40, 40);
        (corner.AnchorMin, corner.AnchorMax, corner.Pivot) = (Vector2.One, Vector2.One, Vector2.One);
        UiRect inner = Ui.Rect(corner.Node, 10, 10);

        Ui.Near(new(720, 1280), corner.Node.Position);
        Ui.Near(new(700, 1260), inner.Node.Position);
        // Twice the width gives a scale of 2, so the canvas is 3000 / 2 = 1500 units high and the
        // inner middle lies 20 * 2 = 40 pixels from the corner.
        Screen.SetSize(1440, 3000);
        Ui.Near(new(1440, 3000), corner.Node.Position);
        Ui.Near(new(1400, 2960), inner.Node.Position);
        Ui.Near(new(720, 1500), corner.Node.Parent!.Get<UiRect>()!.Size);
    }

    [Fact]
    public void Every_way_to_write_a_rectangle_shows_in_all_others_at_once()
    {
        UiRect panel = Ui.Rect(Ui.Canvas().Node, 400, 200), rect = Ui.Stretched(panel.Node, 10);
        Ui.Near(new(380, 180), rect.Size);

        // The rectangle now spans 50 to 390 of 400 and 20 to 190 of 200. Its middle (220, 105) is
        // (20, 5) away from the panel's middle (200, 100).
        rect.OffsetMin = new(50, 20);
        Ui.Near(new(340, 170), rect.Size);
        Ui.Near(new(-10, -10), rect.OffsetMax);
        Ui.Near(new(20, 5), rect.Node.LocalPosition);

        rect.Node.LocalPosition = new(0, 0, -3);
        Ui.Near(default, rect.AnchoredPosition);
        Assert.Equal(-3, rect.Node.LocalPosition.Z);

        rect.AnchorMax = new(0.5f, 1);
        // The anchors span 200 by 200 here, and SizeDelta is what the size adds to that: 100 - 200
        // and 50 - 200.
        rect.Size = new(100, 50);
        Ui.Near(new(100, 50), rect.Size);
        Ui.Near(new(-100, -150), rect.SizeDelta);

        // A new pivot leaves the anchored position alone and shifts the rectangle around it: its
        // lower edge is at -2 * 50 = -100.
        rect.Pivot = new(0, 2);
        Ui.Near(default, rect.AnchoredPosition);
        Assert.Equal(new Rect(0, -100, 100, 50), rect.Rect);

        panel.SizeDelta = new(800, 200);
        Ui.Near(new(300, 50), rect.Size);
    }

    // Panels are measured, hung on the safe area and measured again within one call.
    [Theory]
    [InlineData(1080, 1920, false, 720, 1280, 1152)]
    [InlineData(1080, 1900, true, 720, 1280, 1152)]
    [InlineData(900, 2000, false, 720, 1280, 1152)]
    public void The_content_of_a_panel_fits_the_safe_area(
        int width, int height, bool heightControls, float wide, float high, float safeHigh)
    {
        Screen.SetSize(width, height);
        UiRect panel = Ui.Stretched(Ui.Canvas().Node), content = Ui.Stretched(panel.Node);
        AspectFitter fitter = content.Node.Add<AspectFitter>();
        fitter.Aspect = 720 / 1280f;
        // The fitter first works the wrong way round, so the later switch has to undo a result
        // already measured.
        fitter.HeightControlsWidth = !heightControls;

        // 0.563 lies just above 720 / 1280 = 0.5625, so 1080 by 1920 does not count as wider.
        Assert.Equal(heightControls, panel.Size.X / panel.Size.Y > 0.563f);
        fitter.HeightControlsWidth = heightControls;
        (content.OffsetMin, content.OffsetMax) = heightControls
            ? (content.OffsetMin with { Y = 0 }, content.OffsetMax with { Y = 0 })
            : (content.OffsetMin with { X = 0 }, content.OffsetMax with { X = 0 });
        Ui.Near(new(wide, high), content.Size);

        // Where height controls, 0.9 * 1280 = 1152 gives a width of 648. Where width controls, the
        // anchor's height has no say.
        content.AnchorMax = content.AnchorMax with { Y = 0.9f };
        Ui.Near(heightControls ? new(safeHigh * 720 / 1280, safeHigh) : new(wide, high), content.Size);
    }

    [Fact]
    public void A_copy_at_its_templates_place_keeps_its_corner()
    {
        Canvas canvas = Ui.Canvas();
        Node template = Node.Template("Panel");
        UiRect authored = template.Add<UiRect>();
        (authored.AnchorMin, authored.AnchorMax, authored.AnchoredPosition) = (Vector2.One, Vector2.One, new(-50, -50));

        // Passing the template's own position keeps the offset of -50 from the corner: 720 - 50
        // and 1280 - 50. The later change of parent keeps the world position instead.
        Node copy = template.Copy(template.Position, Quaternion.Identity, canvas.Node);
        Ui.Near(new(670, 1230), copy.Position);
        copy.SetParent(Ui.Rect(canvas.Node, 200, 200).Node);
        Ui.Near(new(670, 1230), copy.Position);
    }
}
