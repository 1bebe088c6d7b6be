namespace Game;

/// <summary>Kinds of items. Only the one for skills has an effect yet.</summary>
[Flags]
public enum GlobalTypeFlags
{
    Nothing = 0,
    Skill = 2,
    Water = 4,
    Enemy = 8,
    Object = 16,
    Boss = 32,
    Obstacle = 64,
    Editing = 128,
    IgnoreSliceBuilder = 256,
}
