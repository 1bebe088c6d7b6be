namespace Game;

[Flags]
public enum MissionFlags
{
    None = 0,
    EverythingProtectionHack = 2,
    DontLoopPredefinedBlocks = 4,
}
