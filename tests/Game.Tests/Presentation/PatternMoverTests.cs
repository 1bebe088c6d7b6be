/*
 * Runs a pattern mover on a node and compares how far the node has come with distances worked out
 * from speed, jump length and pattern. The mover shifts the node along the road, while the height
 * of a jump goes to the child body. The constructor sets up a straight line and a jump curve, and
 * each test changes the settings before it lets the host run. The last test checks the drawer,
 * which shows a pattern as overlay lines without moving anything.
 */
using System.Numerics;
using Bezier;

namespace Game.Tests;

/// <summary>What moves along a pattern, and what draws it.</summary>
public sealed class PatternMoverTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Node node = new("Flyer") { Position = new Vector3(0, 5, 0) };
    private readonly Node body;
    private readonly MovementPatternController mover;

    public PatternMoverTests()
    {
        body = new Node("Body", node);
        mover = node.Add<MovementPatternController>();
        mover.JumpObject = body;
        // The tangents make this the parabola 2t - t², which rises from 0 to 1 at t = 1 and is
        // back at 0 at t = 2.
        mover.jumpCurve = new Curve(new CurveKey(0, 0, 2, 2), new CurveKey(1, 1, 0, 0), new CurveKey(2, 0, -2, -2));
        (mover.ForwadDirection, mover.RightDirection, mover.UpDirection) = (Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY);
        mover.settings.MovementPattern = new MovementPattern { Type = PatternType.StraightLine };
        mover.automatic = true;
    }

    public void Dispose() => host.Dispose();

    private Vector3 Moved => node.Position - new Vector3(0, 5, 0);

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, "expected " + expected + ", got " + actual);

    [Fact]
    public void It_adds_its_steps_to_where_others_put_the_node()
    {
        (mover.settings.MovementStyle, mover.settings.MovementSpeed) = (MovementStyleType.ConstantSpeed, 2);
        host.Run(1);
        Near(new Vector3(0, 0, 2), Moved);
        node.Position += new Vector3(7, 0, 0);
        host.Run(1);
        // The 7 that the test added survives because the mover adds steps instead of setting a
        // position; z is 2 seconds at speed 2.
        Near(new Vector3(7, 0, 4), Moved);
        mover.automatic = false;
        host.Run(1);
        mover.automatic = true;
        host.Run(1);
        // One second switched off and one switched on again leave z at 4.
        Near(new Vector3(7, 0, 4), Moved);
    }

    [Fact]
    public void Jumps_and_rests_together_keep_the_speed()
    {
        // 1/64 is exact in binary, so adding up the steps brings no rounding error to the phase
        // limits.
        const float Step = 1 / 64f;
        mover.settings.MovementStyle = MovementStyleType.ConstantSpeedJumping;
        host.Run(1, Step);
        Near(default, Moved);
        host.Run(0.5f, Step);
        // The first second was rest. Half-way through the jump the node has done about 1 of its 2
        // units, and the body is near its highest point.
        Assert.InRange(Moved.Z, 0.9f, 1.1f);
        Assert.InRange(body.LocalPosition.Y, 9, 10);
        host.Run(0.6f, Step);
        Near(new Vector3(0, 0, 2), Moved);
        Near(default, body.LocalPosition);
        host.Run(0.8f, Step);
        Near(new Vector3(0, 0, 2), Moved);
        host.Run(8, Step);
        // A round of about one second's rest and one second's jump covers 2 units. After 10.9
        // seconds in all, five rounds are done and z is about 10.
        Assert.InRange(Moved.Z, 9.5f, 12);
    }

    [Fact]
    public void Turning_round_in_a_jump_mirrors_the_rest_of_the_way()
    {
        // The slope is 5 long (3 to the right, 4 ahead), so with a jump distance of 5 one jump
        // covers it from end to end.
        BezierCurveData slope = new() { points = [new BezierPointData(), new BezierPointData(new Vector3(3, 4, 0))] };
        mover.settings.MovementPattern = new MovementPattern { Type = PatternType.BezierCurve, BezierCurve = slope };
        (mover.settings.MovementStyle, mover.settings.JumpDistance, mover.settings.JumpSpeed) = (MovementStyleType.FreeJumping, 5, 5);
        host.Until(() => Moved.X > 1);
        float turn = Moved.X;
        mover.ReactToCollision();
        host.Frame();
        Assert.InRange(Moved.X, turn - 0.2f, turn);
        host.Until(() => mover.LandingTime > mover.JumpTime);
        // Only the sideways part is mirrored. Turning at x 1.1 leaves 1.9 to go, so it lands at
        // 1.1 - 1.9 = -0.8, while z still reaches 4.
        Near(new Vector3(turn - (3 - turn), 0, 4), Moved);
        host.Run(2.5f);
        // The next jump runs along the mirrored slope as well: another 3 to the left and 4 ahead.
        Near(new Vector3(turn - (3 - turn) - 3, 0, 8), Moved);
    }

    [Theory]
    [InlineData(MovementStyleType.FreeJumping, 0, 0)]
    // As slow as he is to advance: no jump is long enough, so free ones have to do.
    [InlineData(MovementStyleType.ConstantSpeedJumping, 3, 3)]
    public void Settings_that_do_not_go_together_leave_it_in_the_world(MovementStyleType style, float distance, float moved)
    {
        (mover.settings.MovementStyle, mover.settings.JumpDistance, mover.settings.JumpSpeed) = (style, distance, 1);
        host.Run(4.5f);
        // A jump of 3 at speed 1 takes 3 seconds, so one fits into the time. A position that is
        // not a number would fail here too, since its distance compares as false.
        Near(new Vector3(0, 0, moved), Moved);
    }

    [Theory]
    [InlineData(4, 9)]
    [InlineData(0, 1)]
    [InlineData(-4, 1)]
    public void A_course_is_drawn_from_the_node_on(int sampleRate, int lines)
    {
        PathDrawer drawer = node.Add<PathDrawer>();
        drawer.pattern = new MovementPattern { Type = PatternType.SineWave };
        (drawer.forwadDirection, drawer.rightDirection) = (Vector3.UnitZ, Vector3.UnitX);
        (drawer.pathLength, drawer.sampleRate) = (1, sampleRate);
        Overlay.On = true;
        host.Frame();
        Assert.Equal(lines, Overlay.Lines.Count);
        // The straight line from the node to the end of the course comes last, and it is the only
        // one left when the sample rate is zero or negative.
        Assert.Equal(new OverlayLine(node.Position, new Vector3(0, 5, 1), new Color(0, 1, 0)), Overlay.Lines[^1]);
        if (lines == 1) return;
        Vector3[] path = [.. Overlay.Lines.Where(line => line.Color == Color.White).Select(line => line.To)];
        // With four samples the wave is at its right peak after a quarter of the length and at its
        // left peak after three quarters.
        Near(new Vector3(1, 5, 0.25f), path[0]);
        Near(new Vector3(-1, 5, 0.75f), path[2]);
    }
}
