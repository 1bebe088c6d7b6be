namespace Game;

public sealed partial class KeldaSdk
{
    public static bool UserPropertyIsEnable { get; set; } = true;

    /// <summary>None without the player's consent, which is not known before his save has been read.</summary>
    private ZizUdo? Reports => AnalyticsBackend.MayReport ? zizUdo : null;

    /// <summary>Keys and values in turn.</summary>
    public void SetUserProperty(params object[] keyValues)
    {
        if (UserPropertyIsEnable && AnalyticsBackend.MayReport) quilSdk?.SetUserProperty(keyValues);
    }

    public void DotEvent(string eventName, string field, string? value) => Reports?.DotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, int value) => Reports?.DotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, float value) => Reports?.DotEvent(eventName, field, value);
    public void DoEventMultiple(string eventName, params object[] keyValues) => Reports?.DotEvent(eventName, keyValues);

    /// <summary>The channel has none: the answer is always empty.</summary>
    public void RequestRemoteConfig(Action<string>? complete, float timeOut) => complete?.Invoke("");
}
