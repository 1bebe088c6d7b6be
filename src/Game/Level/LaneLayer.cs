namespace Game;

/// <summary>Heights at which objects stand. The value is a number, not the height: the level controller knows that.</summary>
public enum LaneLayer : byte { Bottom, Middle, Top, LevelBelow, LevelAbove, H4, H5, Collectable_H4, Collectable_H5 }
