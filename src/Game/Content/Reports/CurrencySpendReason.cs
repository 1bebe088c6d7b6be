namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum CurrencySpendReason : byte
{
    none = 0, buy_resources, skip_chest_timer, unlock_accessory, upgrade_stunt, unlock_character, continue_run,
}
