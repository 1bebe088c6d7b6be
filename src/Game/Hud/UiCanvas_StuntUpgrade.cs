namespace Game;

public sealed partial class UiCanvas_StuntUpgrade : GUIPanel
{
    public static object?[] GetArgs(int character, int stunt, int missionType) => [character, stunt, missionType];

    public void UpgradeStunt() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
