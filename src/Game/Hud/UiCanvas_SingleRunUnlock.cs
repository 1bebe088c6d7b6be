namespace Game;

public sealed partial class UiCanvas_SingleRunUnlock : GUIPanel
{
    public static object?[] GetArgs(int returnPanel, int missionType, int character) => [returnPanel, missionType, character];

    public void RunButton_Clicked() => NotYet.Say();
    public void GetForOneRunClicked() => NotYet.Say();
    public void UnlockCharacterClicked(string? arg) => NotYet.Say();
    public void AdWatched(CharacterUnlockReason reason) => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void ReturnToOriginalParent() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
