/*
 * Takes the clicks and video results of the panel after a run.
 */
namespace Game;

public sealed partial class UiCanvas_GameOver : GUIPanel
{
    public void RunClicked() => NotYet.Say();
    public void RestartRunClicked(string? ignored) => NotYet.Say();
    public void CloseClicked() => NotYet.Say();
    public void DoubleCoinsWithAd_Clicked() => NotYet.Say();
    public void DoubleEnergyWithAd_Clicked() => NotYet.Say();
    /// <summary>
    /// Two buttons here offer a video, for coins and for energy; the placement can tell them apart.
    /// </summary>
    public void AdWatched(AdPlacement placement) => NotYet.Say();
    public void ForcedAdClosed(AdPlacement placement) => NotYet.Say();
    public void RewardClaimedPopupClosed() => NotYet.Say();
}
