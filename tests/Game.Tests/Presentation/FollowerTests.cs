/*
 * Places followers by hand, moves the runner they follow and checks where they stand after a
 * single frame. The host supplies the frames, and positions are compared through Close with a
 * small tolerance.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class FollowerTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Node runner = new("Runner") { Position = new Vector3(0, 1, 10) };

    public void Dispose() => host.Dispose();

    [Fact]
    public void Each_axis_follows_in_its_own_way()
    {
        TargetFollower dolly = new Node("Dolly") { Position = new Vector3(0, 4, 5) }.Add<TargetFollower>();
        dolly.Settings.X = new Axis { AxisStyle = FollowStyle.Instant, Offset = OffsetMode.Centered, OffsetValue = 0.5f, CenterOffsetValue = 1 };
        dolly.Settings.Y = new Axis { AxisStyle = FollowStyle.Smooth, AxisInterval = FollowInterval.Triggered, Smoothening = 3 };
        dolly.Settings.Z = new Axis { AxisStyle = FollowStyle.Instant, Offset = OffsetMode.Automatic };
        dolly.SetTarget(runner);
        // X is not set to be triggered, so this 7 leaves no trace in the position checked below.
        dolly.TriggerX(7, immediate: true);
        runner.Position = new Vector3(-2, 6, 30);
        // X is -0.5 because the runner is left of the middle, however far. Y moves by 3 * 0.1 from
        // 4 towards the runner's old height of 1, ignoring his new 6. Z keeps the first gap: 30 -
        // 5 = 25.
        host.Frame(0.1f);
        // Beside the middle by a fixed amount; slowly to the height of the start; as far behind as at the start.
        Close(new Vector3(-0.5f, 3.7f, 25), dolly.Node.Position);
        Close(Vector3.Normalize(new Vector3(-1, 0, 1)), dolly.Node.Forward);

        dolly.TriggerY(6, immediate: true);
        // So small an X counts as the middle, and the side offset of 0.5 falls away.
        runner.Position = new Vector3(0.0005f, 6, 30);
        host.Frame(0.1f);
        Close(new Vector3(0, 6, 25), dolly.Node.Position);
        Assert.Equal(Vector3.Zero, dolly.LookOffset);
    }

    [Fact]
    public void A_shadow_goes_along_only_where_it_is_told_to()
    {
        SimpleTargetFollower shadow = new Node("Shadow") { Position = new Vector3(3, 0, 3) }.Add<SimpleTargetFollower>();
        // The shadow keeps its own height of 0 while the runner is at 1. Without a target it does
        // not move at all.
        shadow.FollowY = false;
        host.Frame();
        Assert.Equal(new Vector3(3, 0, 3), shadow.Node.Position);
        shadow.Target = runner;
        host.Frame();
        Assert.Equal(new Vector3(0, 0, 10), shadow.Node.Position);
    }

    private static void Close(Vector3 expected, Vector3 actual) =>
        Assert.InRange(Vector3.Distance(expected, actual), 0, 0.001f);
}
