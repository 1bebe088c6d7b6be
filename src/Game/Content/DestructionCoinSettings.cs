namespace Game;

/// <summary>The coins that fly out of a destroyed obstacle.</summary>
public sealed class DestructionCoinSettings
{
    public int CoinsFromDestroyedObstacles = 6;
    public float CoinSpawnDistance = 20;
    public float CoinSpeedModifier = 60;
    public float CoinHeightModifier = 3;
}
