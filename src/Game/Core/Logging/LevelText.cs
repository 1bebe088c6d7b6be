/*
 * Asks GameLog once, on construction, whether the level is on. If not, the out parameter makes the
 * caller skip the appends and the values in them, and Take answers null, so GameLog writes
 * nothing.
 */
using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>A line for the log that is put together only when its level is on.</summary>
[InterpolatedStringHandler]
public ref struct LevelText
{
    private readonly bool wanted;
    private DefaultInterpolatedStringHandler text;

    public LevelText(int literalLength, int formattedCount, GameLogLevel level, out bool wanted)
    {
        this.wanted = wanted = GameLog.IsLevelOn(level);
        if (wanted) text = new(literalLength, formattedCount, CultureInfo.InvariantCulture);
    }

    public void AppendLiteral(string value) => text.AppendLiteral(value);
    public void AppendFormatted<T>(T value) => text.AppendFormatted(value);
    public void AppendFormatted<T>(T value, string format) => text.AppendFormatted(value, format);

    /// <summary>
    /// Meant for one call: it empties the text and gives up its buffer.
    /// </summary>
    internal string? Take() => wanted ? text.ToStringAndClear() : null;
}
