namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum ChestGainReason : byte
{
    mission_reward = 0,
    free_run_reward = 1,
    debug_window = 2,
    extra_mission_reward = 3,
    login_calendar = 4,
    free_mystery_chest = 5,
    daily_mission_reward = 6,
    shop_free = 7,
    shop_purchase = 8,
}
