namespace Game;

/// <summary>A side road of a junction.</summary>
public struct JunctionRoute
{
    public BlockStatus ObjectStatus;
    public MovementDirection Direction;
    public float DirectionAngle;
    public float StartingXPos;
    public float StartingZPos;
    public float XDistance;
    public float BlockGenY;
    /// <summary>The side road's own limits, so that it takes no power-up from the road ahead.</summary>
    public PowerupSpawnLimit[]? SpawnLimits;
}
