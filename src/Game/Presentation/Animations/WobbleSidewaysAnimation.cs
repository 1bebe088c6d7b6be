namespace Game;

/// <summary>To a place, swaying from side to side.</summary>
public sealed partial class WobbleSidewaysAnimation : ObjectAnimation;
