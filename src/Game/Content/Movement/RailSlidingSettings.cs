/*
 * Tunes lane changes, jumps and slides on rails. These fields are separate from those of the same
 * name in BasicRunnerSettings, so each has to be changed on its own.
 */
namespace Game;

public sealed class RailSlidingSettings : MovementSettings
{
    public float LaneChangeDuration = 1;
    public float JumpDistance = 5;
    public float JumpHeight = 1.5f;
    public float SlideDistance = 5;
    public float SlideChangeDistance = 1;

    // Nothing in the game reads these yet.
    public float MinMovementSpeed;
    public float CurveStrengthMultiplier = 0.1f;
}
