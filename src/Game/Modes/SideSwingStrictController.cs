namespace Game;

/// <summary>Hangs below a balloon and swings once for each swipe.</summary>
public sealed partial class SideSwingStrictController : MovementController
{
    public Node Balloon = null!;
    public Node RopeObject = null!;
}
