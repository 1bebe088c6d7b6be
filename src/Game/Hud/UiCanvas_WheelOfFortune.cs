namespace Game;

public sealed partial class UiCanvas_WheelOfFortune : GUIPanel
{
    public static object?[] GetArgs(int first, int second) => [first, second];

    public void SpinWheelButtonClicked() => NotYet.Say();
    public void CheckSpinAvailability() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void SetWheelSizeByAspectRatio() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
