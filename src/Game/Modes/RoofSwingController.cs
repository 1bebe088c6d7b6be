namespace Game;

/// <summary>Swings on a rope from the roof.</summary>
public sealed partial class RoofSwingController : MovementController
{
    public Node RopeObject = null!;
}
