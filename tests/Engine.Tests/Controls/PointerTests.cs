/*
 * Plays taps and drags on a Stage and checks the sequence of pointer events that the nodes
 * receive. A Listener appends a word per event to its own list, so events on different nodes are
 * compared separately and their order relative to each other is not checked. Positions are pixels
 * from the lower left, as in the rectangles that Stage builds.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class PointerTests
{
    /// <summary>Takes all events of a press and of a drag and writes them down.</summary>
    private sealed class Listener : Component, IPointerDown, IPointerUp, IPointerClick, IDragBegin, IDrag, IDragEnd, IDrop
    {
        public readonly List<string> Heard = [];

        public void OnPointerDown(PointerEvent e) => Heard.Add("down");
        public void OnPointerUp(PointerEvent e) => Heard.Add("up");
        public void OnPointerClick(PointerEvent e) => Heard.Add("click" + e.ClickCount);
        public void OnDragBegin(PointerEvent e) => Heard.Add("begin");
        public void OnDrag(PointerEvent e) => Heard.Add("drag");
        public void OnDragEnd(PointerEvent e) => Heard.Add("end");
        public void OnDrop(PointerEvent e) => Heard.Add("drop");
    }

    [Fact]
    public void Clicks_in_quick_succession_are_counted()
    {
        using TestHost host = new();
        Node node = Stage.Image(new Stage().Canvas, "node", 100, 100, 100, 100);
        Listener listener = node.Add<Listener>();
        host.Tap(node);
        host.Tap(node);
        // A pause long enough to end the series, so the next click counts as 1 again instead of 3.
        host.Run(0.5f);
        host.Tap(node);
        Assert.Equal("down up click1 down up click2 down up click1", string.Join(" ", listener.Heard));
    }

    [Fact]
    public void A_press_becomes_a_drag_beyond_the_threshold_and_is_dropped_where_it_ends()
    {
        using TestHost host = new();
        Stage stage = new();
        stage.Events.DragThreshold = 20;
        Listener from = Stage.Image(stage.Canvas, "from", 100, 100, 100, 100).Add<Listener>();
        Listener to = Stage.Image(stage.Canvas, "to", 300, 100, 100, 100).Add<Listener>();
        host.Hold(new Vector2(150, 150));
        // Exactly 20 pixels from the press, which equals the threshold and is not yet a drag; the
        // 21 of the next move are.
        host.Hold(new Vector2(170, 150));
        Assert.Equal("down", string.Join(" ", from.Heard));
        host.Hold(new Vector2(171, 150));
        host.Hold(new Vector2(350, 150));
        host.Release();
        // The move to 171 gives begin and the first drag together, the move to 350 the second. No
        // click follows the release.
        Assert.Equal("down begin drag drag up end", string.Join(" ", from.Heard));
        Assert.Equal("drop", string.Join(" ", to.Heard));
    }
}
