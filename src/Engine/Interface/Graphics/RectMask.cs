namespace Engine;

/// <summary>Nothing below is seen or touched outside this rectangle.</summary>
public sealed class RectMask : Component
{
    internal override void NodeMoved() => Canvas.TouchAbove(Node);

    private protected override void RunningChanged(bool running)
    {
        if (running) Node.Watch(this);
        else Node.Unwatch(this);
        Canvas.TouchAbove(Node);
    }
}
