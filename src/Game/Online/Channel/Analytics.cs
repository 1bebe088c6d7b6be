namespace Game;

/// <summary>
/// Puts together what can be reported of the game, and hands it to a <see cref="AnalyticsBackend"/>. Most reports wait until
/// <see cref="Init"/> has named a user.
/// </summary>
public sealed partial class Analytics : Component
{
    public static Analytics? Instance { get; private set; }

    public AnalyticsBackend backend { get; set; } = new();

    /// <summary>The version, the configuration and the test group of this player.</summary>
    public string ConfigNumberString { get; set; } = "";
    /// <summary>The local notification that opened the game.</summary>
    public LocalNotificationKind NotificationId { get; set; }
    /// <summary>Where the next run is started from.</summary>
    public string gameStartedFrom { get; set; } = "main_menu";
    /// <summary>0 until somebody is reported on; most events stay silent until then.</summary>
    public long userIdInitialized { get; private set; }
    public long userIdInitializedCrossPromo { get; private set; }
    public string pluginUserId { get; private set; } = "";

    private bool IsSilent => userIdInitialized == 0;

    /// <summary>Another user begins with an empty trail.</summary>
    public void Init(long userId, string pluginUserId)
    {
        if (userId == 0 || userId == userIdInitialized) return;
        (userIdInitialized, this.pluginUserId) = (userId, pluginUserId);
        ClearRunValues();
    }

    public void InitCrossPromo(long userId, string ignored)
    {
        if (!IsSilent && userId != 0) userIdInitializedCrossPromo = userId;
    }

    /// <summary>Nobody is promoted here.</summary>
    public void TrySendCrossPromoInstall(Dictionary<string, object> parameters) { }

    public void CheckCrossPromoTrackingOptions() { }

    public void OnEveryEvent()
    {
        if (IsSilent) return;
        bool wasEnabled = backend.IsEnabled();
        backend.SetEnabled(false);
        backend.SetEnabled(wasEnabled);
    }

    public bool FlushCachedEvent() => backend.FlushCachedEvents();
    public string GetDeviceId() => backend.GetDeviceId();
    public void ConsentStatusChanged() => backend.UpdateConsent();

    public void SetNotificationsEnabledProperty() { }
    public void SetUserPropertyIntUnused(UserProperty property, int value) { }
    public void SetUserPropertyString(UserProperty property, string value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyInt(UserProperty property, int value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyFloat(UserProperty property, float value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyBool(UserProperty property, bool value) => backend.SetUserProperty(property.ToString(), value);

    protected override void OnCreate() => Instance = this;
}
