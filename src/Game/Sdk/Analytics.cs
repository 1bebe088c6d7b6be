namespace Game;

/// <summary>Reports what happens in the game.</summary>
public sealed partial class Analytics : Component
{
    public static Analytics? Instance { get; private set; }

    /// <summary>The version, the configuration and the test group of this player.</summary>
    public string ConfigNumberString { get; set; } = "";
    /// <summary>The local notification that opened the game.</summary>
    public LocalNotificationKind NotificationId { get; set; }
    /// <summary>Where the next run is started from.</summary>
    public string gameStartedFrom { get; set; } = "main_menu";
    /// <summary>0 until somebody is reported on; most events stay silent until then.</summary>
    public long userIdInitialized { get; private set; }

    public void Init(long userId, string pluginUserId) => NotYet.Say();
    public void InitCrossPromo(long userId, string ignored) => NotYet.Say();
    public void TrySendCrossPromoInstall(Dictionary<string, object> parameters) => NotYet.Say();
    public void OnEveryEvent() => NotYet.Say();
    public void ConsentStatusChanged() => NotYet.Say();
    public void SetNotificationsEnabledProperty() => NotYet.Say();
    public void SetUserPropertyString(UserProperty property, string value) => NotYet.Say();
    public void SetUserPropertyInt(UserProperty property, int value) => NotYet.Say();
    public void SetUserPropertyFloat(UserProperty property, float value) => NotYet.Say();
    public void SetUserPropertyBool(UserProperty property, bool value) => NotYet.Say();

    protected override void OnCreate() => Instance = this;
}
