namespace Game;

/// <summary>
/// Where reports go: nowhere. A service derives from it and overrides what it needs; what reaches it has the player's consent.
/// </summary>
public class AnalyticsBackend
{
    /// <summary>The player has allowed that his data is used.</summary>
    internal static bool MayReport => DataHandler.instance.Live()?.userData.getFlag(SaveFlagId.ConsentGiven_Analytics) == true;

    public void LogEvent(string name) => LogEvent(name, []);

    /// <param name="parameters">Texts, whole numbers, floats and yes or no.</param>
    public void LogEvent(string name, Dictionary<string, object> parameters)
    {
        if (MayReport) SendEvent(name, parameters);
    }

    public void SetUserProperty(string name, object value)
    {
        if (MayReport) SendUserProperty(name, value);
    }

    public virtual string GetDeviceId() => "";
    public virtual bool FlushCachedEvents() => false;
    public virtual void UpdateConsent() { }
    public virtual bool IsEnabled() => false;
    public virtual void SetEnabled(bool on) { }

    protected virtual void SendEvent(string name, Dictionary<string, object> parameters) { }
    protected virtual void SendUserProperty(string name, object value) { }
}
