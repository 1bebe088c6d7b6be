namespace Game;

/// <summary>Where a text lies in the translations.</summary>
public struct TextSpan
{
    /// <summary>Negative for an override without text.</summary>
    public int offset;
    public short len;
    /// <summary>The text holds a backslash.</summary>
    public bool needsFormatting;
}
