using System.Text;
using System.Text.Json;

namespace Engine;

public sealed partial class Doc
{
    private const int DepthLimit = 64;

    /// <summary>Reads JSON with comments and trailing commas. Throws a <see cref="DocException"/> for broken text.</summary>
    public static Doc Parse(string file, string text) => Parse(file, Encoding.UTF8.GetBytes(text));

    public static Doc Parse(string file, ReadOnlySpan<byte> text, int depthLimit = DepthLimit) =>
        Parse(new FileScope(file, file), text, depthLimit);

    internal static Doc Parse(FileScope file, ReadOnlySpan<byte> text, int depthLimit = DepthLimit, (int Line, int Column)? place = null) =>
        new DocReader(file, text, depthLimit, place).Read();

    /// <summary>Whether a file begins like an object, behind comments.</summary>
    internal static bool IsObject(ReadOnlySpan<byte> text)
    {
        text = text.TrimStart("\uFEFF \r\n\t"u8);
        if (text is not [(byte)'{' or (byte)'/', ..]) return false;
        Utf8JsonReader reader = new(text, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip });
        try { return reader.Read() && reader.TokenType == JsonTokenType.StartObject; }
        catch (JsonException) { return false; }
    }
}
