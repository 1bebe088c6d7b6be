namespace Game;

/// <summary>The top bar: coins, energy, tokens, and the run's own signs.</summary>
/// <remarks>
/// Counters: the numbers of coins, energy, tokens and power.<br/>
/// Energy: the time until the next energy.<br/>
/// Layout: what the bar shows on which screen.<br/>
/// Messages: tips, the line about the server, and the video that pays coins.<br/>
/// TopLeft: the sign that turns from coins to stunt points and back.<br/>
/// </remarks>
public sealed partial class UIController : Component
{
    /// <summary>A present for every start of the program.</summary>
    private const int CoinsForStarting = 3000;

    public static UIController? instance { get; private set; }

    /// <summary>A button opened the panel that comes next.</summary>
    public static bool BtnClick_OpenPanel { get; set; }

    /// <summary>Shown and hidden with the coins.</summary>
    public UICanvas UIResourceCanvas = null!;
    /// <summary>Has no effect: nothing in the game shows it.</summary>
    public UiRect? TopBarBackground;
    public UiRect CloseButton = null!;
    public UiRect CoinsHolder = null!;
    public UiRect EnergyHolder = null!;
    public UiRect CharacterTokensHolder = null!;
    public UiRect PowerUpTokensHolder = null!;
    /// <summary>Has an animator. Its second child holds a text.</summary>
    public UiRect PowerIcon = null!;
    public UiRect SettingsButton = null!;
    public UiRect PauseButton = null!;

    /// <summary>Behind the sign at the top left, which turns from coins to stunt points and back.</summary>
    public Node topLeftCornerShine = null!;
    public Node topLeftCornerIndicator = null!;
    public Image topLeftCornerIndicatorImage = null!;
    public Node CoinAdd = null!;

    /// <summary>Shows the stunt points, too.</summary>
    public UiText CoinCountText = null!;
    public UiText EnergyCountText = null!;
    public UiText EnergyTimerText = null!;
    public UiText CharacterTokensCountText = null!;
    /// <summary>Has no effect: nothing in the game writes it.</summary>
    public UiText? PowerUpTokensCountText;
    public UiText PowerCountText = null!;
    public UiText ConnectedToServerText = null!;

    public Sprite CoinSprite = null!;
    public Sprite StuntSprite = null!;

    /// <summary>Has a clip that shows the tip and hides it again.</summary>
    public Node GameTip = null!;
    public UiText GameTipText = null!;
    public Curve coinReceivedCurve = new();

    /// <summary>1 while a stunt upgrade tries to pay.</summary>
    public int StuntUp { get; set; }

    private static DataHandler Data => DataHandler.instance!;
    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;

    protected override void OnCreate()
    {
        instance = this;
        if (UIResourceCanvas.CanvasPanel.Live() is { } panel)
            panel.AnchorMax = panel.AnchorMax with { Y = Screen.SafeArea.Max.Y / Screen.Height };
    }

    protected override void OnStart()
    {
        if (!Settings.Networking) ConnectedToServerText.Node.Active = false;
        Data.CoinsGiven(CoinsForStarting, CurrencyGainReason.none, ignored: true);
    }

    protected override void OnFrame()
    {
        WriteConnection();
        if (flipBackTimer <= 0) return;
        flipBackTimer -= MainBase.deltaTime;
        if (flipBackTimer <= 0) Tween_FlipTopLeftResource(TopLeftResource.Coins);
    }
}
