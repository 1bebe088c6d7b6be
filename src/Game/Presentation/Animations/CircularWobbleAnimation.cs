namespace Game;

/// <summary>To a place, in small circles.</summary>
public sealed partial class CircularWobbleAnimation : ObjectAnimation;
