/*
 * Tunes lane changes, slides, jumps, drops, quick landings, pogostick jumps and gliding. The
 * speeds, the bend of the world and the forward lean come from the base classes.
 */
namespace Game;

public sealed class BasicRunnerSettings : MovementSettings
{
    public float LaneChangeDuration = 1;
    public float LaneChangeJumpHeight = 1;
    public Curve LaneChangeMovementCurve = new();
    public Curve LaneChangeJumpCurve = new();
    public float SlideDistance = 5;
    public float JumpDistance = 5;
    public Curve JumpCurve = new();
    public float JumpHeight = 1.5f;
    public float DropSpeed = 10;
    /// <summary>
    /// Three times DropSpeed by default, but a value of its own that doesn't follow it.
    /// </summary>
    public float QuickLandingSpeed = 30;
    public float QuickLandingRollDistance = 5;
    public float SafeEdgeThreshold = 1;
    /// <summary>
    /// The pogostick jump has its own distance, curve and height, so changes to the normal jump's
    /// fields don't carry over.
    /// </summary>
    public float PogostickJumpDistance = 5;
    public Curve PogostickJumpCurve = new();
    public float PogostickJumpHeight = 1.5f;
    public float GlideSpeed = 2;

    // Nothing in the game reads these yet.
    public float SlideChangeDistance = 1;
}
