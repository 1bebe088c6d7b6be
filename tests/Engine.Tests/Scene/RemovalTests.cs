/*
 * Checks when removal takes effect, whom it tells, and what becomes of references, children and
 * persistent nodes. Remove waits for the frame or for game time, while RemoveNow finishes before
 * it returns. Removed objects are compared with == null, because the C# reference itself stays
 * set. Probes write the callbacks into told, which is cleared once the setup is done.
 */
namespace Engine.Tests.Scene;

public sealed class RemovalTests
{
    private readonly List<string> told = [];

    [Fact]
    public void A_removed_object_equals_null_wherever_it_is_referred_to()
    {
        using TestHost host = new();
        Node node = new("a");
        node.Remove();
        // Remove only asks for it; until the next frame the node counts as living.
        Assert.True(node != null);
        host.Frame();
        Assert.True(node == null);
        // Assert.Null looks at the bare reference, which == does not change, so Live has to turn a
        // removed node into a real null.
        Assert.Null(node.Live());
    }

    [Fact]
    public void Removal_tells_everything_below_once_also_on_inactive_nodes()
    {
        using TestHost host = new();
        Probe top = Probe.On("top", told), child = Probe.On("child", told, top.Node), hidden = Probe.On("hidden", told, child.Node);
        // Told "disable" here already, so the removal below owes hidden only its "destroy".
        hidden.Node.Active = false;
        told.Clear();
        // Asks for the same removal again from inside it; nothing may be told twice.
        top.Does["disable"] = top.Node.RemoveNow;
        top.Node.RemoveNow();
        // The whole branch is disabled first, parents before children, and only then destroyed in
        // the same order.
        Assert.Equal(["top disable", "child disable", "top destroy", "child destroy", "hidden destroy"], told);
        Assert.True(child == null && hidden.Node == null);
        host.Frame();
    }

    [Fact]
    public void A_node_that_a_last_callback_hangs_elsewhere_lives_on()
    {
        using TestHost host = new();
        Node pool = new("pool");
        Probe block = Probe.On("block", told), coin = Probe.On("coin", told, block.Node);
        // Runs while block is being removed, before its branch is destroyed; coin then hangs below
        // pool and is spared.
        block.Does["disable"] = () => coin.Node.SetParent(pool);
        block.Node.RemoveNow();
        told.Clear();
        host.Frame();
        Assert.Equal(["coin start", "coin frame", "coin late"], told);
        Assert.Same(coin, pool.GetBelow<Probe>());
    }

    [Fact]
    public void A_removed_node_cannot_come_back()
    {
        using TestHost host = new();
        Node parent = new("parent"), child = new("child", parent), top = new("top"), other = new("other");
        parent.RemoveNow();
        top.RemoveNow();
        // Neither call throws, and neither brings child back: Roots holds only other, whose first
        // child is late's node.
        child.SetParent(null);
        child.SetParent(other);
        // Placing a removed root among its siblings must not put it back into Roots either.
        top.SiblingIndex = 0;
        Probe late = Probe.On("late", told, other);
        // Adding to a removed node gives something equal to null, and no callback of it reaches
        // the list.
        Assert.True(top.Add<Probe>() == null);
        told.Clear();
        host.Frame();
        Assert.Equal(["late start", "late frame", "late late"], told);
        Assert.Equal([other], Scenes.Roots);
        Assert.Same(late.Node, other.Child(0));
    }

    [Fact]
    public void Removal_can_wait_for_game_time()
    {
        using TestHost host = new();
        Node node = new("a");
        node.Remove(1);
        // 0.98 seconds in steps of 0.02 end just short of the one second asked for.
        host.Run(0.98f, 0.02f);
        Assert.True(node != null);
        // Five seconds at scale 0 add nothing, so the 0.04 seconds afterwards bring the count to
        // 1.02.
        Time.Scale = 0;
        host.Run(5);
        Assert.True(node != null);
        Time.Scale = 1;
        host.Run(0.04f, 0.02f);
        Assert.True(node == null);
    }

    [Fact]
    public void Persistent_nodes_survive_a_change_of_scene_also_from_below_a_doomed_one()
    {
        using TestHost host = new();
        Probe player = Probe.On("player", told), hat = Probe.On("hat", told, player.Node);
        player.Node.Persistent = true;
        Node block = new("block") { Position = new(10, 0, 0) };
        // Hangs the persistent player two levels below a node that the change of scene removes.
        player.Node.SetParent(new Node("lane", block));
        player.Node.Position = new(11, 2, 3);
        SceneAsset next = new();
        // This probe keeps its own list, so told stays empty unless player or hat is disturbed.
        new Node("ground", next.Root).Add<Probe>();
        told.Clear();

        Scenes.Show(next);

        Assert.Empty(told);
        Assert.True(block == null && hat != null && Scenes.Find("ground") != null);
        Assert.Null(player.Node.Parent);
        // Set free from block, which stood at x = 10, the player becomes a root and keeps its
        // world position instead of falling back to the local (1, 2, 3).
        Assert.Equal(new Vector3(11, 2, 3), player.Node.Position);
        // Only player was marked; hat has it from its parent.
        Assert.True(hat.Node.Persistent);
    }
}
