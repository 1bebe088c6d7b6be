/*
 * Checks that what hangs from the head by a Dangle trails its movement and settles again, and that
 * the runner's own way forward does not make it swing. Each test gets a fresh host with a head
 * below an animated runner, hangs a node on it with Hang, turns the head by 40 degrees and steps
 * in frames of 0.02 seconds.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class DangleTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Node runner = new("Runner"), head = new("Head");

    public DangleTests()
    {
        runner.Add<Animator>();
        head.SetParent(runner, keepWorld: false);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_lantern_follows_the_head_late_and_hangs_straight_again()
    {
        Node lantern = Hang(slack: 1);
        head.LocalEuler = new Vector3(0, 0, 40);
        host.Frame();
        head.LocalPosition = new Vector3(0.2f, 0, 0);
        host.Frame(0.02f);
        Assert.InRange(lantern.Up.X, 0.2f, 0.8f);
        // Four seconds to settle. With slack 1 it ends upright in the world, although the head
        // stays tilted.
        for (int i = 0; i < 200; i++) host.Frame(0.02f);
        Assert.InRange(Vector3.Distance(Vector3.UnitY, lantern.Up), 0, 0.001f);
    }

    [Fact]
    public void The_way_down_the_street_does_not_swing_what_hangs_on_the_runner()
    {
        Node tuft = Hang(slack: 0);
        head.LocalEuler = new Vector3(0, 0, 40);
        for (int i = 0; i < 100; i++)
        {
            // This is 20 units a second; with slack 0 the node must still end in line with the
            // head.
            runner.Position += new Vector3(0, 0, 0.4f);
            host.Frame(0.02f);
        }
        Assert.InRange(Vector3.Distance(head.Up, tuft.Up), 0, 0.001f);
    }

    private Node Hang(float slack)
    {
        Node node = new("Hanging");
        node.SetParent(head, keepWorld: false);
        node.Add<Dangle>().Slack = slack;
        return node;
    }
}
