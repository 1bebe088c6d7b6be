namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum ChestGainReason : byte
{
    mission_reward = 0, free_run_reward, debug_window, extra_mission_reward, login_calendar, free_mystery_chest,
    daily_mission_reward = 6, shop_free, shop_purchase,
}
