/*
 * Holds the measures of stunts with a vehicle: the jump, the ramp, the flight and the camera,
 * along with a record for each listed vehicle. The initial numbers stand for a new object, while
 * the curves start as new Curve objects and the vehicle list starts empty.
 */
namespace Game;

public sealed partial class StuntVehicleSettings
{
    public Curve stuntJumpCurve = new();
    public float stuntJumpHeight = 4;
    public float stuntCameraSmootheningY = 1;
    public float stuntCameraOffsetY = -2.5f;
    public float stuntRampHeight = 4.6f;
    public float stuntRampLength = 18;
    public Curve stuntRampCurve = new();
    public float stuntRampSpeedIncrease = 1.2f;
    public float stuntRampCharXRotation = -25;
    public float stuntFlyHeight = 8;
    public float stuntFlyDuration = 1;
    /// <summary>
    /// Ten times the usual flight of 1, so the two durations must be kept apart when tuning.
    /// </summary>
    public float stuntTutorialFlyDuration = 10;
    public float coinCheckRange = 20;
    /// <summary>
    /// Searched by type, so the order is free; with an empty list FindVehicleInfo gives an empty
    /// record.
    /// </summary>
    public VehicleInfo[] vehicleInfos = [];

    // Nothing in the game reads these yet.
    public Curve stuntTriggerCurve = new();
}
