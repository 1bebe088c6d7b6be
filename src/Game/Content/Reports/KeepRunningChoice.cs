namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum KeepRunningChoice : byte { none, close, revive_ads, timer_waited, revive_used, coins_used }
