namespace Game;

/// <summary>Hangs below a balloon and swings from side to side.</summary>
public sealed partial class SideSwingController : MovementController
{
    public Node Balloon = null!;
    public Node RopeObject = null!;
}
