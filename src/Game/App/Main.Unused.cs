// Nothing in the game calls these yet.
namespace Game;

public sealed partial class Main
{
    /// <summary>A video has ended; the player may have left before he earned what it promised.</summary>
    public void OnAdFinished(bool rewarded)
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        AdPlacement advert = CurrentAdvert;
        CurrentAdvert = AdPlacement.None;
        if (advert == AdPlacement.continue_run && panels.GetInstance<UiCanvas_ContinueRun>().Live() is { } goOn)
        {
            if (rewarded) goOn.AdWatched();
            else goOn.AdClosedButNotWatched();
        }
        if (rewarded) GiveReward(advert, panels);
    }

    /// <summary>An advert that nobody asked for has ended.</summary>
    public void OnForcedAdClosed(bool watched)
    {
        if (CurrentAdvert == AdPlacement.None || GUIPanels.instance.Live() is not GUIPanels panels) return;
        AdPlacement advert = CurrentAdvert;
        CurrentAdvert = AdPlacement.None;
        if (panels.GetInstance<UiCanvas_GameOver>().Live() is { } gameOver) gameOver.ForcedAdClosed(advert);
        else if (panels.GetInstance<UiCanvas_PauseMenu>().Live() is { } pause) pause.ForcedAdClosed(advert);
    }
}
