namespace Game;

/// <summary>The stretch of road on which a kind of power-up waits for its turn.</summary>
public struct PowerupSpawnLimit
{
    public float LimitWorldPosZ;
    public float LastSpawnWorldPosZ;
}
