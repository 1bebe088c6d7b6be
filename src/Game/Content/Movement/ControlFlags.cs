namespace Game;

/// <summary>What may move the character.</summary>
[Flags]
public enum ControlFlags
{
    NoControl = 0,
    MovementControl = 2,
    InputControl = 4,
    FullControl = 6,
    DeclineControl = 8,
    RiseControl = 16,
    AnimationControl = 24,
}
