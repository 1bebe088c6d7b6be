/*
 * Brings answers from the network into the game and turns their JSON into plain values.
 * WhenAnswered waits for a task frame by frame and hands its text to a callback, while GetUrl
 * stamps an address with the current second. ReadMembers parses the text, and ValueOf goes down
 * through it recursively.
 */
using System.Text.Json;

namespace Game;

public sealed partial class KeldaSdk
{
    private KeldaSdkToast? toast;

    public static long TimeStampNow => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>A new address each second, so that no answer is an old one.</summary>
    public string GetUrl(string url) => string.Create(CultureInfo.InvariantCulture, $"{url}?={TimeStampNow}");

    private static IEnumerator<Wait> WhenAnswered(Task<string?> answer, Action<string?> then)
    {
        while (!answer.IsCompleted) yield return Engine.Wait.NextFrame;
        // A cancelled task has no exception, so it passes here without a warning and still ends as
        // null below.
        if (answer.Exception is { InnerException: { } fault }) Engine.Log.Warn("Nobody was asked: " + fault.Message);
        then(answer.IsCompletedSuccessfully ? answer.Result : null);
    }

    /// <summary>
    /// Null also when the JSON holds something other than an object: a list such as [1,2] fails the
    /// cast.
    /// </summary>
    private static Dictionary<string, object?>? ReadMembers(string json) =>
        JsonText.Read(json) is { } members ? ValueOf(members) as Dictionary<string, object?> : null;

    private static object? ValueOf(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => element.EnumerateObject().DistinctBy(member => member.Name)
            .ToDictionary(member => member.Name, member => ValueOf(member.Value)),
        JsonValueKind.Array => element.EnumerateArray().Select(ValueOf).ToList(),
        JsonValueKind.String => element.GetString(),
        JsonValueKind.Number => element.TryGetInt64(out long whole) ? whole : element.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };
}
