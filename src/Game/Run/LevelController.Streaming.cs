/*
 * Holds the distances, counters and job queue that pace the building of road ahead of the player
 * and the removal of road behind. The blockWindowAdvancer is null until assigned, while the queue
 * is there from the beginning. Movement is reported in whole units through PlayerMovedForward.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>
    /// Serves as the starting value of MinimumDistanceAvailable; changing the property leaves this
    /// untouched.
    /// </summary>
    public const float MinimumDistanceAvailableDefault = 50;
    public const int PlayerCheckDistanceInterval = 20;
    public const int GameSpeedUpDistance = 1800;

    public JobQueue MyJobQueue { get; set; } = new();
    public byte BlockGenSpeedIncrease { get; set; } = 1;
    public float BlockGenYPosition { get; set; }
    public float MinimumDistanceAvailable { get; set; } = MinimumDistanceAvailableDefault;
    public float zPosForNextBlock { get; set; }
    public float zPosFarActivated { get; set; }
    /// <summary>
    /// These counters take whole units, so fractions of a distance must be gathered by the caller.
    /// </summary>
    public int checkPlayerPosDistanceCounter { get; set; }
    public int checkSiteChangeDistanceCounter { get; set; }
    public int checkActivesForPoolingDistanceCounter { get; set; }
    public int speedUpDistanceCounter { get; set; }
    public int nextStartBlockIncreasesSpeedPlayer { get; set; }
    public int forceInstantiateLanePieces { get; set; }
    public float PlayerOutsideOfBoundsDistance { get; set; }
    /// <summary>Removes passed blocks; one for the whole run.</summary>
    internal BlockWindowAdvancer blockWindowAdvancer { get; set; } = null!;
    /// <summary>Seconds until the player's block is looked for again.</summary>
    internal float checkCurrentBlockDelay { get; set; }

    /// <summary>
    /// Neither reads usedSeconds nor runs MyJobQueue itself; it only calls NotYet.Say.
    /// </summary>
    internal void RunJobQueue(float usedSeconds) => NotYet.Say();
    public void PlayerMovedForward(int units) => NotYet.Say();
    public int CheckPlayerPosition() => NotYet.Answer(0);
    public void ResetCheckPosDistanceCounter(float queuedAhead) => NotYet.Say();
    internal void CheckSiteChange() => NotYet.Say();
    public void CheckEnablePathSliceBuilder() => NotYet.Say();
}
