using System.Numerics;

namespace Engine.Tests.Controls;

/// <summary>An overlay canvas whose units are pixels, with an event system that follows the mouse.</summary>
internal sealed class Stage
{
    public Stage()
    {
        Node events = new("events");
        Events = events.Add<EventSystem>();
        events.Add<PointerModule>();
        Canvas = new Node("canvas");
        Canvas.Add<Canvas>();
        Canvas.Add<Raycaster>();
    }

    public EventSystem Events { get; }
    public Node Canvas { get; }

    /// <summary>A rectangle whose lower left corner lies that far from its parent's.</summary>
    public static UiRect Rect(Node parent, string name, float x, float y, float width, float height)
    {
        UiRect rect = new Node(name, parent).Add<UiRect>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.Zero;
        rect.AnchoredPosition = new Vector2(x, y);
        rect.SizeDelta = new Vector2(width, height);
        return rect;
    }

    /// <summary>The same with a picture that takes touches.</summary>
    public static Node Image(Node parent, string name, float x, float y, float width, float height)
    {
        Node node = Rect(parent, name, x, y, width, height).Node;
        node.Add<Image>();
        return node;
    }
}
