/*
 * The chest panel's handlers together with its overrides of the GUIPanel life cycle, from init to
 * the end of closing.
 */
namespace Game;

public sealed partial class UiCanvas_AvailableChests : GUIPanel
{
    public void OpenNowButtonClicked() => NotYet.Say();
    public void FreeOpenButtonClicked() => NotYet.Say();
    public void BuyOpenButtonClicked() => NotYet.Say();
    public void OpenSlotChest() => NotYet.Say();

    /// <summary>
    /// Both arrays may be null, so they need a check before anything is read from them.
    /// </summary>
    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
