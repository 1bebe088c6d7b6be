namespace Game;

public sealed partial class KeldaSdk
{
    public static bool UserPropertyIsEnable { get; set; } = true;

    /// <summary>Keys and values in turn.</summary>
    public void SetUserProperty(params object[] keyValues)
    {
        if (UserPropertyIsEnable) quilSdk?.SetUserProperty(keyValues);
    }

    public void DotEvent(string eventName, string field, string? value) => zizUdo?.DotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, int value) => zizUdo?.DotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, float value) => zizUdo?.DotEvent(eventName, field, value);
    public void DoEventMultiple(string eventName, params object[] keyValues) => zizUdo?.DotEvent(eventName, keyValues);

    /// <summary>The channel has none: the answer is always empty.</summary>
    public void RequestRemoteConfig(Action<string>? complete, float timeOut) => complete?.Invoke("");
}
