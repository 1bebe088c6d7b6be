namespace Game;

/// <summary>Heights at which objects stand. The value is a number, not the height: the level controller knows that.</summary>
public enum LaneLayer : byte
{
    Bottom = 0,
    Middle = 1,
    Top = 2,
    LevelBelow = 3,
    LevelAbove = 4,
    H4 = 5,
    H5 = 6,
    Collectable_H4 = 7,
    Collectable_H5 = 8,
}
