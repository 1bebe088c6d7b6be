/*
 * The button handlers of the chest panel, kept apart by the way in which a chest is opened.
 */
namespace Game;

public sealed partial class UiCanvas_AvailableChests : GUIPanel
{
    public void OpenNowButtonClicked() => NotYet.Say();
    public void FreeOpenButtonClicked() => NotYet.Say();
    public void BuyOpenButtonClicked() => NotYet.Say();
    public void OpenSlotChest() => NotYet.Say();
}
