namespace Game;

public struct LeaderboardSettings()
{
    public int base24HScore;
    public float varMin;
    public float varMax;
    /// <summary>Coins by rank; entry 0 is the first rank's.</summary>
    public int[] rewards = [];
    /// <summary>What each opponent gains in a day.</summary>
    public int[] character24hBaseValues = [];
}
