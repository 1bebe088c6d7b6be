namespace Engine;

/// <summary>A pointer on its way through the interface.</summary>
public sealed class PointerEvent
{
    public Vector2 Position, Delta, PressPosition;
    public UiHit PressHit;
    public Node? Entered, Pressed, RawPressed, Dragged;
    public bool Dragging, MayClick, Used;
    public int ClickCount, Button;

    /// <summary>The nodes that were told that the pointer is over them.</summary>
    internal List<Node> Inside { get; } = [];
}
