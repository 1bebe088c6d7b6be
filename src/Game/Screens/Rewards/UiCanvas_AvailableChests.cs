/*
 * Compares the stored opening time of the first chest slot with the clock and shows one of three
 * states: no chest, a waiting chest or one that is ready. updateUI draws everything; after that
 * OnFrame looks once a second at the time left and at whether an advert is available, and redraws
 * only what has changed. The buttons' handlers in the other part of the class use the same
 * SecondsLeft. A video or coins skip the timer first and then take the same way as a chest whose
 * time has come.
 */
namespace Game;

/// <summary>The chest that is the next to open, what that takes, and those that wait behind it.</summary>
public sealed partial class UiCanvas_AvailableChests : GUIPanel
{
    private const float TickInterval = 1;
    private const string Pulse = "loop_UI_pulsing_01";

    private static readonly Color NoneWaits = Color.White with { A = 0.32f };

    /// <summary>Carries a clip that plays while the chest can be opened.</summary>
    public Image ChestToOpenImage = null!;
    public UiText ChestOpeningTimerText = null!;
    /// <summary>Tells who has no chest where they come from.</summary>
    public UiText NoChestText = null!;
    public UiRect OpenNowButton = null!;
    public UiRect FreeOpenButton = null!;
    public UiRect BuyOpenButton = null!;
    public UiText OpenChestInstanlyCostText = null!;
    public Material GrayscaleMaterial = null!;
    public Image GoodChestImage = null!;
    public Image BetterChestImage = null!;
    public Image BestChestImage = null!;
    public UiText GoodChestCountText = null!;
    public UiText BetterChestCountText = null!;
    public UiText BestChestCountText = null!;

    /// <summary>
    /// The availability that the free button shows now. OnFrame compares it with the current one,
    /// so the button is switched only on a change.
    /// </summary>
    private bool adAvailable;
    /// <summary>
    /// Lets the timer's end redraw the chest once instead of at each later tick.
    /// </summary>
    private bool timerExpiryHandled;
    private float tickCountdown = TickInterval;
    private SpriteId shownChestImage;

    private static DataHandler Data => DataHandler.instance!;
    /// <summary>
    /// Goes below 0 once the time has passed, so users either clamp it or test for 0 and less.
    /// </summary>
    private static int SecondsLeft => Data.ChestTimerOpeningSeconds - Tools.getSecondsSinceEpoch();
    private static bool AdvertsAreShown => Settings.Features!.showAdsEnabled;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => updateUI(PanelUpdateKind.Everything);

    public override void updateUI(PanelUpdateKind kind)
    {
        adAvailable = Main.instance!.IsAdAvailable;
        UpdateFreeOpenButton();
        RefreshSlotChest(Math.Max(SecondsLeft, 0));
        ShowWaiting(GlobalType.Chest_Good, GoodChestImage, GoodChestCountText);
        ShowWaiting(GlobalType.Chest_Better, BetterChestImage, BetterChestCountText);
        ShowWaiting(GlobalType.Chest_Best, BestChestImage, BestChestCountText);
    }

    protected override void OnFrame()
    {
        tickCountdown -= Time.Delta;
        if (tickCountdown > 0) return;
        // The countdown may drift by a frame, but the text does not, since the time left is read
        // from the clock at each tick.
        tickCountdown = TickInterval;
        UpdateTimerText();
        if (Main.instance!.IsAdAvailable == adAvailable) return;
        adAvailable = !adAvailable;
        UpdateFreeOpenButton();
    }

    private static void ShowWaiting(GlobalType chest, Image picture, UiText text)
    {
        int count = Data.GetChestCount(chest);
        picture.Color = count < 1 ? NoneWaits : Color.White;
        text.Text = ByteOrderUtil.IntToText(count) + "x";
    }

    /// <summary>
    /// Where adverts are not shown at all, the button works without one, as its handler then skips
    /// the timer directly.
    /// </summary>
    private void UpdateFreeOpenButton() =>
        Switch(FreeOpenButton.Node.Get<InputListener>()!, adAvailable || !AdvertsAreShown, GrayscaleMaterial);

    private void UpdateTimerText()
    {
        // Without a chest the placeholder that RefreshSlotChest has written must stay.
        if (Data.GetSlotChestType(0) == GlobalType.None) return;
        int left = SecondsLeft;
        if (left > 0) ChestOpeningTimerText.Text = Tools.returnTimeInHoursMinutesSecondsFormat(left);
        else if (!timerExpiryHandled)
        {
            timerExpiryHandled = true;
            RefreshSlotChest(0);
        }
    }

    private void RefreshSlotChest(int secondsLeft)
    {
        GlobalType chest = Data.GetSlotChestType(0);
        // Exactly one of !isThere, isReady and waits is true, and the nodes below follow from
        // that. A chest with 1 second left still waits; with 0 it is ready.
        bool isThere = chest != GlobalType.None, isReady = isThere && secondsLeft < 1, waits = isThere && !isReady;
        ChestToOpenImage.Node.Active = isThere;
        NoChestText.Node.Active = !isThere;
        OpenNowButton.Node.Active = isReady;
        BuyOpenButton.Node.Active = waits;
        // Who is spared adverts will never be offered one.
        FreeOpenButton.Node.Active = waits && !(AdvertsAreShown && Data.HasNoAds);
        ChestOpeningTimerText.Text = !isThere ? "--:--:--" : isReady ? LocalizationTable.Get(TextId.txt_open_now)
            : Tools.returnTimeInHoursMinutesSecondsFormat(secondsLeft);
        if (!isThere) return;
        OpenChestInstanlyCostText.Text = ByteOrderUtil.IntToText(ResLoad.instance!.generalConfigsAsset.OpenChestInstantlyCost);
        if (ChestToOpenImage.Node.Get<ClipPlayer>().Live() is { } animation)
        {
            if (isReady) animation.Play(Pulse);
            else
            {
                // Stopping can leave the chest in the middle of a pulse, so its rotation and scale
                // are put back by hand.
                animation.Stop();
                animation.Node.LocalRotation = Quaternion.Identity;
                animation.Node.LocalScale = Vector3.One;
            }
        }
        ShowPicture(ResLoad.instance.currenciesAsset.GetChestClosedImageId(chest));
    }

    /// <summary>Shows the chest; the panel's content appears together with it.</summary>
    private void ShowPicture(SpriteId picture)
    {
        // updateUI may run many times for the same chest; without this, the whole content would
        // vanish and be loaded in again each time.
        if (picture == shownChestImage) return;
        shownChestImage = picture;
        Node content = ResizableContent!.Node;
        ResLoad.ShowAsync(ResLoad.GetImageAsync(picture), ChestToOpenImage, content);
        // Set before the content is switched off, so that the animator keeps its state until the
        // content is back.
        content.Get<Animator>()!.KeepState = true;
        content.Active = false;
    }
}
