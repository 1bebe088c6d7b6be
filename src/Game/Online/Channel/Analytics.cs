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

    /// <summary>Nobody is promoted here.</summary>
    public void TrySendCrossPromoInstall(Dictionary<string, object> parameters) { }

    protected override void OnCreate() => Instance = this;
}
