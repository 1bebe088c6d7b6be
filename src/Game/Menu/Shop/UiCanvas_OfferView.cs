/*
 * A panel for a single shop offer, from the click on buying to the display of what was bought. Its
 * state can be read from outside but set only by the panel itself.
 */
namespace Game;

public sealed partial class UiCanvas_OfferView : GUIPanel
{
    public ShopItem shopItem { get; private set; } = new();
    public string offerShopId { get; private set; } = "";
    /// <summary>The offer came up by itself.</summary>
    public bool triggered { get; private set; }
    public PanelId fromPanel { get; private set; }

    /// <summary>
    /// Carries the ShopItem itself, by reference, at position 0; a reader must unpack the three
    /// values in this order.
    /// </summary>
    public static object?[] GetArgs(ShopItem offer, bool triggered, PanelId fromPanel) => [offer, triggered, fromPanel];

    public void BuyOfferClicked() => NotYet.Say();
    /// <summary>The store gives purchases back by itself.</summary>
    public void RestoreClicked() { }
    public void PrivacyPolicyClicked() => NotYet.Say();
    public void TermsOfServiceClicked() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards, bool restored) => NotYet.Say();
}
