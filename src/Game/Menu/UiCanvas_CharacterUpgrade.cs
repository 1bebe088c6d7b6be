namespace Game;

public sealed partial class UiCanvas_CharacterUpgrade : GUIPanel
{
    public static object?[] GetArgs(int character, int openedFrom, int missionType) => [character, openedFrom, missionType];

    public void UnlockCharacterClicked() => NotYet.Say();
    public void ChangeCharacterClicked(string? direction) => NotYet.Say();
    public void UpgradeStuntClicked(string? stuntType) => NotYet.Say();
    public void RunButton_Clicked() => NotYet.Say();
    public void VideoUnlockCharacter() => NotYet.Say();
    public void UpdateStuntUpgradeButtons() => NotYet.Say();
    public void AdWatched() => NotYet.Say();
    public void OutOfEnergy_StartFreeRunClicked() => NotYet.Say();
    public void ShowUnlock() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
