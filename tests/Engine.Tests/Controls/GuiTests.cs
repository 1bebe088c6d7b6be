/*
 * Drives the immediate debug interface with simulated mouse and keyboard input and checks what its
 * calls return. A test hands Open a closure that runs from OnGui and writes its results into the
 * test's local variables, which are asserted after TestHost has played the input. Text, scroll
 * offsets and slider values live in those locals and are passed back in on the next draw. Gui
 * rectangles count from the upper left and mouse positions from the lower left, so At converts
 * between them.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class GuiTests
{
    /// <summary>Draws what a test asks for, in pixels from the upper left.</summary>
    private sealed class Window : Component
    {
        public Action Draw = static () => { };

        protected override void OnGui() => Draw();
    }

    private static Window Open(Action draw)
    {
        Window window = new Node("window").Add<Window>();
        window.Draw = draw;
        return window;
    }

    /// <summary>The pixel that the debug interface calls by that place.</summary>
    private static Vector2 At(float x, float y) => new(x, Screen.Height - y);

    [Fact]
    public void A_button_clicks_once_when_it_is_pressed_and_released_on()
    {
        using TestHost host = new();
        int clicks = 0, other = 0;
        bool more = false;
        Open(() =>
        {
            // Doubles all coordinates: button a covers pixels 20 to 120 across and 20 to 60 down,
            // so At(100, 50) hits it at (50, 25), and At(100, 90) falls on b at (50, 45).
            Gui.Matrix = Matrix4x4.CreateScale(2, 2, 1);
            Gui.Label(new Rect(0, 0, 100, 100), "labels take no input");
            if (more) Gui.Button(new Rect(0, 200, 50, 20), "a new row below");
            if (Gui.Button(new Rect(10, 10, 50, 20), "a")) clicks++;
            if (Gui.Button(new Rect(10, 40, 50, 20), "b")) other++;
        });
        host.Tap(At(100, 50));
        Assert.Equal((1, 0), (clicks, other));

        host.Hold(At(100, 50));
        host.Hold(At(100, 90));                             // released on the other one: nobody's click
        host.Release();
        host.Hold(At(300, 50));                             // pressed beside it
        host.Hold(At(100, 50));
        host.Release();
        Assert.Equal((1, 0), (clicks, other));
    }

    [Fact]
    public void Gui_outside_its_callback_is_an_error()
    {
        using TestHost host = new();
        Assert.Throws<InvalidOperationException>(() => Gui.Label(default, ""));
    }

    [Fact]
    public void Each_component_finds_matrix_and_colour_fresh_and_one_that_throws_disturbs_no_other()
    {
        using TestHost host = new();
        Matrix4x4 seen = default;
        Open(() =>
        {
            Gui.Matrix = Matrix4x4.CreateScale(3);
            Gui.Color = Color.Black;
            // The callback throws with the matrix and colour changed and this 10 by 10 view still
            // open. If that clip carried over, the button at 500 in the other window could not be
            // hit.
            Gui.BeginScroll(new Rect(0, 0, 10, 10), default, default);
            throw new FormatException();
        });
        bool clicked = false;
        Open(() =>
        {
            seen = Gui.Matrix;
            Assert.Equal(Color.White, Gui.Color);
            // Gathered with |= because a click makes Button return true for one draw, and a later
            // draw would otherwise set the variable back to false.
            clicked |= Gui.Button(new Rect(500, 500, 50, 50), "");
        });
        host.Tap(At(525, 525));
        Assert.Equal(Matrix4x4.Identity, seen);
        Assert.True(clicked);
        Assert.All(host.TakeErrors(), error => Assert.IsType<FormatException>(error));
    }

    [Fact]
    public void Nested_scroll_views_clip_scroll_and_give_their_drags_to_the_inner_one()
    {
        using TestHost host = new();
        Vector2 outer = default, inner = default;
        int clicks = 0;
        Open(() =>
        {
            outer = Gui.BeginScroll(new Rect(100, 100, 400, 400), outer, new Vector2(300, 1000));
            // Placed in the outer content, so it covers 100 to 400 across and 200 to 400 down in
            // the window. The button begins at 380 there, which leaves 20 of its 100 units
            // visible.
            inner = Gui.BeginScroll(new Rect(0, 100, 300, 200), inner, new Vector2(200, 800));
            if (Gui.Button(new Rect(0, 180, 100, 100), "half of it is hidden")) clicks++;
            Gui.EndScroll();
            Gui.EndScroll();
        });
        host.Tap(At(150, 390));                             // content 190: the part that shows
        Assert.Equal(1, clicks);
        host.Tap(At(150, 420));                             // content 220: under the inner view's edge
        Assert.Equal(1, clicks);

        Drag(host, At(150, 390), 50);                       // from the button: past the threshold it scrolls and does not click
        // A drag from the button loses the first 15 pixels to the threshold: 50 - 15 = 35. The
        // next one, from empty content, counts in full: 35 + 20 = 55.
        Assert.Equal((1, 35f, 0f), (clicks, inner.Y, outer.Y));
        Drag(host, At(350, 390), 20);                       // from the empty content of the inner view
        Assert.Equal((55f, 0f), (inner.Y, outer.Y));
        Drag(host, At(450, 450), 30);                       // beside the inner view
        Assert.Equal((55f, 30f), (inner.Y, outer.Y));
        Drag(host, At(450, 450), -500);                     // never beyond the content
        Assert.Equal((55f, 0f), (inner.Y, outer.Y));

        // The mouse is over the inner view, so the wheel moves that one and leaves the outer
        // offset alone.
        InputTurns.Current.State.MousePosition = At(150, 250);
        InputTurns.Current.State.Wheel = -1;
        host.Frame();
        host.Frame();
        Assert.Equal(0, outer.Y);
        Assert.True(inner.Y > 55);
    }

    [Fact]
    public void A_text_field_gives_back_what_is_typed_and_hides_no_text_of_its_own()
    {
        using TestHost host = new();
        string text = "12", other = "x";
        bool numbersOnly = false;
        Open(() =>
        {
            string typed = Gui.TextField(new Rect(0, 0, 100, 30), text);
            // Keeps the old text when a number is required and the typed one does not parse; the
            // field is then handed the old text on the next draw.
            if (!numbersOnly || int.TryParse(typed, out _)) text = typed;
            other = Gui.TextField(new Rect(0, 50, 100, 30), other);
        });
        host.Type("lost");
        host.Tap(At(50, 15));
        // Starting from 12, the keys give 1234, then 123, then 23 with the caret at the front, and
        // at last 723.
        host.Type("34");
        host.Press(Key.Backspace);
        host.Press(Key.Home);
        host.Press(Key.Delete);
        host.Type("7");
        Assert.Equal(("723", "x"), (text, other));

        numbersOnly = true;
        host.Type("a");                                     // refused by the caller, so it never was there
        host.Press(Key.End);
        host.Type("0");
        // Had the field kept the refused letter, the next text would be 7a230, which does not
        // parse, and text would have stayed 723.
        Assert.Equal("7230", text);

        host.Tap(At(50, 65));
        host.Type("y");
        host.Tap(At(600, 600));
        host.Type("z");
        Assert.Equal(("7230", "xy"), (text, other));
    }

    [Fact]
    public void A_slider_and_a_toggle_follow_the_mouse()
    {
        using TestHost host = new();
        float value = 5;
        bool on = false;
        Open(() =>
        {
            value = Gui.Slider(new Rect(0, 0, 112, 30), value, 0, 100);
            on = Gui.Toggle(new Rect(0, 50, 112, 30), on, "on");
        });
        host.Frame();
        Assert.Equal(5, value);
        // 56 is half of the width of 112, so the value is the middle of 0 to 100.
        host.Hold(At(56, 15));
        Assert.Equal(50, value);
        // While held, the slider follows the mouse outside its rectangle, and the value stops at
        // the upper end.
        host.Hold(At(900, 200));
        Assert.Equal(100, value);
        host.Release();
        host.Tap(At(50, 65));
        Assert.Equal((100f, true), (value, on));
    }

    /// <summary>
    /// Presses at the start, moves 15 pixels in the direction of up, then goes to the full distance
    /// and releases. Both moves count from the start, so up is the whole way and is not added to
    /// the 15; with a size below 15 the last step would go back.
    /// </summary>
    private static void Drag(TestHost host, Vector2 from, float up)
    {
        host.Hold(from);
        host.Hold(from + new Vector2(0, MathF.Sign(up) * 15));     // beyond the threshold
        host.Hold(from + new Vector2(0, up));
        host.Release();
    }
}
