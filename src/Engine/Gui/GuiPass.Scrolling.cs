/*
 * Shows large content through a smaller view by moving the origin and narrowing the clip between
 * BeginScroll and EndScroll, which must come in pairs. BeginScroll applies drags, the wheel and
 * the bars to the caller's scroll position and returns it, to be handed in again next pass.
 * EndScroll puts the outer origin and clip back, then claims a press or wheel turn, which moves
 * the content from the next pass on.
 */
namespace Engine;

internal sealed partial class GuiPass
{
    /// <summary>Units that one notch of the wheel scrolls.</summary>
    private const float WheelStep = 40;

    private static readonly GuiStyle HorizontalBar = GuiStyle.HorizontalBar, VerticalBar = GuiStyle.VerticalBar;

    private readonly Stack<Scroll> scrolls = new();
    private long wheelTaker, nextWheelTaker;
    private float wheel;

    /// <summary>An open scroll view, with what it puts back when it ends.</summary>
    private readonly record struct Scroll(long Control, Rect View, bool Moves, Vector2 OuterOrigin, Rect OuterClip);

    public Vector2 BeginScroll(Rect at, Vector2 scrolled, Vector2 content, GuiStyle? across, GuiStyle? upright)
    {
        // All three numbers are taken even when no bar shows, so that controls further on keep
        // theirs when the content grows.
        long control = NextControl(), acrossBar = NextControl(), uprightBar = NextControl();
        float low = (across ?? HorizontalBar).FixedHeight, wide = (upright ?? VerticalBar).FixedWidth;
        // A bar takes room and can make the other one necessary. With 100 by 100, bars of 10 and
        // content of 120 by 95, the lower bar leaves 90 in height, so the upright one comes too.
        bool tall = content.Y > at.Height, broad = content.X > at.Width - (tall ? wide : 0);
        tall |= broad && content.Y > at.Height - low;
        Rect view = at with { Width = at.Width - (tall ? wide : 0), Height = at.Height - (broad ? low : 0) };
        Vector2 hidden = Vector2.Max(content - view.Size, Vector2.Zero);

        if (pressed == control) scrolled -= Vector2.Transform(mouse, toLocal) - Vector2.Transform(lastMouse, toLocal);
        if (wheelTaker == control) scrolled.Y -= wheel * WheelStep;
        if (tall) scrolled.Y = Bar(uprightBar, new Rect(view.X + view.Width, at.Y, wide, view.Height), scrolled.Y, hidden.Y, upright: true);
        if (broad) scrolled.X = Bar(acrossBar, new Rect(at.X, view.Y + view.Height, view.Width, low), scrolled.X, hidden.X, upright: false);
        scrolled = Vector2.Clamp(scrolled, Vector2.Zero, hidden);

        scrolls.Push(new Scroll(control, view, hidden != Vector2.Zero, origin, paint.Clip));
        // The view is placed with the outer origin, so this must come before the origin moves. The
        // bars above are drawn earlier still, as they lie outside this clip.
        paint.ClipTo(Placed(view));
        origin += view.Min - scrolled;
        return scrolled;
    }

    /// <summary>What no control inside wanted is the scroll view's; inner ones end first and so take it before outer ones.</summary>
    public void EndScroll()
    {
        if (!scrolls.TryPop(out Scroll scroll)) throw new InvalidOperationException("There is no scroll view to end.");
        // Put back first: the view's rectangle is measured from the outer origin and tested
        // against the outer clip.
        origin = scroll.OuterOrigin;
        paint.Clip = scroll.OuterClip;
        if (!scroll.Moves) return;

        if (input.Wheel != 0 && nextWheelTaker == 0 && IsOver(scroll.View)) nextWheelTaker = scroll.Control;
        bool drag = pressed != 0 && pressYields && input.Held && Vector2.Distance(mouse, pressedAt) > DragThreshold;
        // What counts is where the press began, not where the mouse is now. The control under it
        // loses its number from pressed, so the release is no click.
        if (drag && IsOver(scroll.View, pressedAt))
        {
            pressed = scroll.Control;
            pressYields = false;
        }
        else TakePress(scroll.Control, IsOver(scroll.View), yields: false);
    }

    private float Bar(long control, Rect at, float scrolled, float hidden, bool upright)
    {
        float length = upright ? at.Height : at.Width, start = upright ? at.Y : at.X;
        // The thumb is to the bar as the view is to the content: length 100 with 100 hidden gives
        // 50, and with 900 hidden 10, raised to 20.
        float thumb = Math.Max(length * length / (length + hidden), 20), way = Math.Max(length - thumb, 1);
        TakePress(control, IsOver(at), yields: false);
        if (pressed == control && input.Held)
            scrolled = hidden * MathX.Clamp01(((upright ? LocalMouse.Y : LocalMouse.X) - start - thumb / 2) / way);
        // Drag or wheel may have pushed the position out of range; BeginScroll clamps it only
        // after this.
        float offset = hidden > 0 ? MathX.Clamp01(scrolled / hidden) * way : 0;
        paint.Box(Placed(at), Sunken);
        paint.Box(Placed(upright ? at with { Y = start + offset, Height = thumb } : at with { X = start + offset, Width = thumb }),
            pressed == control ? Mark : Hover);
        return scrolled;
    }
}
