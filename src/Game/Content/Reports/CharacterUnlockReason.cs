namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum CharacterUnlockReason : byte
{
    coins = 0,
    one_run_by_ads = 1,
    mission_reward = 2,
    timer = 3,
    tokens = 4,
    debug_window = 5,
    shop_free = 6,
    bought_real_money = 7,
    iap_store_restore = 8,
}
