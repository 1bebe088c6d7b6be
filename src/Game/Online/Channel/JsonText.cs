using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game;

/// <summary>Objects of JSON as the channel and the web send and take them.</summary>
internal static class JsonText
{
    // Chinese goes out as it is written.
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(JsonObject members) => members.ToJsonString(Readable);

    /// <summary>Null when the text is no object of JSON.</summary>
    public static JsonElement? Read(string text)
    {
        try
        {
            JsonElement root = JsonElement.Parse(text);
            return root.ValueKind == JsonValueKind.Object ? root : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>What a member holds, in the words of JSON where it is no text. Null without such a member.</summary>
    public static string? Text(this JsonElement members, string name) =>
        members.TryGetProperty(name, out JsonElement value) ? value.ToString() : null;

    /// <summary>Null without a whole number of that name.</summary>
    public static int? Whole(this JsonElement members, string name) =>
        members.TryGetProperty(name, out JsonElement value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int whole)
            ? whole : null;
}
