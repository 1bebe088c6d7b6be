/*
 * Declares the rectangles and the node that a settings panel works with, and the handlers for its
 * switches and buttons. The handlers hand over to NotYet.Say without reading their argument or
 * changing a field.
 */
namespace Game;

public sealed partial class UiCanvas_Settings : GUIPanel
{
    public UiRect MusicChecked = null!;
    public UiRect EffectsChecked = null!;
    public UiRect NotificationsChecked = null!;
    public UiRect TermsOfServiceRect = null!;
    public UiRect PerzonalizedAdsRect = null!;
    /// <summary>How to reach us, for the players of one channel.</summary>
    public Node LianXi = null!;

    public void MusicToggled(bool on) => NotYet.Say();
    public void EffectsToggled(bool on) => NotYet.Say();
    public void NotificationToggled(bool on) => NotYet.Say();
    public void LanguageButtonClicked() => NotYet.Say();
    public void TosClicked() => NotYet.Say();
    public void UserDataClicked() => NotYet.Say();
}
