/*
 * Checks timed moves, scales and swaying paths by running them on nodes. Each test hands nodes to
 * the one animator, lets the host run for some seconds and then reads position or scale. The host
 * is created before the animator's node and disposed after each test.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class ObjectAnimatorTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly ObjectAnimator animator = new Node("Animator").Add<ObjectAnimator>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_moved_object_arrives_and_goes_unless_somebody_keeps_it()
    {
        Node lost = new("Lost"), kept = new("Kept");
        // A way of 1 at speed 2 takes 0.5 seconds: x is 0.6 after 0.3 seconds, and the move is
        // over before 0.6.
        LinearMoveAnimation first = animator.moveToPosLinear(lost, new Vector3(1, 0, 0), 2);
        animator.moveToPosLinear(kept, new Vector3(1, 0, 0), 2).customClean = _ => false;
        host.Run(0.3f);
        Assert.Equal(0.6f, lost.Position.X, 0.01f);
        host.Run(0.3f);
        Assert.True(lost == null && kept.Position.X == 1);

        int id = first.id;
        LinearMoveAnimation again = animator.moveToPosLinear(kept, Vector3.Zero, 1);
        LinearMoveAnimation other = animator.moveToPosLinear(kept, Vector3.Zero, 1);
        // One of the two new moves reuses the finished animation object, so a reference kept from
        // before can be told apart only by its id, which has grown.
        Assert.Contains(first, new[] { again, other });
        Assert.True(first.id > id);
        // What an earlier caller wanted is no longer asked.
        Assert.Null(again.customClean);
        Assert.Null(other.customClean);
    }

    [Fact]
    public void An_object_that_somebody_removes_holds_up_no_others()
    {
        Node removed = new("Removed"), scaled = new("Scaled") { LocalScale = new Vector3(2, 2, 2) };
        animator.scale(scaled, 1, 3, 1);
        animator.fade(removed, 1, 0, 1);
        removed.RemoveNow();
        host.Run(0.5f);
        // Half-way from 1 to 3 the factor is 2, and it multiplies the scale of 2 that the node
        // began with.
        Assert.Equal(4, scaled.LocalScale.X, 0.1f);
    }

    [Theory]
    [InlineData(false, 0, 0.5f)]
    [InlineData(true, -0.5f, 0)]
    public void A_swaying_object_strays_from_its_way(bool circular, float x, float y)
    {
        Node node = new("Leaf");
        // A quarter of a turn after a quarter of a second; the way leads along the road.
        if (circular) animator.moveToPosWobbleCircular(node, new Vector3(0, 0, 9), 4, 1, 0.5f);
        else animator.moveToPosWobbleSideways(node, new Vector3(0, 0, 9), 4, 1, 0.5f);
        // Speed 4 for 0.25 seconds gives z 1 in both cases.
        host.Run(0.25f, 0.05f);
        Assert.True(Vector3.Distance(new Vector3(x, y, 1), node.Position) < 0.01f);
    }
}
