/*
 * Gives the login calendar its entry points as a GUIPanel. The day's reward comes in through
 * SetRewards together with the contents of a chest, which may be null when there is no chest.
 */
namespace Game;

public sealed partial class UiCanvas_LoginCalendar : GUIPanel
{
    public void SetRewards(Structs.Value reward, Structs.Value[]? rewardsFromChest) => NotYet.Say();
    public void ShowReward() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
