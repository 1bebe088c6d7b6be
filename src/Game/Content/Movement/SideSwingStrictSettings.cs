/*
 * Tunes the strict side swing. It derives from MovementSettings, not from SideSwingSettings, so
 * nothing is shared between the two; DampeningFactor, for one, starts at 1 here and at 8 there.
 */
namespace Game;

public sealed class SideSwingStrictSettings : MovementSettings
{
    public float CollisionPush = 15;
    public float Gravity = 10;
    public float DampeningFactor = 1;
    public RangedFloat BalloonMovementChangeInterval = new(2, 5);
    public RangedFloat HangRotationChangeInterval = new(2, 5);

    // Nothing in the game reads these yet.
    public float MaxSwipeThreshold = 200;
    public float SwingStartSpeed = 10;
}
