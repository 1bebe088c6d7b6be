/*
 * Tells what brought the player currency; Analytics takes it in CurrencyGained and, beside an
 * energy reason, in EnergyRestored.
 */
namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum CurrencyGainReason : byte
{
    none = 0, free_run_collected, mission_collected, chest, mission_reward, bought_real_money, debug_window, login_calendar,
    stunt_score_conversion = 8, ad_watched, wheel_of_fortune, leaderboard, run_bonus, coins_doubled_with_ad, shop_free,
    single_run_bonus = 15, free_run_leaderboard, iap_store_restore,
    /// <summary>
    /// The count above ends at 17, so 18 and 19 have no name.
    /// </summary>
    subscription = 20,
}
