// Nothing in the game calls these yet.
using System.Text.Json;

namespace Game;

public sealed partial class KeldaSdk
{
    public static bool HasInstance => _instance != null;
    /// <summary>
    /// Only the reference goes: the node itself is not destroyed here. The next read of Instance
    /// makes a new node with its own toast and, on Android with SDK_ON, connects again.
    /// </summary>
    public static void SetInstanceNull() => _instance = null;

    public bool IsEnable => AppConfig.SDK_ON;
    /// <summary>
    /// The real connecting is done in the getter of Instance, so by now there is nothing left to
    /// wait for: success comes within the call, and fail is not used.
    /// </summary>
    public void InitSdk(Action? success, Action? fail) => success?.Invoke();

    public static bool UserPropertyIsEnable { get; set; } = true;

    /// <summary>Takes keys and values in turn.</summary>
    public void SetUserProperty(params object[] keyValues)
    {
        // The consent is asked anew at each call. A property set before it is given is dropped,
        // not kept for later, so it has to be set again afterwards.
        if (UserPropertyIsEnable && AnalyticsBackend.MayReport) quilSdk?.SetUserProperty(keyValues);
    }

    /// <summary>
    /// ZizUdo sends an empty text as the number 1, while null goes on to the channel as null.
    /// </summary>
    public void DotEvent(string eventName, string field, string? value) => Reports?.DotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, float value) => Reports?.DotEvent(eventName, field, value);

    /// <summary>The channel has no configuration: the answer is always empty.</summary>
    public void RequestRemoteConfig(Action<string>? complete, float timeOut) => complete?.Invoke("");

    /// <summary>Code 0 tells that the advert was closed.</summary>
    public void OnIntersCallBack(int code, string data)
    {
        // Other codes pass without a sign to the caller, and data is not read.
        if (code == 0) intersClose?.Invoke();
    }

    public bool HasCustomerService => false;
    /// <summary>
    /// Refuses within the call, in keeping with HasCustomerService.
    /// </summary>
    public void OpenCustomerService(Action? success, Action? fail) => fail?.Invoke();

    public bool IsSupportShortcut => false;

    public void CreateShortcut(Action? success, Action? fail)
    {
        if (quilSdk is null) success?.Invoke();
    }

    /// <summary>Calls back after seconds of the game's time.</summary>
    public void WaitTo(float seconds, Action? callback)
    {
        // Only starts the waiting and returns at once; the callback comes from the coroutine.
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
            // A failed request and an answer that is no JSON object both end as null here. Whoever
            // waits gets an empty dictionary for either, so only the log line tells this from a
            // configuration that is really empty, such as {}.
            Dictionary<string, object?>? members = answer is null ? null : ReadMembers(answer);
            Log(members is null ? "load config error" : "load config done");
            complete?.Invoke(members ?? []);
        }));

    public KeldaSdkToast? GetToast() => toast;
    /// <summary>
    /// The toast counts its numbers up from 1, so -1 can stand for a toast that is not there.
    /// </summary>
    public int ShowToast(string text, bool blocksTouches, float seconds) => toast.Live()?.ShowToast(text, blocksTouches, seconds) ?? -1;

    /// <summary>
    /// Goes by the channel alone: true as soon as Connect has run, whatever the platform makes of a
    /// code.
    /// </summary>
    public bool CanGift => quilSdk is not null;

    /// <summary>
    /// Comparing with true turns the null of a missing channel into false.
    /// </summary>
    public bool HasGameCounsel => quilSdk?.HasGameCounsel() == true;

    public string GetVersionCode() =>
        AppConfig.VERSION + "." + AppConfig.BUILD_DATE_TIME + "_a" + ByteOrderUtil.IntToText((int)GetChannelName()) + "_r";

    /// <summary>
    /// Asks the system only whether there is a network at all, so the answer is NO or UnKnown; the
    /// other kinds do not come from here.
    /// </summary>
    public NetworkType GetNetworkType() =>
        System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable() ? NetworkType.UnKnown : NetworkType.NO;

    /// <summary>
    /// Whole seconds since 1970 in UTC, so two calls within one second get the same number, and
    /// GetUrl the same address.
    /// </summary>
    public static long TimeStampNow => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>The address changes each second, so that no answer is an old one.</summary>
    public string GetUrl(string url) => string.Create(CultureInfo.InvariantCulture, $"{url}?={TimeStampNow}");

    /// <summary>
    /// Looks at the task once a frame, so the callback runs within the coroutine and not on the
    /// thread that finished the task. The callback is called for success, failure and cancelling
    /// alike, which lets callers rely on an answer.
    /// </summary>
    private static IEnumerator<Wait> WhenAnswered(Task<string?> answer, Action<string?> then)
    {
        while (!answer.IsCompleted) yield return Engine.Wait.NextFrame;
        // The fault is logged and goes no further. Result is read only after success, since
        // reading it from a failed or cancelled task would throw.
        if (answer.Exception is { InnerException: { } fault }) Engine.Log.Warn("Nobody was asked: " + fault.Message);
        then(answer.IsCompletedSuccessfully ? answer.Result : null);
    }

    /// <summary>
    /// The cast keeps only an object at the top; a list, a bare text or a number there gives null,
    /// as does text from which JsonText.Read gets nothing.
    /// </summary>
    private static Dictionary<string, object?>? ReadMembers(string json) =>
        JsonText.Read(json) is { } members ? ValueOf(members) as Dictionary<string, object?> : null;

    /// <summary>
    /// Calls itself for members and elements, so nested objects become dictionaries and arrays
    /// become lists. ToDictionary throws on a repeated key, hence DistinctBy, which keeps the
    /// first: {"a":true,"a":false} gives a = true. JSON's null falls to the last case.
    /// </summary>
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

    // The channel offers nothing of this: these have no effect, and whoever asks is answered at once.

    public string GetSDKUserID() => "";
    public string GetNetWorkCountryIso() => "";
    public DeviceType GetDeviceType() => DeviceType.UnKnown;
    public void ShowBanner(string sceneName) { }
    public void ShowCustomAd(int type, float x, float y) { }
    public void HideCustomAd(int type) { }
    public void UmaTrackEvent(string eventId, params object[] keyValues) { }
    public void OpenReview() { }
    public void ShareApp(string title, string imageUrl, Action<bool>? result) { }

    /// <summary>
    /// Both accessors are empty, so a handler added here is not kept and will not be called.
    /// </summary>
    public static event Action? OnRecordCompleteEvent { add { } remove { } }
    public bool CanRecord() => false;
    public bool StartRecord() => false;
    public bool StopRecord() => true;
    public float GetRecordDuration() => 0;
    public bool CanShareRecord() => false;
    public void ShareRecord(Action? success, Action<string>? fail, Action? cancel, string title, string[] topics) { }
    public void ClearRecord() { }
}
