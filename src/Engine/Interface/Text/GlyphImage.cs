namespace Engine;

/// <summary>
/// Where a drawn glyph lies: in a texture of the atlas, and around the pen in parts of the font size. Blanks have no size.
/// </summary>
internal readonly record struct GlyphImage(int Size, int Rim, int Page, Rect Uv, Rect Box);
