namespace Engine;

/// <summary>A content file that cannot be read; the message names file and line.</summary>
public sealed class DocException(string file, int line, int column, string reason)
    : Exception(string.Create(CultureInfo.InvariantCulture, $"{file}({line},{column}): {reason}"))
{
    public string File => file;
    public int Line => line;
    public int Column => column;
    public string Reason => reason;

    internal string Code { get; init; } = ContentCodes.Value;

    /// <summary>The path that the content names and does not have.</summary>
    internal string? Missing { get; init; }
}
