/*
 * The login calendar panel, which is handed a reward and, optionally, the contents of a chest.
 */
namespace Game;

public sealed partial class UiCanvas_LoginCalendar : GUIPanel
{
    public void SetRewards(Structs.Value reward, Structs.Value[]? rewardsFromChest) => NotYet.Say();
    public void ShowReward() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
}
