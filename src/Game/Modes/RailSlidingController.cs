/*
 * Holds the collider and ground check node for rail sliding.
 */
namespace Game;

/// <summary>Slides along rails.</summary>
public sealed partial class RailSlidingController : MovementController
{
    public CapsuleCollider SlideCollider = null!;
    public Node GroundCheck = null!;
}
