namespace Game;

/// <summary>
/// Puts together what can be reported of the game, and hands it to a <see cref="AnalyticsBackend"/>. Most reports wait until
/// <see cref="Init"/> has named a user, which nothing does yet.
/// </summary>
/// <remarks>
/// Trail: what the reports tell of a run.<br/>
/// Panels (in Interface): declares the report of each panel that opens.<br/>
/// Screens (in Screens): makes that report.<br/>
/// </remarks>
public sealed partial class Analytics : Component
{
    private const string GuiPanelPrefix = "UiCanvas_";

    public static Analytics? Instance { get; private set; }

    public AnalyticsBackend backend { get; set; } = new();

    /// <summary>The version, the configuration and the test group of this player.</summary>
    public string ConfigNumberString { get; set; } = "";
    /// <summary>The local notification that opened the game.</summary>
    public LocalNotificationKind NotificationId { get; set; }
    /// <summary>Where the next run is started from.</summary>
    public string gameStartedFrom { get; set; } = "main_menu";
    /// <summary>The user of the reports; 0 while there is none.</summary>
    public long userIdInitialized { get; private set; }
    public long userIdInitializedCrossPromo { get; private set; }
    public string pluginUserId { get; private set; } = "";

    private bool IsSilent => userIdInitialized == 0;

    private static int AdAvailable => Main.instance.Live() is { IsAdAvailable: true } ? 1 : 0;

    private static string ShortName(PanelId panel) => TextUtil.RemovePrefix(panel.ToString(), GuiPanelPrefix);

    /// <summary>Has no effect: the game does not ask who has sent the player.</summary>
    public void TrySendCrossPromoInstall(Dictionary<string, object> parameters) { }

    protected override void OnCreate() => Instance = this;
}
