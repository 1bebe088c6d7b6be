namespace Engine;

public sealed partial class UiRect
{
    /// <summary>What has been worked out since the last change; the axis is 0 across and 1 upwards.</summary>
    [Flags]
    private enum Known { Nothing = 0, Below = 1, Size = 2, Wish = 8, Place = 32, Sizing = 64, Wishing = 256 }

    private Known known;
    private Vector2 size = Vector2.Zero;
    private Vector2 wish = Vector2.Zero;

    /// <summary>The size that was written by hand, while a layout gives another one; not a number while none does.</summary>
    private Vector2 brought = new(float.NaN);

    internal float SizeAlong(int axis)
    {
        // Two wishes that wait for each other: the last known size ends the circle.
        if (Knows(Known.Size, axis) || Knows(Known.Sizing, axis)) return size[axis];
        Mark(Known.Sizing, axis);
        if (Frame.Live() is Canvas canvas) size[axis] = canvas.Units[axis];
        else if (Above.Live() is UiRect above && Group.Live() is LayoutGroup group) group.Arrange(above, axis);
        else
        {
            brought[axis] = float.NaN;
            size[axis] = Own(axis);
            sizeDelta[axis] = size[axis] - Span(axis);
        }
        known &= ~(Known)((int)Known.Sizing << axis);
        Mark(Known.Size, axis);
        return size[axis];
    }

    /// <summary>The size that the rectangle has without a layout above it.</summary>
    internal float Own(int axis)
    {
        if (Part<AspectFitter>().Live() is { Aspect: > 0 } aspect && aspect.HeightControlsWidth == (axis == 0))
            return axis == 0 ? SizeAlong(1) * aspect.Aspect : SizeAlong(0) / aspect.Aspect;
        if (Part<SizeFitter>().Live() is { } fitter && (axis == 0 ? fitter.FitsWidth : fitter.FitsHeight)
            && Wish(axis) is >= 0 and var fitting) return fitting;
        return float.IsNaN(brought[axis]) ? Span(axis) + sizeDelta[axis] : brought[axis];
    }

    /// <summary>The size that the content asks for; negative when it asks for nothing.</summary>
    internal float Wish(int axis)
    {
        if (Knows(Known.Wish, axis) || Knows(Known.Wishing, axis)) return wish[axis];
        Mark(Known.Wishing, axis);
        LayoutItem? item = Part<LayoutItem>();
        float asked = item != null && item.Preferred[axis] >= 0 ? item.Preferred[axis]
            : Part<LayoutGroup>().Live() is { } group ? group.Wish(this, axis)
            : Node.Get<Graphic>().Live() is { } graphic ? graphic.Wish(this, axis) : -1;
        wish[axis] = item != null ? MathF.Max(asked, item.Least[axis]) : asked;
        known &= ~(Known)((int)Known.Wishing << axis);
        Mark(Known.Wish, axis);
        return wish[axis];
    }

    /// <summary>What a layout that lacks room must leave of the wish: all for pictures, nothing for texts and layouts.</summary>
    internal float Least(int axis, float asked)
    {
        if (Part<LayoutItem>().Live() is { } item && item.Least[axis] >= 0) return MathF.Min(item.Least[axis], asked);
        return Node.Get<IText>() is not null || Part<LayoutGroup>() != null ? 0 : asked;
    }

    /// <summary>A layout gives the rectangle its size and place, measured from the left or from the top.</summary>
    internal void Put(int axis, float near, float length)
    {
        if (float.IsNaN(brought[axis])) brought[axis] = Span(axis) + sizeDelta[axis];
        anchorMin[axis] = anchorMax[axis] = axis;
        sizeDelta[axis] = size[axis] = length;
        anchoredPosition[axis] = axis == 0 ? near + length * pivot.X : -near - length * (1 - pivot.Y);
        Mark(Known.Size, axis);
    }

    /// <summary>The component, if it is there and switched on; layouts work on inactive nodes too.</summary>
    private T? Part<T>() where T : Component
    {
        T? part = Node.Get<T>();
        return part != null && part.Enabled ? part : null;
    }

    /// <summary>The layout that places this rectangle.</summary>
    private LayoutGroup? Group =>
        Node.Active && Above.Live() is UiRect above && above.Part<LayoutGroup>().Live() is { } group && !IsIgnored ? group : null;

    internal bool IsIgnored => Frame != null || Part<LayoutItem>().Live() is { Ignored: true };

    /// <summary>The canvas of this node, when it fills the picture instead of standing in another canvas.</summary>
    private Canvas? Frame => Node.Get<Canvas>().Live() is { FillsPicture: true } canvas ? canvas : null;

    private float Span(int axis)
    {
        float span = anchorMax[axis] - anchorMin[axis];
        return span != 0 && Above.Live() is UiRect above ? above.SizeAlong(axis) * span : 0;
    }

    private bool Knows(Known what, int axis) => (known & (Known)((int)what << axis)) != 0;

    private void Mark(Known what, int axis)
    {
        known |= (Known)((int)what << axis);
        // A change further up finds its way down along these marks.
        for (UiRect? above = Above; above != null && above.known == Known.Nothing; above = above.Above) above.known = Known.Below;
    }
}
