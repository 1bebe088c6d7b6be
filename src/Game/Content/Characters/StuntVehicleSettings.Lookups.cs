namespace Game;

public sealed partial class StuntVehicleSettings
{
    /// <summary>An empty record for a vehicle that is not listed.</summary>
    public VehicleInfo FindVehicleInfo(StuntVehicleType type)
    {
        foreach (VehicleInfo info in vehicleInfos)
            if (info.vehicleType == type) return info;
        return default;
    }
}
