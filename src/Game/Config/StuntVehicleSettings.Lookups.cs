/*
 * Hands NotYet an empty vehicle record as the answer; the type does not enter the result.
 */
namespace Game;

public sealed partial class StuntVehicleSettings
{
    public VehicleInfo FindVehicleInfo(StuntVehicleType type) => NotYet.Answer<VehicleInfo>(default);
}
