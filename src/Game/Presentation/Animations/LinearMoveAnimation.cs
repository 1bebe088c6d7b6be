namespace Game;

/// <summary>Straight to a place.</summary>
public sealed partial class LinearMoveAnimation : ObjectAnimation;
