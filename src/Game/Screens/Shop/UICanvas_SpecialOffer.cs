namespace Game;

/// <summary>An offer that comes up now and then: a character, and perhaps something more.</summary>
public sealed class UICanvas_SpecialOffer : PurchasePanel, IRewardGiver
{
    public ShopItemTemplate Offer = null!;

    private int offerIndex;

    public ShopItem offerItem { get; private set; } = new();
    /// <summary>The offer came up by itself.</summary>
    public bool triggered { get; private set; }
    public PanelId fromPanel { get; private set; }

    public static object?[] GetArgs(int offerIndex, bool triggered, PanelId fromPanel) => [offerIndex, triggered, fromPanel];

    /// <summary>Whether the offer was neither missed nor bought, and holds something that the player lacks.</summary>
    public static bool CanBeShown(int index) => index >= Data.userData.getInt(SaveItemId.Shop_OffersMissedOrBought)
        && !Configs.IsSpecialOfferOwned(index) && IsCharacterOffer(Configs.shop.SpecialOffers[index]);

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (args is not [int index, bool byItself, PanelId opener] || !CanBeShown(index))
        {
            Log.Warn("There is no such offer to show.");
            Close(immediate: false, destroyBackground: false);
            return;
        }
        (offerIndex, triggered, fromPanel, offerItem) = (index, byItself, opener, Configs.shop.SpecialOffers[index]);
        ShowOffer(Offer, offerItem);
    }

    /// <summary>The language may be another one.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind == PanelUpdateKind.Everything && !characterBought) ShowOffer(Offer, offerItem);
    }

    public void BuyOfferClicked()
    {
        // A second tap can come before the popup.
        if (characterBought) return;
        // The configuration may have changed since.
        if (CanBeShown(offerIndex))
            Data.HandlePurchase(offerIndex, isFreeItem: false, isSpecialOffer: true, CurrencyGainReason.debug_window);
        else Close(immediate: false, destroyBackground: false);
    }

    public void RewardPopupClosed()
    {
        if (characterBought) PlaceSelectedCharacter();
        Close(immediate: false, destroyBackground: false);
    }
}
