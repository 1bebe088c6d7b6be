namespace Game;

public struct StuntVehicleClips()
{
    public StuntVehicleType vehicleType;
    /// <summary>Clips that replace the runner's stunt clips while he rides this vehicle.</summary>
    public Clip[] stuntClipOverrides = [];
    /// <summary>The trigger of the vehicle's own animator for each stunt.</summary>
    public string[] stuntTriggers = [];
}
