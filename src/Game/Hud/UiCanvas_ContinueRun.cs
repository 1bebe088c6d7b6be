/*
 * Takes the events of the panel that lets a run go on: clicks, the end of a video and the closing
 * of a popup.
 */
namespace Game;

public sealed partial class UiCanvas_ContinueRun : GUIPanel
{
    /// <summary>"0" asks for a video, everything else pays with coins.</summary>
    public void SaveMeClicked(string? arg) => NotYet.Say();
    public void AdWatched() => NotYet.Say();
    /// <summary>
    /// Apart from AdWatched, so that a video broken off cannot pass for one watched.
    /// </summary>
    public void AdClosedButNotWatched() => NotYet.Say();
    public void CloseClicked() => NotYet.Say();
    public void ContinueRunClicked() => NotYet.Say();
    public void PopupClosed(PanelId source, PopupType type, bool bought) => NotYet.Say();
    public void EnablePanel(bool enable) => NotYet.Say();
    public static void CheckFreeRunChestRewards() => NotYet.Say();
}
