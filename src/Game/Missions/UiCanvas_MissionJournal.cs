namespace Game;

public sealed partial class UiCanvas_MissionJournal : GUIPanel
{
    public void MissionClicked(string? arg) => NotYet.Say();
    public void PanelCloseButtonClicked() => NotYet.Say();
    public void ClaimRewardPopupClosed() => NotYet.Say();
    public void ChestOpeningClosed() => NotYet.Say();
    public void SetPreviousClaimRewards(Structs.Value[]? rewards) => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
