// Nothing in the game calls these yet.
namespace Game;

public sealed partial class RepairableObject
{
    public bool HasAppearAnim => appearClip != null;
}
