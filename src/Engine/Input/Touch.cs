namespace Engine;

/// <summary>A finger on the picture, in pixels from the lower left.</summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position);
