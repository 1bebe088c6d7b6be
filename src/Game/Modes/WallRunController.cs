namespace Game;

/// <summary>Runs on the walls of a tunnel.</summary>
public sealed partial class WallRunController : MovementController
{
    public float TunnelRadius = 5.757f;
    public float TunnelPivotY = 1.3046f;
    public float WaterLevel = -1.5f;

    public WallSide CurrentSide { get; set; }
    /// <summary>The middle wall can be used too.</summary>
    public bool allowTwoSides { get; set; }
}
