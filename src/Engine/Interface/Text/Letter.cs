namespace Engine;

/// <summary>A character of a text with what marks say of it.</summary>
internal struct Letter
{
    public Glyph Glyph;
    public int Code;
    /// <summary>The colour that a mark gives; without one the text's own.</summary>
    public Color? Color;
    /// <summary>The number of the link that it belongs to, or −1.</summary>
    public int Link;
    public bool IsUnderlined;
}
