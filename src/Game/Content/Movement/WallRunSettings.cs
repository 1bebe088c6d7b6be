/*
 * Tunes running on walls: lane changes, the turn at the roof, the bounce at the bottom and the
 * distance kept from the wall.
 */
namespace Game;

public sealed class WallRunSettings : MovementSettings
{
    public float LaneChangeDuration = 1;
    /// <summary>
    /// Half of LaneChangeDuration by default, but set separately, so a change to one leaves the
    /// other as it is.
    /// </summary>
    public float MidWallLaneChangeDuration = 0.5f;
    public Curve LaneChangeMovementCurve = new();
    public Curve LaneChangeJumpCurve = new();
    public float LaneChangeJumpHeight = 2;
    public float RoofRotationDuration = 1;
    public float BottomBounceDuration = 1;
    public Curve BottomBounceCurve = new();
    public float BottomBounceCurveHeight = 5;
    public float WallOffset = 0.3f;
    /// <summary>Degrees above the horizontal through the tunnel's middle.</summary>
    public float RunAngle = 15;
}
