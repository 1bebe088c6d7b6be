/*
 * Tunes the side swing: the rope and its gravity, the push of a collision, the damping, and the
 * drift of the balloon and of the hanging rotation. Speeds and the world's bend are inherited.
 */
namespace Game;

public sealed class SideSwingSettings : MovementSettings
{
    public float RopeLength = 5;
    public float MaxSwipeThreshold = 200;
    public float CollisionPush = 15;
    public float SwingStartSpeed = 10;
    public float Gravity = 10;
    public float BalloonTargetSpeed = 1;
    public float BalloonAcceleration = 0.5f;
    /// <summary>
    /// A range with a lower and an upper bound, here 2 and 5, not a single duration.
    /// </summary>
    public RangedFloat BalloonMovementChangeInterval = new(2, 5);
    public float DampeningFactor = 8;
    /// <summary>
    /// Also a range, from 0.5 to 0.8 by default.
    /// </summary>
    public RangedFloat HardDampeningThreshold = new(0.5f, 0.8f);
    public float HangRotationAcceleration = 10;
    public RangedFloat HangRotationChangeInterval = new(2, 5);

    // Nothing in the game reads these yet.
    public float SwingDuration = 2;
    public RangedFloat Dampening = new(1, 5);
}
