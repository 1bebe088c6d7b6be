/*
 * Numbers the statistics from 1 to 24, with MAX one past the last. The numbers are places in saved
 * data, so inserting one in the middle would shift the meaning of existing saves; a new one goes
 * just before MAX.
 */
namespace Game;

/// <summary>Places of the saved statistics and of the counters of a run.</summary>
public enum StatId
{
    None = 0,
    CountRuns = 1,
    FreeRunDistanceRunned = 2,
    SecondsRunned = 3,
    CoinsCollected = 4,
    CandiesCollected = 5,
    CoinStreaksCollected = 6,
    CountJump = 7,
    CountSwipeLeft = 8,
    CountSwipeRight = 9,
    CountSlide = 10,
    CountPowerupsCollected = 11,
    CountMissionItemCollected = 12,
    SpeedIncreaseCount = 13,
    JunctionsTaken = 14,
    CurrentBlockDifficulty = 15,
    CountPowerCollected = 16,
    CountEnergyCollected = 17,
    MissionDistanceRan = 18,
    KeepRunningUsed = 19,
    GlovesUsed = 20,
    StuntScoreGained = 21,
    StarsGained = 22,
    NearMiss = 23,
    StuntsPerformed = 24,
    MAX = 25,
}
