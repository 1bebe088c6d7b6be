namespace Engine;

/// <summary>The box of a drawn glyph around the pen, in pixels upwards, and how far the pen goes on.</summary>
public readonly record struct GlyphSize(float Left, float Bottom, float Width, float Height, float Advance)
{
    /// <summary>The whole pixels around the pen that the glyph needs with an edge; without size for a blank.</summary>
    public Rect Box(float edge)
    {
        if (Width <= 0 || Height <= 0) return default;
        float left = MathF.Floor(Left - edge), bottom = MathF.Floor(Bottom - edge);
        return new Rect(left, bottom, MathF.Ceiling(Left + Width + edge) - left, MathF.Ceiling(Bottom + Height + edge) - bottom);
    }
}
