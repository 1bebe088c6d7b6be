namespace Game;

[Flags]
public enum MissionFlags
{
    None = 0,
    // Has no effect yet.
    EverythingProtectionHack = 2,
    DontLoopPredefinedBlocks = 4,
}
