/*
 * Turns the UTF-8 bytes of a JSON text into a tree of Doc values. Read starts the walk, and Value
 * calls itself for fields and elements, leaving the shared json reader on the last token of what
 * it read. FindPlace moves one position forward through the same bytes to give values their line
 * and column. Since neither the reader nor that position goes back, an instance serves for one
 * Read.
 */
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Reads a text once from front to end into values that know their places.</summary>
internal ref struct DocReader
{
    /// <summary>Short texts mostly stand in a file many times: names of fields, numbers, names of things.</summary>
    private const int SharedLength = 24;

    private readonly FileScope file;
    private readonly (int Line, int Column) place;
    private readonly ReadOnlySpan<byte> text;
    private readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> shared =
        new HashSet<string>().GetAlternateLookup<ReadOnlySpan<char>>();
    private Utf8JsonReader json;

    // The place of the last token, found by counting lines up to it.
    private int line;
    /// <summary>
    /// The offset in text where the current line begins; it is negative or zero at first, when the
    /// text starts further right in its file.
    /// </summary>
    private int lineStart;
    private int seen;

    /// <param name="place">The line and column of the text's beginning, when it is a part of a file.</param>
    public DocReader(FileScope file, ReadOnlySpan<byte> text, int depthLimit, (int Line, int Column)? place = null)
    {
        this.place = place ?? (1, 1);
        (line, lineStart) = (this.place.Line, 1 - this.place.Column);
        this.file = file;
        this.text = text.StartsWith("\uFEFF"u8) ? text[3..] : text;
        json = new Utf8JsonReader(this.text, new JsonReaderOptions
        {
            AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip, MaxDepth = depthLimit,
        });
    }

    public Doc Read()
    {
        try
        {
            if (!json.Read()) throw Broken("the file is empty");
            Doc doc = Value();
            // Nothing may follow the root value: a second one makes this call throw, while the end
            // of the text just gives false.
            json.Read();
            return doc;
        }
        catch (JsonException e)
        {
            // The library appends its own position to the message; it is cut off because
            // DocException puts file, line and column in front.
            string reason = e.Message;
            int position = reason.IndexOf(" LineNumber:", StringComparison.Ordinal);
            int below = (int)(e.LineNumber ?? 0), column = (int)(e.BytePositionInLine ?? 0) + 1;
            throw new DocException(file.Name, place.Line + below, below == 0 ? place.Column + column - 1 : column,
                position > 0 ? reason[..position] : reason)
            { Code = ContentCodes.Text };
        }
        catch (InvalidOperationException) { throw Broken("this text is no valid UTF-8"); }
    }

    private Doc Value()
    {
        FindPlace();
        switch (json.TokenType)
        {
            case JsonTokenType.StartObject:
                // Made before the loop, because reading the fields moves line and Column on to
                // later tokens.
                Doc o = new(DocKind.Object, file, line, Column);
                while (json.Read() && json.TokenType != JsonTokenType.EndObject)
                {
                    string name = Text();
                    // Checked while json still stands on the name, so that the fault points to the
                    // second name and not to its value.
                    if (o[name] is not null) throw Broken("\"" + name + "\" stands here twice");
                    json.Read();
                    o.Add(name, Value());
                }
                return o;
            case JsonTokenType.StartArray:
                Doc array = new(DocKind.Array, file, line, Column);
                while (json.Read() && json.TokenType != JsonTokenType.EndArray) array.Add(Value());
                return array;
            case JsonTokenType.String: return new Doc(DocKind.Text, file, line, Column, Text());
            // Doc.AsBool compares with exactly this text.
            case JsonTokenType.True: return new Doc(DocKind.Bool, file, line, Column, "true");
            case JsonTokenType.False: return new Doc(DocKind.Bool, file, line, Column, "false");
            case JsonTokenType.Number: return new Doc(DocKind.Number, file, line, Column, Number());
            default: return new Doc(DocKind.Null, file, line, Column);
        }
    }

    private readonly int Column => seen - lineStart + 1;

    private string Text()
    {
        if (json.ValueSpan.Length > SharedLength) return json.GetString()!;
        Span<char> letters = stackalloc char[SharedLength];
        return Share(letters[..json.CopyString(letters)]);
    }

    private readonly string Number()
    {
        // The digits stay as written and are not parsed here, so a number out of range is noticed
        // when Doc converts it.
        if (json.ValueSpan.Length > SharedLength) return Encoding.UTF8.GetString(json.ValueSpan);
        Span<char> digits = stackalloc char[SharedLength];
        return Share(digits[..Encoding.UTF8.GetChars(json.ValueSpan, digits)]);
    }

    private readonly string Share(ReadOnlySpan<char> letters)
    {
        // Looks up by the span, so a text that is already known costs no new string.
        if (shared.TryGetValue(letters, out string? known)) return known;
        string fresh = letters.ToString();
        shared.Set.Add(fresh);
        return fresh;
    }

    private void FindPlace()
    {
        int position = (int)json.TokenStartIndex;
        ReadOnlySpan<byte> passed = text[seen..position];
        for (int end; (end = passed.IndexOf((byte)'\n')) >= 0; passed = passed[(end + 1)..])
        {
            line++;
            // The difference is where passed begins in text. For a line break at byte 1 and a
            // token at byte 4, lineStart is 4 - 4 + 1 + 1 = 2 and the column 3, counted in bytes.
            lineStart = position - passed.Length + end + 1;
        }
        seen = position;
    }

    private DocException Broken(string reason)
    {
        FindPlace();
        return new DocException(file.Name, line, Column, reason) { Code = ContentCodes.Text };
    }
}
