using System.Text.Json;

namespace Game;

public sealed partial class KeldaSdk
{
    private KeldaSdkToast? toast;

    public static long TimeStampNow => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>In the game's time.</summary>
    public void WaitTo(float seconds, Action? callback)
    {
        Run(Wait());

        IEnumerator<Wait> Wait()
        {
            yield return Engine.Wait.Seconds(seconds);
            callback?.Invoke();
        }
    }

    /// <summary>Sends JSON and hands over the answer, or null when there is none.</summary>
    public void HttpPost(string url, string postData, Action<string?>? complete, float timeOut) =>
        Run(WhenAnswered(HttpUtil.PostJsonAsync(url, postData, timeOut), answer => complete?.Invoke(answer)));

    /// <summary>Reads an object of JSON; without one its members are none.</summary>
    public void LoadCdnConfig(string url, Action<Dictionary<string, object?>>? complete, float timeOut) =>
        Run(WhenAnswered(HttpUtil.GetAsync(GetUrl(url), timeOut), answer =>
        {
            Dictionary<string, object?>? members = answer is null ? null : ReadMembers(answer);
            Log(members is null ? "load config error" : "load config done");
            complete?.Invoke(members ?? []);
        }));

    /// <summary>A new address each second, so that no answer is an old one.</summary>
    public string GetUrl(string url) => string.Create(CultureInfo.InvariantCulture, $"{url}?={TimeStampNow}");

    public KeldaSdkToast? GetToast() => toast;
    public int ShowToast(string text, bool blocksTouches, float seconds) => toast.Live()?.ShowToast(text, blocksTouches, seconds) ?? -1;

    private static IEnumerator<Wait> WhenAnswered(Task<string?> answer, Action<string?> then)
    {
        while (!answer.IsCompleted) yield return Engine.Wait.NextFrame;
        if (answer.Exception is { InnerException: { } fault }) Engine.Log.Warn("Nobody was asked: " + fault.Message);
        then(answer.IsCompletedSuccessfully ? answer.Result : null);
    }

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
