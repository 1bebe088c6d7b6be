/*
 * Builds the shop's list of cards and passes taps on to the purchase handling. BuildShopList
 * empties the list and adds the offer, the gift and one card for each item that HasOneValue
 * accepts. A card carries what is needed to write it again: the offeritem or freeItem mark, or the
 * item's index in its button's argument. WriteCard relies on this when updateUI renews the texts
 * without rebuilding the list. CreateSpecialOffer can also run alone, to replace the offer's card
 * or let it shrink away.
 */
namespace Game;

/// <summary>The shop in one list: an offer, the gift that renews itself, and what can be bought.</summary>
public sealed partial class UiCanvas_Shop : PurchasePanel, IRewardGiver
{
    /// <summary>Seconds in which the offer's card goes, once it has been taken.</summary>
    private const float LeavingTime = 0.25f;

    public UiRect ShopItemsLayout = null!;
    /// <summary>Copied for the offer; the next one is copied for everything else.</summary>
    public ShopItemTemplate ShopOfferTemplate = null!;
    public ShopItemTemplate ShopTemplate = null!;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        // The energy display is hidden while the shop is open; OnCloseStarted brings it back.
        UIController.instance.Live()?.SetEnergyVisible(false);
        BuildShopList();
    }

    /// <summary>The language may be another one.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        Node list = ShopItemsLayout.Node;
        for (int i = 0; i < list.ChildCount; i++)
            if (list.Child(i).Get<ShopItemTemplate>().Live() is { } card) WriteCard(card);
    }

    public override void show()
    {
        // Counts a visit only when the gift is due.
        if (SecondsToFreeItem < 1) Data.userData.addInt(SaveItemId.Hint_Shop_Seen_Count, 1);
    }

    public override void OnCloseStarted() => UIController.instance.Live()?.SetEnergyVisible(true);

    public override void closeButton_Clicked()
    {
        Close(immediate: false, destroyBackground: false);
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
    }

    public void ShopItem_Clicked(string? arg)
    {
        // The argument is the index that BuildShopList wrote on the button. Text that is no
        // number, a negative one such as "-1", which the cast makes huge, and an index past the
        // end all do nothing.
        if (int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int index)
            && (uint)index < (uint)Configs.shop.ShopItems.Length)
            Data.HandlePurchase(index, isFreeItem: false, isSpecialOffer: false, CurrencyGainReason.debug_window);
    }

    public void SpecialOffer_Clicked(string? arg)
    {
        const SaveFlagId Bought = SaveFlagId.Offer_CharacterBundle_Bought;
        // The fixed flag selects the offer, not the argument. Nothing happens if no offer has the
        // flag or it is already set.
        if (Configs.GetSpecialOfferIndexByFlag(Bought) is >= 0 and int index && !Data.userData.getFlag(Bought))
            Data.HandlePurchase(index, isFreeItem: false, isSpecialOffer: true, CurrencyGainReason.debug_window);
    }

    /// <summary>Has no effect: the store gives purchases back by itself.</summary>
    public void RestorePurchasesClicked() { }

    public void RewardPopupClosed()
    {
        // Only a new character leads out of the shop, to the menu where he stands; after other
        // purchases the shop stays open.
        if (!characterBought) return;
        PlaceSelectedCharacter();
        closeButton_Clicked();
    }

    /// <summary>Shows the offer anew, or takes its card away when it has been taken.</summary>
    public void CreateSpecialOffer()
    {
        ShopItemTemplate? old = FindCard(static card => card.offeritem);
        ShopItem offer = FindOffer();
        // IsCharacterOffer also fails once the player has the character, so the card goes after
        // the purchase. Without an old card there is nothing to take away.
        if (offer.nonConsumableSaveValue == SaveFlagId.None || !IsCharacterOffer(offer))
        {
            if (old != null) Run(TakeAway(old));
            return;
        }
        // The old card goes at once, not at the end of the frame, so that FindCard can't meet two
        // offers.
        old.Live()?.Node.RemoveNow();
        ShopItemTemplate card = AddCard(ShopOfferTemplate);
        // A copy made while the list is already full would not stand first by itself.
        card.Node.SiblingIndex = 0;
        ShowOffer(card, offer);
        card.offeritem = true;
        card.Node.Active = true;
    }

    private void BuildShopList()
    {
        Tools.destroyChildren(ShopItemsLayout.Node);
        CreateSpecialOffer();
        // The check comes before CreateFreeItem, which reads the saved index of the gift.
        if (Data.checkFreeItemAvailability()) CreateFreeItem();
        ShopItem[] items = Configs.shop.ShopItems;
        for (int i = 0; i < items.Length; i++)
        {
            if (!HasOneValue(items[i])) continue;
            ShopItemTemplate card = AddCard(ShopTemplate);
            // The index counts in ShopItems, not among the cards: if item 1 is left out, the cards
            // carry "0" and "2". ShopItem_Clicked and WriteCard both read it back.
            card.BuyButton.SetArg1(ByteOrderUtil.IntToText(i));
            WriteCard(card);
            card.Node.Active = true;
        }
    }

    /// <summary>
    /// The marks are asked first, since only ordinary items are found by the button's argument. The
    /// gift's button text and timer come from RefreshFreeItemCard, the price of an item from
    /// PriceOf.
    /// </summary>
    private void WriteCard(ShopItemTemplate card)
    {
        if (card.offeritem) ShowOffer(card, FindOffer());
        else if (card.freeItem)
        {
            ShowItem(card, FreeItems[FreeItemIndex]);
            RefreshFreeItemCard();
        }
        else if (int.TryParse(card.BuyButton.arg1, NumberStyles.None, CultureInfo.InvariantCulture, out int index))
        {
            ShopItem item = Configs.shop.ShopItems[index];
            ShowItem(card, item);
            card.BuyButtonText.Text = PriceOf(item, card.BuyButtonText);
            ShowStamp(card, item);
        }
    }

    /// <summary>Closes the card like an eye, while those below move up.</summary>
    private static IEnumerator<Wait> TakeAway(ShopItemTemplate card)
    {
        // Without the mark FindCard no longer sees the card, so a call of CreateSpecialOffer
        // during the movement doesn't take it away a second time.
        card.offeritem = false;
        LayoutItem room = card.Node.Get<LayoutItem>()!;
        float height = room.Least.Y, gap = card.Node.Parent!.Get<ColumnLayout>()!.Spacing;
        for (float left = 1; left > 0; left -= Time.UnscaledDelta / LeavingTime)
        {
            // The spacing has to vanish along with the card, or the list would jump when it is
            // removed. With height 200 and gap 20 the room is 200 at the start, 90 halfway and
            // close to -20 at the end, where it cancels the gap. Unscaled time keeps this going
            // while the game's time stands still.
            room.Least = room.Least with { Y = (height + gap) * left - gap };
            card.Node.LocalScale = new Vector3(1, left, 1);
            yield return Wait.NextFrame;
        }
        card.Node.RemoveNow();
    }

    /// <summary>
    /// Asked anew on each call and not kept, so that the answer follows what has been bought
    /// meanwhile.
    /// </summary>
    private static ShopItem FindOffer() => Configs.GetOfferForPlacement(IAPPlacement.ShopOnly, onlyAvailable: true, orSubscription: true);

    private ShopItemTemplate AddCard(ShopItemTemplate template) => template.Node.Copy(ShopItemsLayout.Node).Get<ShopItemTemplate>()!;

    /// <summary>
    /// Reads the first value and image without a check, so the item must have passed HasOneValue.
    /// An amount of 1 is not shown, 2 or more is.
    /// </summary>
    private static void ShowItem(ShopItemTemplate card, in ShopItem item)
    {
        ResLoad.ShowAsync(ResLoad.GetImageAsync(item.itemImages[0]), card.Image);
        card.ItemNameText.Text = LocalizationTable.Get(item.itemName);
        int amount = item.itemValues[0].Amount;
        card.AmountText.Text = NumberText.Times(amount);
        card.AmountText.Node.Active = amount > 1;
    }

    /// <summary>An entry without values, or with several, has no card.</summary>
    private static bool HasOneValue(in ShopItem item)
    {
        if (item is { itemValues.Length: 1, itemImages.Length: 1 }) return true;
        Log.Warn("The shop leaves out " + item.shopID + ": it needs one thing with one picture.");
        return false;
    }

    /// <summary>
    /// Returns the first match in list order, or null; children that are no cards are passed over.
    /// </summary>
    private ShopItemTemplate? FindCard(Func<ShopItemTemplate, bool> condition)
    {
        Node list = ShopItemsLayout.Node;
        for (int i = 0; i < list.ChildCount; i++)
            if (list.Child(i).Get<ShopItemTemplate>().Live() is { } card && condition(card)) return card;
        return null;
    }
}
