namespace Engine;

/// <summary>A line of the drawing overlay, in the world.</summary>
public readonly record struct OverlayLine(Vector3 From, Vector3 To, Color Color);
