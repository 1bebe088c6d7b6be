/*
 * Runs the gift's card, from the tap to the next gift. CreateFreeItem makes the card, and OnFrame
 * refreshes it once a second. A tap claims a gift that is due; during the wait it starts a video,
 * and AdWatched leads to the same ClaimFreeItem. Index and due time live in the saved user data,
 * so the card only mirrors them.
 */
namespace Game;

// A gift that can be had after some hours, or earlier for a video. Then the next one is drawn.
public sealed partial class UiCanvas_Shop
{
    private const float RefreshInterval = 1;
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>The gift's button while it cannot be used, and while it can.</summary>
    public Sprite GrayButtonImage = null!;
    public Sprite GoldenButtonImage = null!;
    public Color GoldenTextColor;

    private ShopItemTemplate? freeItemCard;
    private float refreshCountdown = RefreshInterval;
    /// <summary>Set until the next refresh: one tap takes one gift.</summary>
    private bool freeItemClickLocked;

    private static ShopItem[] FreeItems => Configs.shop.PossibleFreeItems;
    private static int FreeItemIndex => Data.userData.getInt(SaveItemId.Shop_FreeItemIndex);
    /// <summary>
    /// Zero or less means that the gift is due.
    /// </summary>
    private static int SecondsToFreeItem => Data.userData.getInt(SaveItemId.Shop_FreeItemTimer) - MainBase.SecondsSinceEpochNow;
    private static bool AdvertsAreShown => Settings.Features!.showAdsEnabled;

    public void FreeItem_Clicked(string? arg)
    {
        if (freeItemClickLocked) return;
        // The countdown starts anew with the tap, so that the lock lasts a full interval and not
        // just the rest of one.
        refreshCountdown = RefreshInterval;
        freeItemClickLocked = true;
        if (FreeItemIndex < 0 || FreeItems.Length == 0) return;
        // With adverts switched off in the settings the wait is not enforced, which matches the
        // usable button in RefreshFreeItemCard. If a video is needed and none is ready, the tap
        // does nothing.
        if (SecondsToFreeItem <= 0 || !AdvertsAreShown) ClaimFreeItem();
        else if (Main.instance!.IsAdAvailable) Main.instance.WatchAd(AdPlacement.free_shop_item, AdKind.video, "", keepPaused: false);
    }

    public void AdWatched() => ClaimFreeItem();

    public void ClaimFreeItem()
    {
        // The order matters: the purchase needs the index of the present gift, -1 then marks it as
        // taken, and checkFreeItemAvailability must put a valid index in its place before the card
        // reads it below.
        Data.HandlePurchase(FreeItemIndex, isFreeItem: true, isSpecialOffer: false, CurrencyGainReason.shop_free);
        Data.userData.setInt(SaveItemId.Shop_FreeItemIndex, -1);
        Data.checkFreeItemAvailability();
        if (freeItemCard == null) return;
        ShowItem(freeItemCard, FreeItems[FreeItemIndex]);
        RefreshFreeItemCard();
    }

    public void RefreshFreeItemCard()
    {
        if (freeItemCard.Live() is not { } card) return;
        int left = SecondsToFreeItem;
        bool waits = left > 0, hasAdverts = !Data.HasNoAds;
        // With an hour left, adverts on and no video ready, the button is grey and the timer runs;
        // once a video is ready it turns golden. A player without adverts has to wait for the
        // timer, unless the settings switch adverts off.
        bool usable = !waits || !AdvertsAreShown || hasAdverts && Main.instance!.IsAdAvailable;
        card.BuyButtonText.Text = LocalizationTable.Get(waits && hasAdverts ? TextId.txt_open_now : TextId.txt_claim);
        card.BuyButtonItemImage.Node.Active = waits && hasAdverts;
        card.ItemTimerLayout.Node.Active = waits;
        if (waits)
            card.TimerLayoutText.Text = LocalizationTable.Format(TextId.txt_opens_in, Tools.returnTimeInHoursMinutesSecondsFormat(left));
        card.BuyButton.Node.Get<Image>()!.Sprite = usable ? GoldenButtonImage : GrayButtonImage;
        card.BuyButtonText.Color = usable ? GoldenTextColor : Grey;
        card.BuyButton.Enabled = usable;
        SetBuyButtonAnimation(card, usable);
    }

    protected override void OnFrame()
    {
        refreshCountdown -= Time.Delta;
        if (refreshCountdown >= 0) return;
        refreshCountdown = RefreshInterval;
        freeItemClickLocked = false;
        RefreshFreeItemCard();
    }

    private void CreateFreeItem()
    {
        // The cast turns -1 into a huge number, so one comparison covers both ends. All gifts are
        // checked, not just the present one, because ClaimFreeItem later shows another on the same
        // card.
        if ((uint)FreeItemIndex >= (uint)FreeItems.Length || !Array.TrueForAll(FreeItems, static item => HasOneValue(item))) return;
        freeItemCard = AddCard(ShopTemplate);
        freeItemCard.freeItem = true;
        freeItemCard.BuyButton.SetArgs("", ID.Button_Shop_FreeItemClicked);
        ShowItem(freeItemCard, FreeItems[FreeItemIndex]);
        RefreshFreeItemCard();
        freeItemCard.Node.Active = true;
    }

    private static void SetBuyButtonAnimation(ShopItemTemplate card, bool play)
    {
        // Acts only on a change, or the refresh each second would start the clip over. Stopping
        // can leave the button in the middle of a movement, hence the scale is put back to one.
        if (card.BuyButtonAnim.Live() is not { } animation || animation.IsPlaying == play) return;
        if (play) animation.Play();
        else
        {
            animation.Stop();
            card.BuyButton.Node.LocalScale = Vector3.One;
        }
    }
}
