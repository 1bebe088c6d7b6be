namespace Engine;

/// <summary>Where the ends of a scroll view and of its content lie, in the view's own space.</summary>
internal readonly record struct ScrollSpan(float ViewBottom, float ViewTop, float Bottom, float Top)
{
    /// <summary>How much of the content does not fit into the view.</summary>
    public float Hidden => Top - Bottom - (ViewTop - ViewBottom);

    /// <summary>How far the content must move to fill the view again; content that fits lies at the top.</summary>
    public float Gap =>
        Hidden <= 0 || Top < ViewTop ? ViewTop - Top
        : Bottom > ViewBottom ? ViewBottom - Bottom : 0;
}
