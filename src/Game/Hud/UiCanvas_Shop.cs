/*
 * Takes the shop's clicks, its free item that a video can bring, and the results of purchases, and
 * overrides the steps of a panel's life from init to the end of its closing animation.
 */
namespace Game;

public sealed partial class UiCanvas_Shop : GUIPanel
{
    /// <summary>
    /// The argument may be null, here and in the next two.
    /// </summary>
    public void ShopItem_Clicked(string? arg) => NotYet.Say();
    public void FreeItem_Clicked(string? arg) => NotYet.Say();
    public void SpecialOffer_Clicked(string? arg) => NotYet.Say();
    public void AdWatched() => NotYet.Say();
    public void ClaimFreeItem() => NotYet.Say();
    public void RefreshFreeItemCard() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    /// <summary>
    /// Unlike the offer panel's method of this name, it is not told whether the purchase was
    /// restored.
    /// </summary>
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards) => NotYet.Say();
    public void CreateSpecialOffer() => NotYet.Say();
    public void RestorePurchasesClicked() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
