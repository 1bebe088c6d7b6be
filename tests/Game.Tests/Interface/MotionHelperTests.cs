/*
 * Tests small helpers that move, scale or turn scene objects, and the panel that passes a web
 * address to the browser. Some act by themselves in each frame, so the test runs frames of known
 * length; others act only when called and are checked straight away. The host is made anew for
 * each case.
 */
namespace Game.Tests;

public sealed class MotionHelperTests : IDisposable
{
    private readonly TestHost host = new(null, typeof(GameInfo).Assembly);

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_object_goes_to_its_target_ever_slower_and_looks_there()
    {
        MoveObjectToPosition mover = new Node("Mover").Add<MoveObjectToPosition>();
        mover.speed = 2;
        mover.setNewTarget(new Vector3(10, 0, 0));
        host.Frame(0.1f);
        // Each frame covers speed × time of the remaining way: 0.2 of 10 is 2, then 0.2 of the
        // remaining 8 adds 1.6.
        Assert.Equal(2, mover.Node.Position.X, 3);
        host.Frame(0.1f);
        Assert.Equal(3.6f, mover.Node.Position.X, 3);
        Assert.True(Vector3.Dot(mover.Node.Forward, Vector3.UnitX) > 0.99f);
        host.Run(10);
        // The way left shrinks but is never used up, hence an upper bound just below 10.
        Assert.InRange(mover.Node.Position.X, 9.9f, 9.999f);
        // Straight above there is nothing to turn to.
        mover.setNewTarget(mover.Node.Position + Vector3.UnitY);
        host.Frame(0.1f);
        Assert.True(float.IsFinite(mover.Node.Rotation.W));
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.5f, 5)]
    [InlineData(7, 10)]
    public void Others_place_an_object_between_two_poses(float progress, float place)
    {
        TransformLerp lerp = new Node("Earth").Add<TransformLerp>();
        (lerp.EndPosition, lerp.StartScale, lerp.EndScale) = (new Vector3(10), Vector3.Zero, new Vector3(20));
        lerp.DoProgress(progress);
        // Progress is held between 0 and 1, so -1 gives the start and 7 the end. The start
        // position is left at zero, which makes 0.5 come out at 5.
        Assert.Equal((new Vector3(place), new Vector3(place * 2)), (lerp.Node.LocalPosition, lerp.Node.LocalScale));
    }

    [Theory]
    [InlineData(-2, 3, -1, 1, 1)]
    [InlineData(0, -3, 5, -1, 1)]
    [InlineData(0, 0, 5, 5, 5)]
    public void A_mirrored_parent_is_made_up_for(float parentX, float parentY, float x, float y, float z)
    {
        Node parent = new("Parent") { LocalScale = new Vector3(parentX, parentY, 1) };
        AdaptToParentScale child = new Node("Child", parent) { LocalScale = new Vector3(5) }.Add<AdaptToParentScale>();
        child.adaptX = child.adaptY = true;
        host.Frame();
        // Only the sign of the parent counts: -2 gives -1 and 3 gives 1. An axis where the parent
        // is 0 keeps the child's 5. The z axis is not adapted, yet it becomes 1 as soon as x or y
        // is.
        Assert.Equal(new Vector3(x, y, z), child.Node.LocalScale);
    }

    [Fact]
    public void A_rectangle_can_grow_out_of_the_place_that_was_touched()
    {
        GUIPanelActions actions = new Node("Actions").Add<GUIPanelActions>();
        Node canvas = new("Canvas");
        canvas.Add<Canvas>();
        UiRect target = new Node("Target", canvas).Add<UiRect>(), first = new Node("First", target.Node).Add<UiRect>();
        Node caller = new("Caller") { Position = target.Node.Position + new Vector3(50, 25, 0) };
        actions.effect_ChangePivotPointToCaller(caller, target);
        // The pivot is set on the target's first child, not on the target. It is the caller's
        // offset as a share of the size: 50 and 25 give 0.5 and 0.25, which fits sides of 100.
        Assert.Equal(new Vector2(0.5f, 0.25f), first.Pivot);
        caller.RemoveNow();
        // The caller is destroyed by now; the call must cope with that.
        actions.effect_ChangePivotPointToCaller(caller, target);
        Vector3 at = first.Node.Position;
        actions.effect_ChangePivotPointToCaller(new Vector2(at.X + 100, at.Y + 150), first, target);
        // Here the offset is measured from one rectangle and the pivot set on the other. The y
        // share would be 1.5 and is held at 1.
        Assert.Equal(Vector2.One, target.Pivot);
    }

    [Theory]
    [InlineData("https://example.org/terms", "https://example.org/terms")]
    [InlineData("file:///etc/passwd", null)]
    public void A_web_page_opens_in_the_browser_and_its_panel_goes(string address, string? opened)
    {
        Node panel = new("Web") { Active = false };
        OpenURLiOS view = panel.Add<OpenURLiOS>();
        view.WebView = new Node("Page", panel).Add<UiRect>();
        view.LoadingImage = new Node("Loading", panel).Add<UiRect>();
        // Both rectangles are assigned before the panel wakes, so its first frame can already use
        // them.
        panel.Active = true;
        host.Frame();
        Assert.False(view.LoadingImage.Node.Active);
        view.SetPageToLoad(address);
        host.Frame();
        Assert.True(panel == null);
        // The file address never reaches the browser, but its panel closes all the same.
        Assert.Equal(opened, host.OpenedUrls.SingleOrDefault());
    }
}
