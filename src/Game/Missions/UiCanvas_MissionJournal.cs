/*
 * Takes the journal's clicks and the news that a reward popup or chest has closed; the chest
 * contents given to it may be null.
 */
namespace Game;

public sealed partial class UiCanvas_MissionJournal : GUIPanel
{
    public void MissionClicked(string? arg) => NotYet.Say();
    public void PanelCloseButtonClicked() => NotYet.Say();
    public void ClaimRewardPopupClosed() => NotYet.Say();
    public void ChestOpeningClosed() => NotYet.Say();
    public void SetPreviousClaimRewards(Structs.Value[]? rewards) => NotYet.Say();
}
