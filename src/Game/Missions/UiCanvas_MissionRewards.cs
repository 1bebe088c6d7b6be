namespace Game;

public sealed partial class UiCanvas_MissionRewards : GUIPanel
{
    public static object?[] GetArgs(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards) => [kind, chestType, rewards];

    public void Setup(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards) => NotYet.Say();
    public void PanelClicked() => NotYet.Say();
    public void ShowAndClaimRewards() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
