namespace Engine;

public sealed partial class ScrollView : IDragReady, IDragBegin, IDrag, IDragEnd
{
    /// <summary>The part of a fling that is left after a second, and how quickly content springs back.</summary>
    private const float LeftAfterSecond = 0.135f, SpringSpeed = 14;

    /// <summary>Units a second below which a list seems to stand.</summary>
    private const float LeastGlide = 150;

    private bool dragging;
    private float grabbedAt, contentAt, lastAt;

    public void OnDragReady(PointerEvent e)
    {
        // Who stops the list does not mean what happens to pass below his finger.
        if (MathF.Abs(Velocity) > LeastGlide) UiEvents.TakePress(e);
        Velocity = 0;
    }

    public void OnDragBegin(PointerEvent e)
    {
        // The way beyond the threshold counts: at few frames a second it is most of a stroke.
        Vector2 way = e.Position - e.PressPosition;
        float threshold = EventSystem.Current.Live()?.DragThreshold ?? 0;
        Grab(e.Position - way * MathF.Max(1 - threshold / way.Length(), 0));
    }

    public void OnDrag(PointerEvent e)
    {
        dragging &= Vertical;
        // The view may have been switched off and on again under the finger.
        if (!dragging) Grab(e.Position);
        if (!dragging || !PlaceOf(e.Position, out float now)) return;
        Move(contentAt + now - grabbedAt - Content!.AnchoredPosition.Y);
        ScrollSpan span = Measure();
        float gap = span.Gap;
        if (gap != 0) Move(Limit == ScrollLimit.Clamped ? gap : gap - Stretch(gap, span.ViewTop - span.ViewBottom));
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (!dragging) return;
        dragging = false;
        if (Content!.AnchoredPosition.Y == lastAt) return;
        // The finger has left within this frame, which can hold all of a stroke, or only its last bit.
        float before = Velocity;
        MeasureVelocity(Time.UnscaledDelta);
        if (before * Velocity > 0) Velocity = MathF.MaxMagnitude(before, Velocity);
    }

    private protected override void RunningChanged(bool running) => dragging = false;

    private void Grab(Vector2 pixel)
    {
        if (!Vertical || !PlaceOf(pixel, out grabbedAt)) return;
        dragging = true;
        contentAt = lastAt = Content!.AnchoredPosition.Y;
    }

    private bool PlaceOf(Vector2 pixel, out float y)
    {
        y = 0;
        Node? view = Content.Live()?.Node.Parent;
        if (view == null || !UiPlane.Find(view, pixel, out Vector2 at)) return false;
        y = at.Y;
        return true;
    }

    /// <summary>Content pulled beyond its end follows ever less, and never by more than the view's height.</summary>
    private static float Stretch(float gap, float height) =>
        MathF.Sign(gap) * height * (1 - 1 / (MathF.Abs(gap) * 0.55f / height + 1));

    private void Glide(float seconds)
    {
        if (dragging)
        {
            MeasureVelocity(seconds);
            return;
        }
        float gap = Measure().Gap;
        if (gap != 0 && Limit == ScrollLimit.Elastic)
        {
            SpringBack(gap, seconds);
            return;
        }
        if (Velocity != 0)
        {
            Velocity *= MathF.Pow(LeftAfterSecond, seconds);
            if (MathF.Abs(Velocity) < 1) Velocity = 0;
            Move(Velocity * seconds);
            gap = Measure().Gap;
        }
        if (gap == 0 || Limit == ScrollLimit.Elastic) return;
        Move(gap);
        Velocity = 0;
    }

    private void MeasureVelocity(float seconds)
    {
        float at = Content!.AnchoredPosition.Y;
        Velocity += ((at - lastAt) / seconds - Velocity) * MathF.Min(seconds * 10, 1);
        lastAt = at;
    }

    /// <summary>A spring without overshoot, solved exactly, so that long frames do not shake it.</summary>
    private void SpringBack(float gap, float seconds)
    {
        float pull = Velocity - SpringSpeed * gap, fade = MathF.Exp(-SpringSpeed * seconds);
        float left = (-gap + pull * seconds) * fade;
        Velocity = (pull - SpringSpeed * (-gap + pull * seconds)) * fade;
        if (MathF.Abs(left) < 0.1f && MathF.Abs(Velocity) < 1) left = Velocity = 0;
        Move(gap + left);
    }
}
