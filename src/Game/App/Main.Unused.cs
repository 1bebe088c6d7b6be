// Nothing in the game calls these yet: MainBase.WatchAd begins no advert.
namespace Game;

// What follows an advert of the framework's own.
public sealed partial class Main
{
    /// <summary>What the advert under way was shown for.</summary>
    public AdPlacement CurrentAdvert { get; set; }

    /// <summary>A video has ended; the player may have left before he earned what it promised.</summary>
    public void OnAdFinished(bool rewarded)
    {
        // Without panels the advert stays noted, since it is cleared only further down.
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        AdPlacement advert = CurrentAdvert;
        // Cleared before any panel is told. A second report of the same end then finds None and
        // gives nothing, and a panel can note a new advert without losing it here.
        CurrentAdvert = AdPlacement.None;
        if (advert == AdPlacement.continue_run && panels.GetInstance<UiCanvas_ContinueRun>().Live() is { } goOn)
        {
            // The continue panel has to hear of both outcomes, because the run waits for its
            // answer. For the other placements a video left early has no consequence here.
            if (rewarded) goOn.AdWatched();
            else goOn.AdClosedButNotWatched();
        }
        // GiveReward has no case for continue_run, so that advert is not rewarded twice.
        if (rewarded) GiveReward(advert, panels);
    }

    /// <summary>An advert that nobody asked for has ended.</summary>
    public void OnForcedAdClosed(bool watched)
    {
        if (CurrentAdvert == AdPlacement.None || GUIPanels.instance.Live() is not GUIPanels panels) return;
        AdPlacement advert = CurrentAdvert;
        CurrentAdvert = AdPlacement.None;
        // Game over goes before the pause menu, and only one of them is told. With neither open,
        // the advert is merely forgotten.
        if (panels.GetInstance<UiCanvas_GameOver>().Live() is { } gameOver) gameOver.ForcedAdClosed(advert);
        else if (panels.GetInstance<UiCanvas_PauseMenu>().Live() is { } pause) pause.ForcedAdClosed(advert);
    }

    /// <summary>
    /// Each case also asks for the panel that offered the advert. If that has closed meanwhile, no
    /// case applies and nothing is given.
    /// </summary>
    private static void GiveReward(AdPlacement advert, GUIPanels panels)
    {
        switch (advert)
        {
            case AdPlacement.chest_timer when panels.GetInstance<UiCanvas_AvailableChests>().Live() is { } chests:
                // The waiting time is ended first, so that the chest is due when the panel opens
                // it.
                DataHandler.instance!.SkipChestTimer();
                chests.OpenSlotChest();
                break;
            case AdPlacement.wheel_of_fortune when panels.GetInstance<UiCanvas_WheelOfFortune>().Live() is { } wheel:
                DataHandler.instance!.AddSpins(ResLoad.instance!.generalConfigsAsset.WheelOfFortune.extraSpinsFromAd, keepTimer: true);
                // The panel looks again only after the spins have been added; before that it would
                // still count the old number.
                wheel.CheckSpinAvailability();
                break;
            case AdPlacement.single_run_character when panels.GetInstance<UiCanvas_SingleRunUnlock>().Live() is { } unlock:
                unlock.AdWatched(CharacterUnlockReason.one_run_by_ads);
                break;
            case AdPlacement.out_of_coins or AdPlacement.save_bonus when panels.GetInstance<UiCanvas_Popup>().Live() is { } popup:
                popup.AdWatched();
                break;
            // One panel offers both, so it is handed the placement to tell coins from energy.
            case AdPlacement.double_coins or AdPlacement.double_energy
                when panels.GetInstance<UiCanvas_GameOver>().Live() is { } gameOver:
                gameOver.AdWatched(advert);
                break;
            case AdPlacement.free_shop_item when panels.GetInstance<UiCanvas_Shop>().Live() is { } shop:
                shop.AdWatched();
                break;
        }
    }
}
