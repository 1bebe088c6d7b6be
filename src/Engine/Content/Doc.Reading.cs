/*
 * Parses JSON into a tree of Doc values that know their line and column. Parse sets up the token
 * reader and the line counter, and Read calls itself for nested values; both are passed by
 * reference, so that all levels share one forward pass. Broken JSON and invalid UTF-8 both leave
 * as a DocException with a place.
 */
using System.Text;
using System.Text.Json;

namespace Engine;

public sealed partial class Doc
{
    /// <summary>
    /// Deeper nesting makes the JSON reader throw, which also bounds the recursion of Read.
    /// </summary>
    private const int DepthLimit = 64;

    /// <summary>Reads JSON with comments and trailing commas. Throws a <see cref="DocException"/> for broken text.</summary>
    public static Doc Parse(string file, string text) => Parse(file, Encoding.UTF8.GetBytes(text));

    public static Doc Parse(string file, ReadOnlySpan<byte> text, int depthLimit = DepthLimit)
    {
        // The byte order mark goes first, because the JSON reader refuses it and the line counter
        // must count from the same byte.
        if (text.StartsWith("\uFEFF"u8)) text = text[3..];
        Lines lines = new(text);
        Utf8JsonReader reader = new(text, new JsonReaderOptions
        {
            AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip, MaxDepth = depthLimit,
        });
        try
        {
            if (!reader.Read()) throw Broken(file, 1, 1, "the file is empty");
            Doc doc = Read(ref reader, file, ref lines);
            // Reading on behind the root makes the reader throw for anything but blanks and
            // comments there.
            reader.Read();
            return doc;
        }
        catch (JsonException e)
        {
            string reason = e.Message;
            // The library appends the position to its message; it is cut off because the fault
            // carries its own, counted from 1 and not from 0.
            int position = reason.IndexOf(" LineNumber:", StringComparison.Ordinal);
            throw Broken(file, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1,
                position > 0 ? reason[..position] : reason);
        }
        catch (InvalidOperationException)
        {
            (int line, int column) = lines.At((int)reader.TokenStartIndex);
            // GetString throws the caught exception for such bytes, and the reader still stands at
            // the token.
            throw Broken(file, line, column, "this text is no valid UTF-8");
        }
    }

    /// <summary>Whether a file begins like an object, behind comments.</summary>
    internal static bool IsObject(ReadOnlySpan<byte> text)
    {
        // The trim takes single bytes of this set in any order. A slash passes because a comment
        // may stand before the brace.
        text = text.TrimStart("\uFEFF \r\n\t"u8);
        if (text is not [(byte)'{' or (byte)'/', ..]) return false;
        Utf8JsonReader reader = new(text, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip });
        try { return reader.Read() && reader.TokenType == JsonTokenType.StartObject; }
        catch (JsonException) { return false; }
    }

    private static DocException Broken(string file, int line, int column, string reason) =>
        new(file, line, column, reason) { Code = ContentCodes.Text };

    /// <summary>
    /// The reader must stand on the first token of the value and is left on its last, which the
    /// loops for objects and arrays rely on.
    /// </summary>
    private static Doc Read(ref Utf8JsonReader reader, string file, ref Lines lines)
    {
        (int line, int column) = lines.At((int)reader.TokenStartIndex);
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                Doc o = new(DocKind.Object, file, line, column);
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    (line, column) = lines.At((int)reader.TokenStartIndex);
                    string name = reader.GetString()!;
                    // Unique names also matter to Doc.Add, whose lookup table throws for a second
                    // one.
                    if (o[name] is not null) throw Broken(file, line, column, "\"" + name + "\" stands here twice");
                    reader.Read();
                    o.Add(name, Read(ref reader, file, ref lines));
                }
                return o;
            case JsonTokenType.StartArray:
                Doc array = new(DocKind.Array, file, line, column);
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) array.Add(Read(ref reader, file, ref lines));
                return array;
            case JsonTokenType.String: return new Doc(DocKind.Text, file, line, column, reader.GetString()!);
            case JsonTokenType.True: return new Doc(DocKind.Bool, file, line, column, "true");
            case JsonTokenType.False: return new Doc(DocKind.Bool, file, line, column, "false");
            // The digits stay text until someone asks, so a long such as 9007199254740993 is not
            // rounded by way of a double.
            case JsonTokenType.Number: return new Doc(DocKind.Number, file, line, column, Encoding.UTF8.GetString(reader.ValueSpan));
            default: return new Doc(DocKind.Null, file, line, column);
        }
    }

    /// <summary>Finds line and column of byte positions that only grow.</summary>
    private ref struct Lines(ReadOnlySpan<byte> text)
    {
        private readonly ReadOnlySpan<byte> text = text;
        private int line = 1;
        private int lineStart;
        private int seen;

        public (int Line, int Column) At(int position)
        {
            for (; seen < position; seen++)
            {
                if (text[seen] != (byte)'\n') continue;
                line++;
                lineStart = seen + 1;
            }
            return (line, position - lineStart + 1);
        }
    }
}
