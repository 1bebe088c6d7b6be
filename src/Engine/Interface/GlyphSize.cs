namespace Engine;

/// <summary>The box of a drawn glyph around the pen, in pixels upwards, and how far the pen goes on.</summary>
public readonly record struct GlyphSize(float Left, float Bottom, float Width, float Height, float Advance);
