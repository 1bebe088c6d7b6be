namespace Game;

public sealed partial class UiCanvas_AgeGate : GUIPanel
{
    public static object?[] GetArgs(AgeGateViewType viewType) => [viewType];

    public void PlayClicked() => NotYet.Say();
    public void AcceptClicked() => NotYet.Say();
    public void DenyClicked() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
