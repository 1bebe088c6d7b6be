namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum CharacterUnlockReason : byte
{
    coins = 0, one_run_by_ads, mission_reward, timer, tokens, debug_window, shop_free, bought_real_money, iap_store_restore,
}
