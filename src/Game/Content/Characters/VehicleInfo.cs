/*
 * Holds the rider's rotation and the height offset for one vehicle. An unlisted vehicle gets a
 * record with 0 for both.
 */
namespace Game;

public struct VehicleInfo
{
    public StuntVehicleType vehicleType;
    public float characterRotationX;
    public float vehicleHeightOffset;
}
