/*
 * Feeds touches and keys into a running track and checks what the runner makes of them: swipes,
 * glides, jumps, and the time he stays invulnerable. Input is set first through TestHost, then a
 * frame has to pass before the result can be read from lastSwipeType, GlideInProgress or the
 * position. The input tests begin with Start, which switches Main into the game state; the last
 * test needs only a bare track.
 */
namespace Game.Tests;

public sealed class ControlTests
{
    /// <summary>
    /// 96 pixels to the inch of 2.54 cm make about 37.8 pixels per centimetre, so a step of 0.15 cm
    /// is about 5.7 pixels.
    /// </summary>
    private const float PixelsPerCm = 96 / 2.54f;

    /// <summary>Each step is the way of the finger within 0.02 seconds, in centimetres. It makes all of them so many times.</summary>
    [Theory]
    [InlineData("a flick in two steps", "Right", 2, 0.15f, 0f)]
    [InlineData("up", "Up", 1, 0f, 0.3f)]
    [InlineData("down, a little to the left", "Down", 1, -0.1f, -0.3f)]
    [InlineData("as far to the side as up", "Left", 1, -0.3f, 0.3f)]
    [InlineData("too slow", "", 7, 0.04f, 0f)]
    [InlineData("back and forth", "Right", 1, -0.15f, 0f, 0.15f, 0f, 0.25f, 0f)]
    [InlineData("slowly across half the picture", "Right", 35, 0.27f, 0f)]
    public void A_quick_stroke_is_a_swipe(string what, string swipes, int times, params float[] way)
    {
        using Track track = Start();
        Vector2 at = new(360, 640);
        List<SwipeType> seen = [];
        Do(TouchPhase.Began);
        // The way holds pairs of x and y, hence steps of two, and the remainder starts it again
        // for each repetition. The last case makes 35 steps of 0.27 cm, about 357 pixels in all,
        // and must still give one swipe only.
        for (int i = 0; i < times * way.Length; i += 2)
        {
            at += new Vector2(way[i % way.Length], way[(i + 1) % way.Length]) * PixelsPerCm;
            Do(TouchPhase.Moved);
        }
        Do(TouchPhase.Ended);
        Assert.True(swipes == string.Join(' ', seen), what + ": " + string.Join(' ', seen));

        void Do(TouchPhase phase)
        {
            // Cleared before each touch, so that a swipe left from the step before is not counted
            // again, while a second real one would show as "Right Right".
            track.Character.lastSwipeType = SwipeType.None;
            TestHost.Touch(1, phase, at);
            track.Frame(0.02f);
            if (track.Character.lastSwipeType != SwipeType.None) seen.Add(track.Character.lastSwipeType);
        }
    }

    [Fact]
    public void A_finger_that_stays_down_glides_also_after_a_swipe()
    {
        using Track track = Start();
        track.Runner.SetGlidingEnabled(true);
        InputActions.instance!.ProcessHolds = InputActions.instance.ProcessHoldAfterSwipe = true;
        TestHost.Touch(1, TouchPhase.Began, new Vector2(360, 640));
        track.Frame();
        // Y grows upwards: 40 pixels more within one frame, about 1 cm, make a swipe up. The
        // finger stays down afterwards, and that is what starts the glide.
        TestHost.Touch(1, TouchPhase.Moved, new Vector2(360, 680));
        track.Frame();
        Assert.Equal(SwipeType.Up, track.Character.lastSwipeType);
        track.Hands.Until(() => track.Runner.GlideInProgress, 1);
        TestHost.Touch(1, TouchPhase.Ended, new Vector2(360, 680));
        track.Frame();
        Assert.False(track.Runner.GlideInProgress);
    }

    /// <summary>Whichever frame of a jump the key goes down in, and whenever the next jump is asked for.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(18)]
    [InlineData(10)]
    public void A_key_that_is_held_glides_and_costs_no_jump(int framesASecond)
    {
        using Track track = Start();
        InputActions.instance!.ProcessHolds = InputActions.instance.ProcessHoldAfterSwipe = true;
        int late = framesASecond / 2;
        // The second argument 0 falls together with the first jump, so only one is asked for. The
        // glide key goes down at frame -1, before the jump, up to nearly half a second after it;
        // at 60 frames that is -1 to 28.
        Assert.All(Enumerable.Range(-1, late), held => Assert.Equal((1, 1, 0), Play(held, again: 0)));
        // Here the glide key goes down one frame after the second jump was asked for, and both
        // jumps must still happen, each with its glide.
        Assert.All(Enumerable.Range(2, late - 1), again => Assert.Equal((2, 2, 0), Play(again + 1, again)));

        // Counts his glides, and his jumps by their tops. The last number draws him down, although he runs again.
        (int Jumps, int Glides, float Down) Play(int held, int again)
        {
            int jumps = 0, glides = 0;
            bool wasHigh = false, glided = false;
            for (int frame = -1; frame < 3.5f * framesASecond; frame++)
            {
                TestHost.Hold(Key.Up, frame == 0 || frame == again);
                TestHost.Hold(Key.Space, frame >= held);
                track.Frame(1f / framesASecond);
                // A jump counts once, when he rises above 2 from below it, so hovering up there
                // adds nothing.
                bool isHigh = track.Position.Y > 2;
                // The flag alone is not enough: a glide counts from when he is also dropping.
                bool isGliding = track.Runner.GlideInProgress && track.Runner.MovementState == MoveState.Dropping;
                if (isHigh && !wasHigh) jumps++;
                if (isGliding && !glided) glides++;
                (wasHigh, glided) = (isHigh, isGliding);
            }
            // Read while the key is still held. After that it is let go for one frame, because the
            // next call goes on with the same track and must not begin with a held key.
            float down = track.Runner.Movement.Y;
            TestHost.Hold(Key.Space, down: false);
            track.Frame();
            return (jumps, glides, down);
        }
    }

    [Fact]
    public void Keys_steer_unless_a_panel_asks_about_the_run()
    {
        using Track track = Start();
        track.Hands.Press(Key.Left);
        Assert.Equal(SwipeType.Left, track.Character.lastSwipeType);
        // The numbers choose a speed, but not for a player.
        float speed = track.Runner.CurrentMovementSpeed;
        track.Hands.Press(Key.D5);
        Assert.Equal(speed, track.Runner.CurrentMovementSpeed);
        TestHost.Hold(Key.Space);
        track.Frame();
        // Set by hand, so that there is a glide to be ended once the panel has closed.
        track.Runner.GlideInProgress = true;
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        // The key right must not get through to him, so the last swipe is still the one to the
        // left.
        track.Hands.Press(Key.Right);
        Assert.Equal(SwipeType.Left, track.Character.lastSwipeType);
        // What was let go behind the panel is not held any more.
        TestHost.Hold(Key.Space, down: false);
        track.Run(0.5f);
        GUIPanels.instance.CloseGUIPanel(PanelId.UiCanvas_PauseMenu, immediate: true, destroyBackground: true);
        track.Run(0.5f);
        Assert.False(track.Runner.GlideInProgress);
    }

    [Fact]
    public void He_is_invulnerable_for_as_long_as_was_said()
    {
        using Track track = new();
        track.Character.SetInvulnerable(2);
        track.Run(1.5f);
        Assert.True(track.Character.IsInvulnerable);
        // This makes 2.2 seconds altogether, just beyond the 2 that were asked for.
        track.Run(0.7f);
        Assert.False(track.Character.IsInvulnerable);
    }

    private static Track Start()
    {
        Track track = new();
        Main.instance!.SetGameState(GameState.Game);
        return track;
    }
}
