namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum EnergyGainReason : byte
{
    none = 0, ad_watched, timer, mission_reward, freerun_checkpoint, debug_window, double_energy_ad, double_energy_free,
}
