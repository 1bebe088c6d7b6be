namespace Game;

public struct PowerUpLevel
{
    /// <summary>What the way from this level to the next one costs.</summary>
    public int Price;
    public float Duration;
}
