namespace Game;

public sealed partial class UiCanvas_RateMe : GUIPanel
{
    public void RateMeYesClicked() => NotYet.Say();
    public void RateMeNoClicked() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
