/*
 * The shop panel: clicks on items, free items and special offers come in as handlers that take a
 * nullable string, while purchases and watched ads are reported back through methods of their own.
 */
namespace Game;

public sealed partial class UiCanvas_Shop : GUIPanel
{
    public void ShopItem_Clicked(string? arg) => NotYet.Say();
    public void FreeItem_Clicked(string? arg) => NotYet.Say();
    public void SpecialOffer_Clicked(string? arg) => NotYet.Say();
    public void AdWatched() => NotYet.Say();
    public void ClaimFreeItem() => NotYet.Say();
    public void RefreshFreeItemCard() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    /// <summary>
    /// chestRewards may be null, so a purchase without a chest needs no empty array.
    /// </summary>
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards) => NotYet.Say();
    public void CreateSpecialOffer() => NotYet.Say();
    /// <summary>The store gives purchases back by itself.</summary>
    public void RestorePurchasesClicked() { }
}
