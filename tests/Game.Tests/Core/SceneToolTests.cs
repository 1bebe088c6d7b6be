/*
 * Exercises the Tools helpers that work on the node tree: destroying children, hanging a
 * notification mark on a rectangle, searching upwards for a component and spelling out a path.
 * Each test builds its own small tree after starting a TestHost.
 */
namespace Game.Tests;

public sealed class SceneToolTests
{
    [Fact]
    public void A_node_is_empty_as_soon_as_its_children_are_destroyed()
    {
        using TestHost host = new();
        Node parent = new("parent");
        Node[] children = [new("a", parent), new("b", parent)];
        Tools.destroyChildren(parent);
        Assert.Equal(0, parent.ChildCount);
        // Destruction has two stages: the children leave the parent at once but count as alive
        // until the frame ends. The array still holds the references, so the later null comparison
        // is the node's own test for being destroyed.
        Assert.True(children[0] != null);
        host.Frame();
        Assert.True(children[0] == null && children[1] == null);
    }

    [Fact]
    public void A_mark_hangs_at_the_corner_that_was_asked_for()
    {
        using TestHost host = new(TestHost.Content, typeof(GameInfo).Assembly);
        UiRect button = new Node("Canvas").Add<Canvas>().Node.Add<UiRect>();
        Node mark = Tools.addNotificationObject("Prefabs/GUI/NotificationObject", button, 2, null)!;
        Assert.Equal((button.Size - Vector2.One) / 2, mark.Get<UiRect>()!.AnchoredPosition);
        // A null text still makes a mark, with an empty label; a prefab that can't be found gives
        // null instead.
        Assert.Equal("", mark.Child(0).Get<UiText>()!.Text);
        Assert.Null(Tools.addNotificationObject("Prefabs/GUI/Missing", button, 2, null));
    }

    [Fact]
    public void Components_are_looked_for_on_so_many_levels_above()
    {
        using TestHost host = new();
        Node root = new("root"), middle = new("middle", root), leaf = new("leaf", middle);
        Canvas canvas = root.Add<Canvas>();
        // One level above leaf is middle, which has no canvas; the second level reaches root.
        Assert.Null(Tools.FindComponentInParentHierarchy<Canvas>(leaf, 1));
        Assert.Same(canvas, Tools.FindComponentInParentHierarchy<Canvas>(leaf, 2));
        Assert.Same(canvas, Tools.FindComponentInParentHierarchy<Canvas>(leaf, int.MaxValue));
        Assert.Null(Tools.FindComponentInParentHierarchy<Canvas>(null, int.MaxValue));
        Assert.Equal("/root/middle/leaf", Tools.getFullPath(leaf));
    }
}
