// Nothing in the game calls these yet.
namespace Game;

public abstract partial class MovementController
{
    public static readonly int JumpToCannonId = Animator.Id("JumpToCannon");
    public static readonly int InCannonId = Animator.Id("InCannon");
}
