namespace Engine;

public sealed partial class Canvas
{
    /// <summary>The canvas whose place in the picture this one shares.</summary>
    internal Canvas Frame => !FillsPicture && Outer.Live() is Canvas outer ? outer.Frame : this;

    /// <summary>The camera that sees this canvas; none for one that lies above the picture.</summary>
    internal Camera? Eye
    {
        get
        {
            Canvas frame = Frame;
            if (frame.Mode != CanvasMode.World) return frame.OwnCamera;
            if (frame.Camera != null) return frame.Camera;
            foreach (Camera camera in DrawnFrame.Current.Cameras)
                if (camera.IsRunning && (camera.Mask >> frame.Node.Layer & 1) != 0) return camera;
            return null;
        }
    }

    internal bool IsOverlay
    {
        get
        {
            Canvas frame = Frame;
            return frame.Mode != CanvasMode.World && frame.OwnCamera == null;
        }
    }

    /// <summary>Drawn on its own, and not at its place in the canvas that it stands in.</summary>
    internal bool IsHead => ReferenceEquals(Frame, this) || Order != 0 && IsReached;

    /// <summary>A canvas that is switched off takes those that stand in it along.</summary>
    private bool IsReached => FillsPicture || Outer.Live() is not Canvas outer || outer.IsRunning && outer.IsReached;

    internal bool IsSeenBy(Camera? camera)
    {
        Canvas frame = Frame;
        return camera != null && (frame.OwnCamera.Live() is Camera own ? own == camera : (camera.Mask >> frame.Node.Layer & 1) != 0);
    }

    internal int OrderInPicture => !ReferenceEquals(Frame, this) && Outer.Live() is Canvas outer ? outer.OrderInPicture + Order : Order;

    /// <summary>From the back to the front: overlays above what cameras see, then by order, then by place in the tree.</summary>
    internal static int Compare(Canvas a, Canvas b)
    {
        if (ReferenceEquals(a, b)) return 0;
        int by = a.IsOverlay.CompareTo(b.IsOverlay);
        if (by == 0 && !a.IsOverlay) by = (a.Eye.Live()?.Depth ?? 0).CompareTo(b.Eye.Live()?.Depth ?? 0);
        if (by == 0) by = a.OrderInPicture.CompareTo(b.OrderInPicture);
        return by != 0 ? by : ComparePlaces(a.Node, b.Node);
    }

    private static int ComparePlaces(Node a, Node b)
    {
        int deeper = Depth(a) - Depth(b);
        Node upA = a, upB = b;
        for (int i = 0; i < deeper; i++) upA = upA.Parent!;
        for (int i = 0; i > deeper; i--) upB = upB.Parent!;
        if (ReferenceEquals(upA, upB)) return deeper;
        while (!ReferenceEquals(upA.Parent, upB.Parent)) (upA, upB) = (upA.Parent!, upB.Parent!);
        return upA.SiblingIndex - upB.SiblingIndex;
    }

    private static int Depth(Node node)
    {
        int depth = 0;
        for (Node? n = node.Parent; n != null; n = n.Parent) depth++;
        return depth;
    }
}
