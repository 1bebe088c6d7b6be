namespace Game;

public sealed partial class UiCanvas_PauseMenu : GUIPanel
{
    public void GiveUp_Clicked() => NotYet.Say();
    public void ForcedAdClosed(AdPlacement placement) => NotYet.Say();
    public void ResetPanel() => NotYet.Say();
}
