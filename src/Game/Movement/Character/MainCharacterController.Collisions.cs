/*
 * Takes side and head-on collisions; only the latter names its object.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public void SideCollision() => NotYet.Say();
    public void HeadOnCollision(LaneObject hit) => NotYet.Say();
}
