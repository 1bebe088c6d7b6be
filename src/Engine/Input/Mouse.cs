namespace Engine;

/// <summary>The mouse in one frame. Held is true in the frame of the press too.</summary>
public readonly record struct Mouse(Vector2 Position, bool Down, bool Held, bool Up, float Wheel);
