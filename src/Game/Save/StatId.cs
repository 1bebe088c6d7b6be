namespace Game;

/// <summary>Places of the saved statistics and of the counters of a run.</summary>
public enum StatId
{
    None = 0, CountRuns, FreeRunDistanceRunned, SecondsRunned, CoinsCollected, CandiesCollected, CoinStreaksCollected, CountJump,
    CountSwipeLeft = 8, CountSwipeRight, CountSlide, CountPowerupsCollected, CountMissionItemCollected, SpeedIncreaseCount,
    JunctionsTaken = 14, CurrentBlockDifficulty, CountPowerCollected, CountEnergyCollected, MissionDistanceRan, KeepRunningUsed,
    GlovesUsed = 20, StuntScoreGained, StarsGained, NearMiss, StuntsPerformed, MAX,
}
