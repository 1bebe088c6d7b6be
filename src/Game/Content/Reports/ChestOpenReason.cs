namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum ChestOpenReason : byte { timer_passed, timer_skipped_ad, timer_skipped_coins }
