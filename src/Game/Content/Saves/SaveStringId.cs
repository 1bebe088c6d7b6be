namespace Game;

/// <summary>Places of the saved 64-bit numbers.</summary>
public enum SaveStringId { None, Mission_Timer, PluginUserId1, PluginUserId2, MAX }
