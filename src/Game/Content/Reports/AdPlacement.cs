/*
 * Names the occasions on which an ad is shown. The forcedAd values mark ads at run ends, restarts
 * and similar moments, the others mostly offers with a benefit.
 */
namespace Game;

public enum AdPlacement : byte
{
    None = 0,
    continue_run = 1,
    chest_timer = 2,
    wheel_of_fortune = 3,
    single_run_character = 4,
    out_of_coins = 5,
    double_coins = 6,
    save_bonus = 7,
    double_energy = 8,
    free_shop_item = 9,
    forcedAd_runEnd = 10,
    forcedAd_missionComplete = 11,
    /// <summary>
    /// Mission completion has two values, this one for the interstitial and 11 without that mark.
    /// </summary>
    forcedAd_missionComplete_interstitial = 12,
    forcedAd_restartMission_interstitial = 13,
    forcedAd_restartFreeRun_interstitial = 14,
    forcedAd_closeGameOver = 15,
    forcedAd_giveUp_interstitial = 16,
}
