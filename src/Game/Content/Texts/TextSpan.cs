namespace Game;

/// <summary>Where a text lies in the string that holds all of them.</summary>
internal readonly record struct TextSpan(int offset, short len, bool needsFormatting)
{
    public const int None = -1;

    public TextSpan(int offset, ReadOnlySpan<char> text)
        : this(offset, (short)Math.Min(text.Length, short.MaxValue), text.Contains('\\')) { }
}
