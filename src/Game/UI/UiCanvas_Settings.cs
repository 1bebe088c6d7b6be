namespace Game;

public sealed partial class UiCanvas_Settings : GUIPanel
{
    public void MusicToggled(bool on) => NotYet.Say();
    public void EffectsToggled(bool on) => NotYet.Say();
    public void NotificationToggled(bool on) => NotYet.Say();
    public void LanguageButtonClicked() => NotYet.Say();
    public void TosClicked() => NotYet.Say();
    public void UserDataClicked() => NotYet.Say();
}
