/*
 * Shows a single offer in a layout loaded for it, sells it, and hands control back to the panel it
 * interrupted. init stores the arguments and starts LoadLayout, which copies the prefab into
 * LayoutHolder and lets OfferLayout fill it. BuyOfferClicked starts the purchase,
 * ShowBoughtPurchase shows the result, and RewardPopupClosed closes the panel. The field bought is
 * shared by these steps, and OnCloseStarted uses it to tell the waiting panels how the offer
 * ended.
 */
namespace Game;

/// <summary>An offer with a place of its own in the menu or the run. What it holds is laid out by a template.</summary>
public sealed class UiCanvas_OfferView : PurchasePanel, IRewardGiver
{
    public UiRect LayoutHolder = null!;

    private bool bought;

    public ShopItem shopItem { get; private set; } = new();
    public string offerShopId => shopItem.shopID;
    /// <summary>The offer came up by itself.</summary>
    public bool triggered { get; private set; }
    public PanelId fromPanel { get; private set; }

    /// <summary>
    /// Order and types must match the list pattern in init, which otherwise ignores the arguments.
    /// </summary>
    public static object?[] GetArgs(ShopItem offer, bool triggered, PanelId fromPanel) => [offer, triggered, fromPanel];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (args is [ShopItem offer, bool byItself, PanelId opener]) (shopItem, triggered, fromPanel) = (offer, byItself, opener);
        Run(LoadLayout());
    }

    /// <summary>The language may be another one.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        // While the prefab is still loading there is no layout to renew; LoadLayout fills it
        // afterwards.
        if (kind == PanelUpdateKind.Everything) LayoutHolder.Node.GetBelow<OfferLayout>().Live()?.SetupLayout(shopItem);
    }

    public void BuyOfferClicked()
    {
        // A negative index means that no special offer has this flag. An offer already owned is
        // not bought twice.
        if (bought || Configs.GetSpecialOfferIndexByFlag(shopItem.nonConsumableSaveValue) is not (>= 0 and int index)
            || Configs.IsSpecialOfferOwned(index)) return;
        // Set before the purchase starts, so that a second tap in the meantime ends at the check
        // above.
        bought = true;
        Data.HandlePurchase(index, isFreeItem: false, isSpecialOffer: true, CurrencyGainReason.debug_window);
    }

    /// <summary>Has no effect: the store gives purchases back by itself.</summary>
    public void RestoreClicked() { }

    public void PrivacyPolicyClicked() => MainBase.OpenURL(Settings.instance!.generalAssetsSettings.PrivacyPolicyLink);
    public void TermsOfServiceClicked() => MainBase.OpenURL(Settings.instance!.generalAssetsSettings.ToSLink);

    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards, bool restored)
    {
        // Also set here, for a purchase that did not begin with this panel's button. The base
        // method then shows the reward and notes whether it was a character.
        bought = true;
        ShowBoughtPurchase(items, chestRewards);
    }

    public void RewardPopupClosed()
    {
        if (characterBought) PlaceSelectedCharacter();
        Close(immediate: false, destroyBackground: false);
    }

    /// <summary>Whoever waits below goes on.</summary>
    public override void OnCloseStarted()
    {
        // The three checks don't exclude each other: each panel that exists is served. Home looks
        // again at its rewards and offer buttons, since a purchase may have changed them.
        if (Panels.GetInstance<UiCanvas_Home>().Live() is { } home)
        {
            home.CheckStartUpRewards();
            home.CheckOfferButtons();
        }
        if (Panels.GetInstance<UiCanvas_ContinueRun>().Live() is { } question)
        {
            // The question learns first whether the offer was bought, and is enabled only after
            // that. Both automatic placements remove the background, but only ContinueRun_Autom
            // enables the panel here.
            question.PopupClosed(PanelId.UiCanvas_OfferView, PopupType.None, bought);
            if (shopItem.runtimePlacement == IAPPlacement.ContinueRun_Autom) question.EnablePanel(true);
            if (shopItem.runtimePlacement is IAPPlacement.ContinueRun_Autom or IAPPlacement.ContinueWithAd_Autom)
                Panels.DestroyBackground();
        }
        if (shopItem.runtimePlacement == IAPPlacement.SingleRunBonusCharAd_Autom
            && Panels.GetInstance<UiCanvas_SingleRunUnlock>().Live() is { } character) ReturnTo(character);
    }

    /// <summary>
    /// After a purchase the unlock panel is closed too and the menu opens. Otherwise the background
    /// is set up again and the panel goes on as if its button for one run had been tapped.
    /// </summary>
    private void ReturnTo(UiCanvas_SingleRunUnlock character)
    {
        if (bought)
        {
            Panels.DestroyBackground();
            character.Close(immediate: false, destroyBackground: false);
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
            return;
        }
        Panels.SetupBackground(UIBackgroundType.UIBackground_Default, existing: null);
        Panels.TryChangeBackgroundTocreenSpaceCamera();
        character.GetForOneRunClicked();
    }

    private IEnumerator<Wait> LoadLayout()
    {
        // The name of the enum value is the name of the prefab: OfferLayout_KeepRunning loads
        // "Prefabs/Menu/Templates/Offers/OfferLayout_KeepRunning". Renaming one without the other
        // leaves the panel without a layout.
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Menu/Templates/Offers/" + shopItem.layoutType,
            ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        // If the load brought nothing, nothing is copied, and the count below closes the panel
        // just as for a refused offer. LayoutHolder must therefore hold nothing else.
        load.AssetTransform.Live()?.Copy(LayoutHolder.Node).Get<OfferLayout>()!.SetupLayout(shopItem);
        // A layout that cannot show the offer has gone by then.
        yield return Wait.NextFrame;
        if (LayoutHolder.Node.ChildCount > 0) yield break;
        Log.Warn("The offer " + shopItem.shopID + " closes: nothing lays it out.");
        Close(immediate: false, destroyBackground: false);
    }
}
