namespace Game;

/// <summary>Asks a player who has died whether he goes on, for coins or for a video, and gives him a moment before he does.</summary>
public sealed partial class UiCanvas_ContinueRun : GUIPanel
{
    /// <summary>Seconds to decide.</summary>
    public float TimerDuration = 5;
    public Image TimerFillImage = null!;
    /// <summary>Lies over the whole picture; a tap lets the player go on before the countdown has ended.</summary>
    public InputListener ClosePanelArea = null!;
    public Image ContinueRun_AdButton = null!;
    public Image ContinueWithCoinsButton = null!;
    public Image ContinueRunWithCoinsButtonImage = null!;
    public UiText ContinueWithCoinsButtonText = null!;
    /// <summary>Seconds of the countdown.</summary>
    public float AutomaticContinueTime = 3;
    public FadingPart ContinueLayout = null!;
    public Node ContinueRunTimerText = null!;
    public ClipPlayer ContinueRunTimerAnim = null!;

    private int continuePrice;
    private float decisionElapsed;
    private bool decisionTimedOut;
    private bool outOfCoinsPending;
    private bool saveBonusOffered;
    private bool adPending;
    private bool paysWithCoins;
    private bool countdownRunning;
    private float countdownRemaining;
    private bool countdownSoundStarted;

    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;
    private static MainCharacterController Runner => LevelController.instance!.MainCharacterController;

    /// <summary>What going on costs: each time more than the time before.</summary>
    private static int FindPrice()
    {
        int[] prices = ResLoad.instance!.generalConfigsAsset.ContinueRunCostsWithoutAds;
        return prices.Length == 0 ? 0 : prices[Math.Min(GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed), prices.Length - 1)];
    }

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        TimerFillImage.Fill = 1;
        UIController.instance.Live()?.SetGameplayItemsVisibility(false);
        continuePrice = FindPrice();
        bool isFree = continuePrice < 1;
        ContinueWithCoinsButtonText.Text = isFree ? LocalizationTable.Get(TextId.txt_free) : ByteOrderUtil.IntToText(continuePrice);
        if (isFree) ContinueRunWithCoinsButtonImage.Node.Active = false;
        KeldaSdk sdk = KeldaSdk.Instance;
        ContinueRun_AdButton.Node.Active = sdk.HasVideo;
        // Two channels want a single way to go on.
        ContinueWithCoinsButton.Node.Active = !sdk.HasVideo || sdk.GetChannelName() is not (ChannelName.XiaoMi or ChannelName.Vivo);
    }

    public override void show()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        if (sdk.HasInters) sdk.ShowInters("ContinueRun", onClose: null);
        if (sdk.HasBigNative) sdk.ShowBigNative();
    }

    public override void OnCloseStarted()
    {
        if (countdownSoundStarted) AudioSystem.instance.Live()?.ClearLoopingEffectSound();
    }

    public void EnablePanel(bool enable) => Node.Active = enable;

    protected override void OnFrame()
    {
        if (isClosing) return;
        if (countdownRunning)
        {
            countdownRemaining -= Time.Delta;
            if (countdownRemaining <= 0) ContinueRunClicked();
        }
        else if (!decisionTimedOut && !adPending && !saveBonusOffered && !outOfCoinsPending)
        {
            decisionElapsed += Time.Delta;
            TimerFillImage.Fill = 1 - decisionElapsed / TimerDuration;
            if (decisionElapsed < TimerDuration) return;
            decisionTimedOut = true;
            if (Decline()) KeldaSdk.Instance.HideBigNative();
        }
    }
}
