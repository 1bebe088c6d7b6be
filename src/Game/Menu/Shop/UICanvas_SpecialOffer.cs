/*
 * A panel for one special offer; callers pack its arguments with GetArgs, and the panel keeps the
 * state that only it may set.
 */
namespace Game;

public sealed partial class UICanvas_SpecialOffer : GUIPanel
{
    public ShopItem offerItem { get; private set; } = new();
    /// <summary>The offer came up by itself.</summary>
    public bool triggered { get; private set; }
    public PanelId fromPanel { get; private set; }

    /// <summary>
    /// The offer travels as an int index at position 0, not as a ShopItem.
    /// </summary>
    public static object?[] GetArgs(int offerIndex, bool triggered, PanelId fromPanel) => [offerIndex, triggered, fromPanel];

    public void BuyOfferClicked() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards) => NotYet.Say();
}
