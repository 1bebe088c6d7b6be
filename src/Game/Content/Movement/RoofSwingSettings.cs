namespace Game;

public sealed class RoofSwingSettings : MovementSettings
{
    /// <summary>Degrees of the rope from straight down; negative behind the hook.</summary>
    public float SwingStartAngle = -45;
    public float SwingEndAngle = 45;
    public float LaneChangeDuration = 1;
    public float Gravity = 5;
    public float RoofYPos = 40;
    public float YSoftLimit = 10;
    public float YHardLimit = 25;
}
