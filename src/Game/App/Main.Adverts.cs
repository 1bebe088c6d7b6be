/*
 * Hands out what an advert was shown for. GiveReward chooses by placement, and each case also
 * requires its panel to be live, because that panel completes the reward. If the panel is gone, no
 * case matches and nothing is given.
 */
namespace Game;

/// <summary>What follows an advert of the framework's own. None runs as long as <see cref="MainBase.WatchAd"/> begins none.</summary>
public sealed partial class Main
{
    /// <summary>What the advert under way was shown for.</summary>
    public AdPlacement CurrentAdvert { get; set; }

    private static void GiveReward(AdPlacement advert, GUIPanels panels)
    {
        switch (advert)
        {
            case AdPlacement.chest_timer when panels.GetInstance<UiCanvas_AvailableChests>().Live() is { } chests:
                // The timer has to be skipped before the panel opens the chest that was waiting on
                // it.
                DataHandler.instance!.SkipChestTimer();
                chests.OpenSlotChest();
                break;
            case AdPlacement.wheel_of_fortune when panels.GetInstance<UiCanvas_WheelOfFortune>().Live() is { } wheel:
                // The spins are added first, so that the panel's check comes after the new count.
                DataHandler.instance!.AddSpins(ResLoad.instance!.generalConfigsAsset.WheelOfFortune.extraSpinsFromAd, keepTimer: true);
                wheel.CheckSpinAvailability();
                break;
            case AdPlacement.single_run_character when panels.GetInstance<UiCanvas_SingleRunUnlock>().Live() is { } unlock:
                unlock.AdWatched(CharacterUnlockReason.one_run_by_ads);
                break;
            // The panel condition applies to both placements, not just the second.
            case AdPlacement.out_of_coins or AdPlacement.save_bonus when panels.GetInstance<UiCanvas_Popup>().Live() is { } popup:
                popup.AdWatched();
                break;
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
