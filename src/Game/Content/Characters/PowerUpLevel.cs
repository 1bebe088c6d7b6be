namespace Game;

public struct PowerUpLevel
{
    public float Duration;

    // Nothing in the game reads these yet.
    /// <summary>What the way from this level to the next one costs.</summary>
    public int Price;
}
