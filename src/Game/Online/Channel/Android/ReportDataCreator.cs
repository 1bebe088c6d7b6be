using System.Text.Json.Nodes;

namespace Game;

/// <summary>Writes reports as the channel reads them. One after another: all share the same objects.</summary>
internal sealed class ReportDataCreator
{
    private readonly JsonObject Data = [];
    private readonly JsonObject Result;

    public ReportDataCreator() => Result = new JsonObject { ["eventName"] = "", ["data"] = Data };

    public string CreateReportJson(string eventName, string? field, object? value)
    {
        Data.Clear();
        if (!string.IsNullOrWhiteSpace(field)) Data[field] = ValueOf(value);
        return Finish(eventName);
    }

    /// <param name="keyValues">In turn; a key without a value is left out.</param>
    public string CreateReportJson(string eventName, object[] keyValues)
    {
        Data.Clear();
        AddPairs(Data, keyValues);
        return Finish(eventName);
    }

    /// <summary>Null when the keys and values don't come in pairs, or there are none.</summary>
    public static string? CreatePropertyJson(object[]? keyValues)
    {
        if (keyValues is null or [] || keyValues.Length % 2 != 0) return null;
        JsonObject properties = [];
        AddPairs(properties, keyValues);
        return JsonText.Write(properties);
    }

    private string Finish(string eventName)
    {
        Result["eventName"] = eventName;
        return JsonText.Write(Result);
    }

    private static void AddPairs(JsonObject into, object[] keyValues)
    {
        for (int i = 0; i + 1 < keyValues.Length; i += 2) into[TextOf(keyValues[i])] = ValueOf(keyValues[i + 1]);
    }

    // JSON has no word for numbers without an end: they go as text.
    private static JsonNode ValueOf(object? value) => value switch
    {
        int whole => whole,
        float number when float.IsFinite(number) => (double)number,
        bool yes => yes,
        _ => TextOf(value),
    };

    private static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
