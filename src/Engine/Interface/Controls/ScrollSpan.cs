namespace Engine;

/// <summary>Where the ends of a scroll view and of its content lie, in the view's own space.</summary>
internal readonly record struct ScrollSpan(float ViewBottom, float ViewTop, float Bottom, float Top)
{
    /// <summary>How much of the content does not fit into the view.</summary>
    public float Hidden => Top - Bottom - (ViewTop - ViewBottom);

    /// <summary>How far the content must move to fill the view again; content that fits lies at the top.</summary>
    public float Gap
    {
        get
        {
            float gap = Hidden <= 0 || Top < ViewTop ? ViewTop - Top : MathF.Min(ViewBottom - Bottom, 0);
            // A rounding error must not move the content, and so rebuild its canvas, in every frame.
            return MathF.Abs(gap) < 0.01f ? 0 : gap;
        }
    }
}
