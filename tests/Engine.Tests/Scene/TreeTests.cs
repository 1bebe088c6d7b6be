/*
 * Checks the node tree: the order of children, the search for components, the spread of the active
 * state, and copies of templates. A node has its own switch, Active, and a state that also depends
 * on its ancestors, ActiveInTree; callbacks and searches follow the latter. Probes record the
 * calls in told where their order matters.
 */
namespace Engine.Tests.Scene;

public sealed class TreeTests
{
    private readonly List<string> told = [];

    [Fact]
    public void Children_keep_their_order_and_new_ones_come_last()
    {
        using TestHost host = new();
        Node top = new("top"), a = new("a", top), b = new("b", top), c = new("c", top);
        // From a, b, c this gives c, a, b; a leaves and returns at the end as c, b, a; the 99 for
        // b is cut to the last place, which gives c, a, b.
        c.SiblingIndex = 0;
        a.SetParent(null);
        a.SetParent(top);
        b.SiblingIndex = 99;
        Assert.Equal(["c", "a", "b"], Enumerable.Range(0, top.ChildCount).Select(i => top.Child(i).Name));
        // A node cannot hang below its own descendant, as the tree would become a loop.
        Assert.Throws<ArgumentException>(() => top.SetParent(b));
        Assert.Equal("/top/b", b.Path);
    }

    [Fact]
    public void Components_are_found_depth_first_below_and_nearest_first_above()
    {
        using TestHost host = new();
        Node top = new("top"), first = new("first", top), deep = new("deep", first), second = new("second", top);
        Probe On(Node node) => Probe.On<Probe>(node, told);
        Probe a = On(deep), b = On(second), root = On(top);
        // The search begins with the node itself, so root is found before anything below it.
        Assert.Same(root, top.GetBelow<Probe>());
        Assert.Same(a, first.GetBelow<Probe>());
        first.Active = false;
        Assert.Null(first.GetBelow<Probe>());
        Assert.Same(a, first.GetBelow<Probe>(inactive: true));
        List<Probe> all = [];
        top.GetAllBelow(all);
        // The probe on deep is missing because its parent first is switched off.
        Assert.Equal([root, b], all);
        Assert.Same(root, first.GetAbove<Probe>());
        // The search does not go beyond the stop node, so root above it stays unseen.
        Assert.Null(first.GetAbove<Probe>(stop: first));
        Assert.Same(a, deep.Get("Probe"));
        // Find passes over nodes that are inactive through an ancestor, even if their own switch
        // is on.
        Assert.Null(Scenes.Find("deep"));
        Assert.Same(second, Scenes.Find("second"));
    }

    [Fact]
    public void Switching_a_node_reaches_those_below_whose_state_changes_parents_first()
    {
        using TestHost host = new();
        Node top = new("top");
        Probe child = Probe.On("child", told, top), leaf = Probe.On("leaf", told, child.Node), off = Probe.On("off", told, child.Node);
        // Already off, so switching top changes nothing for it and it must not be told.
        off.Node.Active = false;
        told.Clear();
        // Shows that the state of the whole branch changes before the first callback: leaf already
        // reads inactive, though its own "disable" comes later.
        child.Does["disable"] = () => told.Add("leaf active: " + leaf.Node.ActiveInTree);
        top.Active = false;
        Assert.Equal(["child disable", "leaf active: False", "leaf disable"], told);
        Assert.True(leaf.Node.Active);
        // Its own switch stayed on, so leaving the inactive branch enables it.
        leaf.Node.SetParent(null);
        // Its ancestor top is still off, so nothing is told and "leaf enable" remains the last
        // entry.
        off.Node.Active = true;
        Assert.Equal("leaf enable", told[^1]);
    }

    [Fact]
    public void Switching_a_node_allocates_nothing()
    {
        using TestHost host = new();
        Node coin = new("coin");
        coin.Add<BoxCollider>();
        new Node("shine", coin).Add<AudioSource>();
        // One run beforehand keeps what is allocated only the first time out of the count.
        Switch();
        Assert.Equal(0, Garbage.Of(Switch));

        // Flips the state, so calls in turn switch off and on; the frame belongs to what is
        // measured.
        void Switch()
        {
            coin.Active = !coin.Active;
            host.Frame();
        }
    }

    [Fact]
    public void Copies_stand_below_their_parent_or_at_a_place_in_the_world()
    {
        using TestHost host = new();
        Node template = Node.Template("template");
        template.LocalPosition = new(1, 2, 3);
        Node parent = new("parent") { Position = new(10, 0, 0), LocalScale = new(2) };
        // Below a parent the template's local position is kept, which puts this copy at (12, 4, 6)
        // in the world.
        Assert.Equal(new Vector3(1, 2, 3), template.Copy(parent).LocalPosition);
        // Here the place is meant in the world: with the parent at x = 10 and scaled by 2, the
        // local position has to be (-2.5, 2.5, 2.5).
        Assert.Equal(new Vector3(5, 5, 5), template.Copy(new Vector3(5), Quaternion.Identity, parent).Position);
        Assert.Equal(new Vector3(1, 2, 3), template.Copy().Position);
    }
}
