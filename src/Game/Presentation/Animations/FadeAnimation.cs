namespace Game;

/// <summary>From one opacity to another.</summary>
public sealed partial class FadeAnimation : ObjectAnimation;
