/*
 * Shows one shop offer and takes its clicks; what it needs to open is packed by GetArgs.
 */
namespace Game;

public sealed partial class UiCanvas_OfferView : GUIPanel
{
    /// <summary>
    /// The order is the contract: offer at 0, triggered at 1, fromPanel at 2. A reader casts by
    /// position, so change both sides together.
    /// </summary>
    public static object?[] GetArgs(ShopItem offer, bool triggered, PanelId fromPanel) => [offer, triggered, fromPanel];

    public void BuyOfferClicked() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards, bool restored) => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
