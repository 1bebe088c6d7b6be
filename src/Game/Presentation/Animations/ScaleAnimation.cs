namespace Game;

/// <summary>From one size to another.</summary>
public sealed partial class ScaleAnimation : ObjectAnimation;
