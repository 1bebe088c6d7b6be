/*
 * Checks how pointer and selection events reach nodes: who is told of entering and leaving, which
 * ancestor takes a click, and what a change of selection sends. Nodes built by Listening carry a
 * Listener that writes to one static list, and the test helper Heard joins that list and empties
 * it. An assertion therefore covers what was sent since the last reading, so the order of the
 * steps in a test matters.
 */
namespace Engine.Tests.Controls;

public sealed class EventTests
{
    /// <summary>Writes down what reaches its node.</summary>
    private sealed class Listener : Component, IPointerEnter, IPointerExit, IPointerClick, ISelect, IDeselect
    {
        public static readonly List<string> Heard = [];

        public void OnPointerEnter(PointerEvent e) => Heard.Add("+" + Name);
        public void OnPointerExit(PointerEvent e) => Heard.Add("-" + Name);
        public void OnPointerClick(PointerEvent e) => Heard.Add("click " + Name);
        public void OnSelect(PointerEvent e) => Heard.Add("select " + Name);
        public void OnDeselect(PointerEvent e) => Heard.Add("deselect " + Name);
    }

    private static Node Listening(string name, Node? parent = null)
    {
        Node node = new(name, parent);
        node.Add<Listener>();
        return node;
    }

    private static string Heard()
    {
        string all = string.Join(" ", Listener.Heard);
        Listener.Heard.Clear();
        return all;
    }

    [Fact]
    public void Entering_and_leaving_tell_each_node_once()
    {
        using TestHost host = new();
        Node panel = Listening("panel"), list = Listening("list", panel), a = Listening("a", list), b = Listening("b", panel);
        PointerEvent e = new();

        UiEvents.EnterExit(e, a);
        Assert.Equal("+a +list +panel", Heard());
        UiEvents.EnterExit(e, b);                           // the panel is still under the pointer
        Assert.Equal("-a -list +b", Heard());
        UiEvents.EnterExit(e, panel);
        Assert.Equal("-b", Heard());
        UiEvents.EnterExit(e, null);
        Assert.Equal("-panel", Heard());

        // Enters b and its panel, then removes b while the pointer is on it. The bare Heard call
        // throws those entries away, so the next assertion starts empty.
        UiEvents.EnterExit(e, b);
        b.RemoveNow();
        Heard();
        UiEvents.EnterExit(e, a);                           // what was entered is gone: everything begins anew
        // The panel outlived b, so it is told that it is left and then entered again, although it
        // lies above both b and a.
        Assert.Equal("-panel +a +list +panel", Heard());
    }

    [Fact]
    public void An_event_goes_up_to_the_nearest_running_taker()
    {
        using TestHost host = new();
        Node panel = Listening("panel"), button = Listening("button", panel), label = new("label", button);
        PointerEvent e = new();

        // The label has no Listener, so the click climbs to the button, and SendUp gives back the
        // node that took it.
        Assert.Equal(button, UiEvents.SendUp(label, e, UiCalls.Click));
        button.Get<Listener>()!.Enabled = false;
        Assert.Equal(panel, UiEvents.HandlerOf<IPointerClick>(label));
        // Send does not climb: with the button's Listener disabled it returns false, though the
        // panel above could take the click.
        Assert.False(UiEvents.Send(button, e, UiCalls.Click));
        Assert.Null(UiEvents.SendUp(null, e, UiCalls.Click));
        Assert.Equal("click button", Heard());
    }

    [Fact]
    public void Selecting_another_node_deselects_the_first()
    {
        using TestHost host = new();
        Node a = Listening("a"), b = Listening("b");
        EventSystem events = new Node("events").Add<EventSystem>();
        Assert.Equal(events, EventSystem.Current);

        events.Selected = a;
        // Selecting the same node again sends nothing, which is why the text below has a single
        // "select a".
        events.Selected = a;
        events.Selected = b;
        Assert.Equal("select a deselect a select b", Heard());
        b.RemoveNow();
        Assert.Null(events.Selected);
        events.Node.RemoveNow();
        Assert.Null(EventSystem.Current);
    }
}
