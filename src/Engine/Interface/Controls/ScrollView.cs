namespace Engine;

/// <summary>
/// Lets its content, which hangs in a smaller rectangle, be dragged up and down. It moves in real time, so that lists
/// work while the game stands still.
/// </summary>
public sealed partial class ScrollView : Component
{
    private float toldPosition = float.NaN;

    /// <summary>Told once a frame when the position has changed, by whomever.</summary>
    public event Action<float>? Changed;

    public UiRect? Content { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollLimit Limit { get; set; }

    /// <summary>Units a second, upwards.</summary>
    [NotStored] public float Velocity { get; set; }

    /// <summary>0 shows the bottom of the content, 1 the top.</summary>
    [NotStored]
    public float Position
    {
        get
        {
            ScrollSpan span = Measure();
            return span.Hidden > 0 ? (span.ViewBottom - span.Bottom) / span.Hidden : 1;
        }
        set
        {
            ScrollSpan span = Measure();
            Move(span.Hidden > 0 ? span.ViewBottom - value * span.Hidden - span.Bottom : span.ViewTop - span.Top);
        }
    }

    protected override void OnLate()
    {
        if (Content == null) return;
        if (Vertical) Glide(Time.UnscaledDelta);
        float position = Position;
        if (MathF.Abs(position - toldPosition) > 1e-5f) Changed?.Invoke(position);
        toldPosition = position;
    }

    private void Move(float by)
    {
        if (Content != null && by != 0) Content.AnchoredPosition += new Vector2(0, by);
    }

    private ScrollSpan Measure()
    {
        UiRect? view = Content.Live()?.Node.Parent.Live()?.Get<UiRect>();
        if (Content == null || view == null) return default;
        Rect content = Content.Rect, window = view.Rect;
        Node node = Content.Node;
        float at = node.LocalPosition.Y, scale = node.LocalScale.Y;
        return new ScrollSpan(window.Y, window.Y + window.Height, at + content.Y * scale, at + (content.Y + content.Height) * scale);
    }
}
