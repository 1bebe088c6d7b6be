namespace Engine;

public abstract partial class Graphic
{
    private Canvas? canvas;
    private CanvasState state;

    internal UiRect Area => UiRect.Of(Node).Live() ?? Node.Add<UiRect>();

    /// <summary>The nearest canvas, as of the last time that the interface was brought up to date.</summary>
    internal Canvas? Canvas => canvas;

    /// <summary>The part of the picture, in pixels, that masks leave to this graphic; none without masks.</summary>
    internal Rect? ClipRect => state.Clip;

    /// <summary>How much of it covers what lies behind it, with the groups above it.</summary>
    internal float Opacity => Color.A * state.Alpha;

    /// <summary>It catches touches, and no group above it forbids them.</summary>
    internal bool TakesTouches => RaycastTarget && state.TakesTouches;

    /// <summary>Whether the rectangle lies under a pixel of the picture, and where in the node's own space.</summary>
    internal bool Covers(Vector2 pixel, out Vector2 local)
    {
        local = default;
        if (canvas == null || state.Clip is Rect clip && (clip.Width <= 0 || clip.Height <= 0 || !clip.Contains(pixel))) return false;
        return UiPlane.Find(Node, canvas.Eye, pixel, out local) && Area.Rect.Contains(local);
    }

    internal void Listed(Canvas canvas, in CanvasState state)
    {
        this.canvas = canvas;
        this.state = state;
        _ = Node.ToWorld;    // from now on a move is told
    }

    /// <summary>The node has moved, or its rectangle has changed.</summary>
    internal override void NodeMoved() => Changed();

    private protected override void Attached() => Resized();
    private protected override void Destroyed() => Resized();

    private protected override void RunningChanged(bool running)
    {
        if (running) Area.Node.Watch(this);
        else Node.Unwatch(this);
        Canvas.TouchAbove(Node);
    }
}
