/*
 * Checks that a CameraRig picks one live VirtualCamera by priority and moves its own node, which
 * also carries the Camera, to that camera's view, blending when the live one changes. Rig gives a
 * linear blend of one second and Add places cameras along X, so many expected positions are a
 * plain proportion of the time passed. A change of priority shows in Live at once. Unless the rig
 * has been asked before, the first frame after a change only starts the blend, and its time does
 * not count.
 */
namespace Engine.Tests.Cameras;

public sealed class CameraRigTests
{
    private static VirtualCamera Add(string name, float x, int priority = 0)
    {
        VirtualCamera camera = new Node(name) { Position = new Vector3(x, 0, 0) }.Add<VirtualCamera>();
        camera.Priority = priority;
        return camera;
    }

    private static CameraRig Rig(float seconds = 1)
    {
        Node node = new("Main");
        node.Add<Camera>();
        CameraRig rig = node.Add<CameraRig>();
        rig.DefaultBlend = new Blend { Style = BlendStyle.Linear, Seconds = seconds };
        return rig;
    }

    [Fact]
    public void The_highest_priority_is_live_and_the_latest_among_equals()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        Assert.True(rig.Live == null && !rig.IsBlending);
        host.Frame();

        // The extremes of int would make an order found by subtraction overflow and fail.
        VirtualCamera low = Add("low", 1, int.MinValue), high = Add("high", 2, int.MaxValue), zero = Add("zero", 3);
        Assert.Same(high, rig.Live);
        high.Priority = int.MinValue;
        Assert.Same(zero, rig.Live);
        zero.Enabled = false;
        // Here low and high share int.MinValue, and high wins because it was switched on later.
        // Switching low off and on makes it the latest in turn.
        Assert.Same(high, rig.Live);
        low.Enabled = false;
        low.Enabled = true;
        Assert.Same(low, rig.Live);
    }

    [Fact]
    public void The_first_camera_cuts_and_an_interrupted_blend_goes_on_from_what_is_shown()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        VirtualCamera a = Add("a", 0, 1), b = Add("b", 10), c = Add("c", 100);
        a.FieldOfView = 40;
        host.Frame(0.1f);
        Assert.Equal((0f, 40f, false), (rig.Node.Position.X, rig.Node.Get<Camera>()!.FieldOfView, rig.IsBlending));

        b.Priority = 2;
        Assert.True(rig.IsBlending && rig.TakesPart(a) && rig.TakesPart(b));
        host.Frame(0.1f);
        // Asking IsBlending has already started the blend, so the frame of 0.1 s counts here and
        // 0.5 s have passed: half way from 0 to 10.
        host.Run(0.4f, 0.1f);
        Assert.Equal(5, rig.Node.Position.X, 1e-3f);
        Assert.Equal(50, rig.Node.Get<Camera>()!.FieldOfView, 1e-3f);

        c.Priority = 3;
        // A frame of almost no time: the picture must still stand near 5, where the first blend
        // was interrupted, and not jump to 10 or 0.
        host.Frame(1e-4f);
        Assert.Equal(5, rig.Node.Position.X, 0.1f);
        float last = 0;
        for (int i = 0; i < 9; i++)
        {
            host.Frame(0.1f);
            Assert.True(rig.Node.Position.X > last);
            last = rig.Node.Position.X;
        }
        // The blend from a to b is over by now, after 0.5 s and another 0.9 s, so a has dropped
        // out, while the one to c still needs b.
        Assert.True(rig.TakesPart(b) && !rig.TakesPart(a));
        host.Frame(0.11f);
        Assert.Equal((100f, false, false), (rig.Node.Position.X, rig.IsBlending, rig.TakesPart(b)));
    }

    /// <summary>Over, back at once, and over again: each way is as long as what lies behind the picture.</summary>
    [Fact]
    public void A_blend_can_turn_back_in_the_middle()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        rig.DefaultBlend = new Blend { Style = BlendStyle.Ease, Seconds = 1, TurnsBack = true };
        VirtualCamera a = Add("a", 0, 1), b = Add("b", 10);
        host.Frame(0.1f);
        Go(b, 0);
        float there = Go(b, 0.2f);
        Assert.Equal(there, Go(a, 0), 1e-3f);
        // Back after 0.2 s, as long as the way over took, and not after the full second.
        Assert.Equal(0, Go(a, 0.2f));
        Assert.False(rig.IsBlending);

        Go(b, 0);
        Go(b, 0.2f);
        Go(b, 0.2f);
        Go(a, 0);
        there = Go(a, 0.1f);
        Assert.Equal(there, Go(b, 0), 1e-3f);
        // 0.4 s over, 0.1 s back and 0.2 s over again leave 0.5 s of the second, the middle of the
        // ease.
        Assert.Equal(5, Go(b, 0.2f), 1e-3f);

        // Makes the given camera live and returns where the rig stands after one frame. With 0
        // seconds it only turns the blend around, which must not move the picture.
        float Go(VirtualCamera to, float seconds)
        {
            (a.Priority, b.Priority) = to == a ? (1, 0) : (0, 1);
            host.Frame(seconds);
            return rig.Node.Position.X;
        }
    }

    [Fact]
    public void A_camera_that_is_gone_leaves_its_last_place_behind_and_one_that_is_off_goes_on_following()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        VirtualCamera off = Add("off", 0), a = Add("a", 8), b = Add("b", 0, -1);
        (off.Follow, off.Body) = (new Node("target"), CameraBody.Offset);
        off.Priority = 1;
        host.Frame(0.1f);
        off.Node.Active = false;
        host.Frame(0.1f);
        off.Follow.Position = new Vector3(0, 0, 100);
        host.Frame(0.25f);
        // A quarter of the blend to a is over, so off still weighs 0.75, and its target's new Z of
        // 100 shows as 75.
        Assert.Equal(75, rig.Node.Position.Z, 1e-3f);
        host.Run(1);

        a.Node.RemoveNow();
        host.Frame(0.1f);
        Assert.Same(b, rig.Live);
        host.Frame(0.25f);
        // The blend starts from 8, where the removed camera last stood: a quarter of the way to 0
        // is 6.
        Assert.Equal(6, rig.Node.Position.X, 1e-3f);
    }

    [Fact]
    public void A_camera_that_is_switched_off_in_its_blend_counts_as_it_stood()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        VirtualCamera a = Add("a", 0), b = Add("b", 10, -1);
        host.Frame(0.1f);
        b.Priority = 1;
        host.Frame(0.1f);
        host.Run(0.5f, 0.1f);
        a.Enabled = false;
        a.Node.Position = new Vector3(1000, 0, 0);
        host.Frame(0.1f);
        // 0.6 of the way from 0 to 10. Had the new place of a counted, its share of 0.4 would have
        // put the rig at 406.
        Assert.Equal(6, rig.Node.Position.X, 1e-3f);
    }

    [Theory]
    [InlineData("Middle", "Left", 0.25f)]
    [InlineData("Menu", "Left", 3)]
    [InlineData("Menu", "Middle", 0.5f)]
    [InlineData("Middle", "Right", 2)]
    [InlineData("Left", "Right", 9)]
    public void Blends_are_chosen_by_the_names_of_both_cameras(string from, string to, float seconds)
    {
        using TestHost host = new();
        CameraRig rig = Rig(9);
        rig.Blends = new BlendTable
        {
            Entries =
        [
            Entry("Middle", "", 2), Entry("", "Left", 3), Entry("Middle", "Left", 0.25f), Entry("Menu", "Middle", 0.5f),
        ]
        };
        // Middle to Left takes the entry that names both, though two others stand before it in the
        // list; Left to Right finds none and gets the default of 9 s.
        Assert.Equal(seconds, rig.BlendBetween(from, to).Seconds);

        static BlendEntry Entry(string from, string to, float seconds) =>
            new() { From = from, To = to, Blend = new Blend { Style = BlendStyle.Ease, Seconds = seconds } };
    }

    [Fact]
    public void The_rig_can_blend_while_time_stands_still()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        VirtualCamera a = Add("a", 0), b = Add("b", 10, -1);
        Time.Scale = 0;
        host.Frame(0.1f);
        b.Priority = 1;
        host.Frame(0.1f);
        host.Frame(0.5f);
        Assert.Equal(0, rig.Node.Position.X);
        rig.IgnoreTimeScale = true;
        host.Frame(0.5f);
        Assert.Equal(5, rig.Node.Position.X, 1e-3f);
        Assert.True(rig.TakesPart(a));
    }

    private sealed class Freeze : CameraExtension
    {
        public override void AfterStage(VirtualCamera camera, CameraStage stage, ref CameraState state, float dt)
        {
            if (stage == CameraStage.Body) state.Position.X = 7;
        }
    }

    [Fact]
    public void A_followed_node_carries_the_camera_and_framing_puts_it_at_its_place()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        Node target = new("target") { Position = new Vector3(1, 2, 3) };
        VirtualCamera camera = Add("a", 0);
        (camera.Follow, camera.Body, camera.Offset) = (target, CameraBody.Offset, new Vector3(0, 5, -7));
        host.Frame();
        Assert.Equal(new Vector3(1, 7, -4), rig.Node.Position);
        target.Euler = new Vector3(0, 90, 0);
        host.Frame();
        // The offset turns with the target: its -7 along Z becomes -7 along X, giving 1 - 7, 2 + 5
        // and 3.
        Assert.True(Vector3.Distance(new Vector3(-6, 7, 3), rig.Node.Position) < 1e-3f);
        Assert.Equal(90, rig.Node.Euler.Y, 1e-2f);

        camera.Node.Add<Freeze>();
        host.Frame();
        Assert.Equal(7, rig.Node.Position.X);
        camera.Node.Get<Freeze>()!.Enabled = false;

        camera.Body = CameraBody.Framing;
        camera.Node.Euler = new Vector3(10, 180, 0);
        (camera.Distance, camera.ScreenX, camera.ScreenY) = (12, 0.25f, 0.2f);
        host.Frame();
        host.Frame();
        // Framing keeps the camera's own rotation and finds the position from it; the target must
        // then appear at ScreenX and ScreenY, with Distance as its depth.
        Vector3 seen = rig.Node.Get<Camera>()!.ToViewport(target.Position);
        Assert.True(Vector3.Distance(new Vector3(0.25f, 0.2f, 12), seen) < 1e-3f, seen.ToString());
    }

    [Fact]
    public void A_jolt_is_held_and_fades_and_noise_never_stops()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        VirtualCamera camera = Add("a", 0);
        ImpulseSource source = new Node("runner").Add<ImpulseSource>();
        // No signal is set yet, so this must do nothing.
        source.Emit();
        source.Signal = new ImpulseSignal { Duration = 0.15f, PositionX = Curve.Linear(0, 1, 0.15f, 0), PositionY = Curve.Linear(0, 1, 1, 1) };
        (source.Gain, source.Sustain, source.Decay) = (2, 0.3f, 0.4f);
        host.Frame(0.1f);
        source.Emit();
        host.Run(0.2f, 0.1f);
        // What is over does not begin again.
        Assert.Equal(0, rig.Node.Position.X);
        Assert.Equal(2, rig.Node.Position.Y, 1e-3f);
        host.Run(0.2f, 0.1f);
        // 0.4 s after the jolt, 0.3 s were held and 0.1 s of the 0.4 s decay has passed: 2 × 0.75.
        Assert.Equal(1.5f, rig.Node.Position.Y, 1e-3f);
        host.Run(0.4f, 0.1f);
        Assert.Equal(Vector3.Zero, rig.Node.Position);

        camera.Node.Add<CameraNoise>().Amplitude = 2;
        HashSet<Vector3> places = [];
        for (int i = 0; i < 20; i++)
        {
            host.Frame(0.1f);
            places.Add(rig.Node.Position);
            Assert.InRange(rig.Node.Position.Length(), 0, 0.3f);
        }
        Assert.True(places.Count > 15);
    }

    [Fact]
    public void A_change_can_turn_around_what_both_cameras_look_at()
    {
        using TestHost host = new();
        CameraRig rig = Rig();
        rig.DefaultBlend.Around = 5;
        VirtualCamera front = Add("front", 0, 1), back = Add("back", 0);
        (front.Node.Position, front.Node.Euler) = (new Vector3(0, 1, 5), new Vector3(0, 180, 0));
        back.Node.Position = new Vector3(0, 3, -5);
        host.Frame(0.1f);
        Assert.Equal(5, rig.Node.Position.Z, 1e-3f);
        back.Priority = 2;
        host.Frame(0.1f);
        host.Run(0.5f, 0.1f);
        // Both cameras look at the same axis from 5 away, on opposite sides, so half way lies
        // beside it at 5, at the mean height of 2. A straight path would cross the axis itself. A
        // half turn may go either way, hence the absolute values.
        Assert.Equal((5f, 2f, 0f), (MathF.Round(MathF.Abs(rig.Node.Position.X), 3), MathF.Round(rig.Node.Position.Y, 3),
            MathF.Round(MathF.Abs(rig.Node.Position.Z), 3)));
        host.Run(0.5f, 0.1f);
        Assert.Equal(-5, rig.Node.Position.Z, 1e-3f);
    }
}
