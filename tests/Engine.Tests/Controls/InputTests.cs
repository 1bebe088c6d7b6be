/*
 * Checks how raw keyboard, mouse and focus state turns into the per-frame answers of Input, and
 * how the picture is fitted into a window. Tests write to InputTurns.Current.State or use
 * TestHost, let a frame pass and then read Input. Down and Up hold for one frame, so the number of
 * frames between two readings is part of what is tested.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class InputTests
{
    private static InputState State => InputTurns.Current.State;

    /// <summary>
    /// Read afresh on each access, so two assertions with a frame between them see different
    /// frames.
    /// </summary>
    private static (bool Down, bool Held, bool Up) Space => (Input.Down(Key.Space), Input.Held(Key.Space), Input.Up(Key.Space));

    [Fact]
    public void A_key_is_never_lost_and_its_release_never_comes_before_its_press()
    {
        using TestHost host = new();
        host.Press(Key.Space);                              // down and up between two frames
        Assert.Equal((true, true, true), Space);
        host.Frame();
        Assert.Equal((false, false, false), Space);

        State.Held[(int)Key.Space] = true;
        host.Frame();
        Assert.Equal((true, true, false), Space);
        host.Frame();
        Assert.Equal((false, true, false), Space);

        host.Press(Key.Space);                              // let go and pressed again between two frames, then held
        // Held stays set during this press, so the first frame reports the release and the next
        // one the new press. Both in a single frame would look like a short tap.
        Assert.Equal((false, false, true), Space);
        host.Frame();
        Assert.Equal((true, true, false), Space);

        State.Held[(int)Key.Space] = false;
        host.Frame();
        Assert.Equal((false, false, true), Space);
    }

    [Fact]
    public void A_click_counts_also_when_it_is_over_within_a_frame()
    {
        using TestHost host = new();
        // Buttons stays false here: the click is known from Clicked alone and still yields press,
        // hold and release in one frame.
        State.Clicked = true;
        host.Frame();
        Assert.Equal((true, true, true), (Input.Mouse.Down, Input.Mouse.Held, Input.Mouse.Up));
        host.Frame();
        Assert.Equal((false, false, false), (Input.Mouse.Down, Input.Mouse.Held, Input.Mouse.Up));
    }

    [Fact]
    public void A_window_without_focus_holds_no_keys()
    {
        using TestHost host = new();
        State.Held[(int)Key.Space] = State.Buttons[0] = true;
        host.Frame();
        host.Focus(false);
        host.Frame();
        Assert.Equal((false, false, true), Space);
        Assert.True(Input.Mouse.Up);
        host.Frame();
        Assert.Equal((false, false, false), Space);         // still held by the hand, but not pressed anew
        Assert.False(Input.Mouse.Held);

        host.Press(Key.Space);
        // Counts as a new press although the raw Held entry was set all along and the test has not
        // given the focus back.
        Assert.True(Input.Down(Key.Space));
    }

    [Fact]
    public void Three_fingers_stand_in_the_middle_of_the_picture_while_their_keys_are_held()
    {
        using TestHost host = new();
        State.MousePosition = new Vector2(-50, 2000);
        State.Held[(int)Key.Control] = State.Held[(int)Key.F1] = true;
        host.Frame();
        Assert.Equal([(0, TouchPhase.Began), (1, TouchPhase.Began), (2, TouchPhase.Began)], Input.Touches.Select(t => (t.Id, t.Phase)));
        // Leaves a tenth of 720 by 1280 free on each side: 72 and 128 at the edges, 576 by 1024
        // within. The mouse at (-50, 2000) lies outside, yet the touches stay inside and apart
        // from each other.
        Rect middle = new(72, 128, 576, 1024);
        Assert.All(Input.Touches, touch => Assert.True(middle.Contains(touch.Position)));
        Assert.Equal(3, Input.Touches.Select(touch => touch.Position).Distinct().Count());

        State.MousePosition = new Vector2(360, 640);
        host.Frame();
        Assert.Equal(new Touch(0, TouchPhase.Moved, new Vector2(360, 640)), Input.Touches[0]);
        host.Frame();
        Assert.Equal(TouchPhase.Stationary, Input.Touches[0].Phase);

        // Control remains held; letting go of F1 is enough to end the touches, which stay listed
        // for one more frame as Ended.
        State.Held[(int)Key.F1] = false;
        host.Frame();
        Assert.All(Input.Touches, touch => Assert.Equal(TouchPhase.Ended, touch.Phase));
        host.Frame();
        Assert.Empty(Input.Touches);
    }

    [Theory]
    [InlineData(720, 1280, 0, 0, 720, 1280)]
    [InlineData(1440, 1280, 360, 0, 720, 1280)]             // bars left and right
    [InlineData(360, 1000, 0, 180, 360, 640)]               // bars above and below
    public void The_picture_keeps_its_form_in_any_window(int width, int height, float x, float y, float shownWidth, float shownHeight)
    {
        using TestHost host = new();
        // The scale is the smaller of width / 720 and height / 1280, and the space left over is
        // split evenly. For 360 by 1000 it is 0.5, so 640 of the height is used and (1000 - 640) /
        // 2 = 180 lies below.
        Assert.Equal(new Rect(x, y, shownWidth, shownHeight), Screen.ShownIn(new Vector2(width, height)));
    }
}
