// Nothing in the game calls these yet.
namespace Bezier;

public sealed partial class MovementPatternController
{
    public void ReactToCollision() => ChangeDirection();
}
