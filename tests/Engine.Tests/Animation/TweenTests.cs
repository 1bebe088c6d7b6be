/*
 * Checks that tweens reach their targets in time, run side by side, and stop without calling Done
 * when they are cancelled or their node is removed. Each test makes bare nodes under a TestHost
 * and steps the frames by hand. The ids that Tween hands out serve for IsRunning and Cancel.
 */
namespace Engine.Tests.Animation;

public sealed class TweenTests
{
    [Fact]
    public void Movements_run_side_by_side_and_end_where_they_should()
    {
        using TestHost host = new();
        Node parent = new("parent") { Position = new Vector3(10, 0, 0) }, node = new("node", parent);
        int done = 0;
        long move = Tween.Move(node, new Vector3(12, 2, 0), 1, new TweenOptions(Done: () => done++));
        long scale = Tween.Scale(node, new Vector3(3), 0.5f, new TweenOptions(Delay: 0.5f, From: new Vector3(2)));
        Tween.Turn(node, Vector3.UnitZ, 360 + 90, 1);
        Assert.NotEqual(move, scale);

        host.Run(0.4f, 0.1f);
        // During the delay the scale is left alone; From takes hold when the half second is over.
        Assert.Equal(Vector3.One, node.LocalScale);
        host.Frame(0.1f);
        // Move aims at a place in the world: halfway from the parent's 10 to 12.
        Assert.Equal(11, node.Position.X, 1e-4f);
        Assert.Equal(2, node.LocalScale.X, 1e-3f);
        // Half of 450, so the whole turn is really made and not cut down to 90.
        Assert.Equal(225, node.LocalEuler.Z, 1e-2f);
        Assert.True(Tween.IsRunning(move) && done == 0);
        host.Run(0.6f, 0.1f);
        Assert.Equal((new Vector3(12, 2, 0), new Vector3(3), 1), (node.Position, node.LocalScale, done));
        Assert.Equal(90, node.LocalEuler.Z, 1e-2f);
        Assert.False(Tween.IsRunning(move) || Tween.IsRunning(scale));
    }

    [Fact]
    public void One_axis_leaves_the_others_to_code_and_an_eased_squash_comes_back()
    {
        using TestHost host = new();
        Node runner = new("runner"), icon = new("icon");
        Tween.MoveAxis(runner, 0, 5, 0.5f, new TweenOptions(Ease: Easing.Out));
        Tween.Scale(icon, new Vector3(0.8f, 1.2f, 1), 0.5f, new TweenOptions(Ease: Curve.Smooth((0, 0), (0.5f, 1), (1, 0))));
        for (int i = 0; i < 6; i++)
        {
            runner.Position += new Vector3(0, 0, 2);
            host.Frame(0.1f);
            // After 0.2 of 0.5 seconds: 1 - 0.6 * 0.6 = 0.64 of the way.
            if (i == 1) Assert.Equal(5 * 0.64f, runner.Position.X, 1e-3f);
        }
        // The curve returns to 0, which is the scale the icon began with, not the target.
        Assert.Equal((new Vector3(5, 0, 12), Vector3.One), (runner.Position, icon.LocalScale));
    }

    [Fact]
    public void Cancelled_movements_and_those_of_removed_nodes_end_silently()
    {
        using TestHost host = new();
        List<string> done = [];
        Node gone = new("gone"), stays = new("stays");
        long a = Tween.Move(gone, Vector3.One, 0.2f, new TweenOptions(Done: () => done.Add("gone")));
        long b = Tween.Move(stays, Vector3.One, 0.2f, new TweenOptions(Done: () => done.Add("cancelled")));
        Tween.Scale(stays, Vector3.Zero, 0.2f, new TweenOptions(Done: () =>
        {
            done.Add("first");
            // Begun within Done it waits for the next frame, even though it takes no time.
            Tween.Scale(stays, Vector3.One, 0, new TweenOptions(Done: () => done.Add("second")));
        }));
        host.Frame(0.1f);
        gone.RemoveNow();
        Tween.Cancel(b);
        Tween.Cancel(0);
        host.Frame(0.1f);
        Assert.False(Tween.IsRunning(a) || Tween.IsRunning(b) || Tween.IsRunning(0));
        // Cancelling leaves the node where it had got to.
        Assert.Equal(0.5f, stays.Position.X, 1e-3f);
        Assert.Equal(["first"], done);
        host.Frame(0.1f);
        Assert.Equal(["first", "second"], done);
    }

    [Fact]
    public void A_path_is_one_arc_below_the_parent()
    {
        using TestHost host = new();
        Node parent = new("parent") { Position = new Vector3(100, 0, 0) }, node = new("node", parent);
        Tween.Path(node, [new(0, 10, 0), new(0, 0, 0), new(0, 10, 0), new(0, 0, 0)], 1);
        host.Frame(1e-5f);
        Assert.Equal(10, node.LocalPosition.Y, 1e-2f);
        host.Run(0.5f, 0.1f);
        // Halfway along a cubic arc the points weigh 1, 3, 3 and 1 eighths: (10 + 0 + 30 + 0) / 8
        // = 5.
        Assert.Equal(5, node.LocalPosition.Y, 1e-3f);
        host.Run(0.6f, 0.1f);
        Assert.Equal(Vector3.Zero, node.LocalPosition);
    }
}
