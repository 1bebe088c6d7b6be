namespace Game;

/// <summary>The names are the keys of the stored values.</summary>
public enum DebugPrefKey { SlowDiskSimulation_Int, AsyncLoadPaused_Bool }
