/*
 * Tests a vertical ScrollView by dragging, tapping and setting it directly. xUnit makes a new
 * instance for each test case, so the constructor builds a fresh stage and Dispose ends its host.
 * The content is 1000 high in a window of 400, which leaves 600 to scroll: Position is 1 at the
 * top and 0 at the bottom, and a finger moving up lowers it.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class ScrollViewTests : IDisposable
{
    private readonly Stage stage;
    private readonly ScrollView view;
    private readonly Node content;
    /// <summary>
    /// Set by a field initialiser, so the host exists before the constructor body creates its first
    /// node.
    /// </summary>
    private readonly TestHost host = new();

    /// <summary>A list of 1000 units in a window of 400, shown from the top.</summary>
    public ScrollViewTests()
    {
        stage = new Stage();
        Node window = Stage.Image(stage.Canvas, "view", 100, 100, 300, 400);
        content = Stage.Rect(window, "content", 0, -600, 300, 1000).Node;
        view = window.Add<ScrollView>();
        view.Content = content.Get<UiRect>();
        host.Frame();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_drag_that_begins_on_a_button_scrolls_and_does_not_click()
    {
        int clicks = 0;
        Button button = Stage.Image(content, "button", 0, 900, 300, 100).Add<Button>();
        button.Clicked += () => clicks++;
        host.Tap(button.Node);
        Assert.Equal(1, clicks);

        host.Hold(new Vector2(200, 450));
        host.Hold(new Vector2(200, 470));
        host.Hold(new Vector2(200, 570));
        // The first ten pixels only tell that it is a drag.
        Assert.Equal(1 - 110 / 600f, view.Position, 0.001f);
        // Back over the button before the release; since the press has become a drag, it still
        // gives no click.
        host.Hold(new Vector2(200, 450));
        host.Release();
        Assert.Equal(1, clicks);
        Assert.Equal(Color.White, button.Node.Get<Image>()!.Color);     // no longer shaded as pressed
    }

    [Fact]
    public void A_tap_that_stops_a_gliding_list_does_not_click_what_passes_below_it()
    {
        int clicks = 0;
        Button button = Stage.Image(content, "button", 0, 0, 300, 1000).Add<Button>();
        button.Clicked += () => clicks++;
        // Fast enough that the tap is spent on stopping the list; at 100, further down, the same
        // tap clicks.
        view.Velocity = 600;
        host.Tap(new Vector2(200, 300));
        Assert.Equal((0, 0f, Color.White), (clicks, view.Velocity, button.Node.Get<Image>()!.Color));

        // A list that has all but come to rest seems to stand.
        view.Velocity = 100;
        host.Tap(new Vector2(200, 300));
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(ScrollLimit.Elastic, true)]
    [InlineData(ScrollLimit.Clamped, true)]
    // The finger goes up while the list is switched off.
    [InlineData(ScrollLimit.Elastic, false)]
    public void Content_pulled_beyond_its_end_comes_back(ScrollLimit limit, bool seesEnd)
    {
        view.Limit = limit;
        host.Hold(new Vector2(200, 450));
        host.Hold(new Vector2(200, 400));
        host.Hold(new Vector2(200, 200));
        // The finger pulls 250 pixels down from the top, which is at most 250 / 600, about 0.42,
        // beyond 1. Clamped content does not move at all.
        if (limit == ScrollLimit.Elastic) Assert.InRange(view.Position, 1.05f, 1.4f);
        else Assert.Equal(1, view.Position, 1e-4f);
        // When this is false, the view is off during the release and must still bring the content
        // back once it is enabled.
        view.Enabled = seesEnd;
        host.Release();
        view.Enabled = true;
        host.Run(2);
        Assert.Equal(1, view.Position, 1e-3f);
    }

    [Fact]
    public void A_fling_goes_on_by_itself_even_while_the_game_stands_still_and_ends_inside_the_content()
    {
        Time.Scale = 0;
        for (int i = 0; i < 5; i++) host.Hold(new Vector2(200, 200 + i * 20));
        host.Release();
        float released = view.Position;
        host.Run(0.5f);
        // At least 30 more pixels, 0.05 of 600, without a finger and with Time.Scale at 0.
        Assert.True(view.Position < released - 0.05f);
        host.Run(10);
        Assert.InRange(view.Position, 0, 1);
        Assert.Equal(0, view.Velocity);
    }

    [Fact]
    public void Every_change_is_told_whoever_makes_it()
    {
        List<float> told = [];
        view.Changed += told.Add;
        host.Frame();
        view.Position = 0.5f;
        host.Frame();
        view.Content!.SizeDelta += new Vector2(0, 600);     // grows upwards
        host.Frame();
        host.Frame();
        // At 0.5 the content reaches 300 below the window. Growing by 600 at the top leaves that
        // 300 but makes the range 1200, so Position becomes 300 / 1200 = 0.25. The frames without
        // a change add nothing.
        Assert.Equal([0.5f, 0.25f], told);

        view.Vertical = false;
        host.Hold(new Vector2(200, 200));
        host.Hold(new Vector2(200, 300));
        host.Release();
        Assert.Equal(2, told.Count);
    }
}
