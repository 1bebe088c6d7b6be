/*
 * Numbers the placements within one byte; a member without a number is one above its predecessor,
 * so forcedAd_closeGameOver is 15.
 */
namespace Game;

public enum AdPlacement : byte
{
    None = 0, continue_run, chest_timer, wheel_of_fortune, single_run_character, out_of_coins, double_coins, save_bonus,
    double_energy = 8, free_shop_item, forcedAd_runEnd, forcedAd_missionComplete, forcedAd_missionComplete_interstitial,
    forcedAd_restartMission_interstitial = 13, forcedAd_restartFreeRun_interstitial, forcedAd_closeGameOver,
    forcedAd_giveUp_interstitial = 16,
}
