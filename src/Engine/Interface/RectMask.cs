namespace Engine;

/// <summary>Nothing below is seen or touched outside this rectangle.</summary>
public sealed class RectMask : Component;
