namespace Engine;

/// <summary>A clip of a controller and what plays in its place; null for itself.</summary>
public readonly record struct ClipOverride(Clip BaseClip, Clip? Override);
