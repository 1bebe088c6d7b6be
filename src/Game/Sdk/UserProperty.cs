/*
 * Names the player properties that the SetUserProperty methods of Analytics take as their key.
 */
namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum UserProperty : byte
{
    none = 0, uuid, app, app_version, cohort_day, cohort_day_number, cohort_year_number, start_version, media_source, config_number,
    /// <summary>
    /// The written numbers match the running count from 0 to 31. A name inserted before session
    /// would also get 10, which compiles without an error.
    /// </summary>
    session = 10, days_after_install, device_type, last_time_login, push_enabled, time_spent_in_game, time_spent_in_gameplay,
    total_games_played = 17, best_freerun_score, missions_completed, houses_repaired, current_energy, current_character,
    total_ads_watched = 23, current_soft_currency, total_soft_got, total_soft_spent, mission_wins_in_a_row, mission_losses_in_a_row,
    characters_unlocked = 29, server_connected, dev_build,
}
