namespace Engine;

/// <summary>
/// A rectangle of the interface. It hangs on its parent's rectangle by two anchors, each from 0 to 1 across it.
/// Reading any of its values brings the layout up to date first.
/// </summary>
public sealed partial class UiRect : Component
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);

    public Vector2 AnchorMin { get { Settle(); return anchorMin; } set => Write(ref anchorMin, value); }
    public Vector2 AnchorMax { get { Settle(); return anchorMax; } set => Write(ref anchorMax, value); }

    /// <summary>The point of the rectangle that its node stands at; also outside 0 to 1. Setting it moves the rectangle.</summary>
    public Vector2 Pivot { get => pivot; set => Write(ref pivot, value); }

    /// <summary>From the pivot's place between the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get { Settle(); return anchoredPosition; }
        set
        {
            MainThread.Check();
            if (anchoredPosition == value) return;
            anchoredPosition = value;
            Moved();
        }
    }

    /// <summary>What the size has beyond the distance of the anchors.</summary>
    public Vector2 SizeDelta
    {
        get { Settle(); return sizeDelta; }
        set
        {
            for (int axis = 0; axis < 2; axis++)
                if (sizeDelta[axis] != value[axis]) brought[axis] = float.NaN;
            Write(ref sizeDelta, value);
        }
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    [NotStored] public Vector2 OffsetMin { get => AnchoredPosition - sizeDelta * pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    [NotStored]
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>Written, it keeps the anchors.</summary>
    [NotStored]
    public Vector2 Size
    {
        get { Settle(); return size; }
        set { Settle(); SizeDelta = value - new Vector2(Span(0), Span(1)); }
    }

    /// <summary>The rectangle in the node's own space, around its pivot.</summary>
    public Rect Rect
    {
        get
        {
            Settle();
            return new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>The rectangle of the parent node, if it has one.</summary>
    internal UiRect? Above => Of(Node.Parent);

    internal static UiRect? Of(Node? node) => node.Live()?.Placement as UiRect;

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + (max - min) * pivot;
    }

    private void Write(ref Vector2 value, Vector2 to)
    {
        MainThread.Check();
        if (value == to) return;
        value = to;
        Changed();
    }
}
