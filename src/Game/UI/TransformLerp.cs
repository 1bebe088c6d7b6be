namespace Game;

/// <summary>Moves a node between two poses.</summary>
public sealed partial class TransformLerp : Component;
