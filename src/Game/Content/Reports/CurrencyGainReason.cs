/*
 * Names the ways in which the player gains currency. Renaming a value changes what reports
 * contain.
 */
namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum CurrencyGainReason : byte
{
    none = 0,
    free_run_collected = 1,
    mission_collected = 2,
    chest = 3,
    mission_reward = 4,
    bought_real_money = 5,
    debug_window = 6,
    login_calendar = 7,
    stunt_score_conversion = 8,
    ad_watched = 9,
    wheel_of_fortune = 10,
    leaderboard = 11,
    run_bonus = 12,
    coins_doubled_with_ad = 13,
    shop_free = 14,
    single_run_bonus = 15,
    free_run_leaderboard = 16,
    iap_store_restore = 17,
    /// <summary>
    /// The numbers jump from 17 to 20. A cast 18 or 19 has no name, so ToString would give the bare
    /// number.
    /// </summary>
    subscription = 20,
}
