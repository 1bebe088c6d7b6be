// Nothing in the game calls these yet.
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>Counts a near miss when the change of lane under way passes closely by the point.</summary>
    public void StartNearMissTracking(LaneObject laneObject, Vector3 collisionPoint)
    {
        if (NearMissHandle.IsRunning)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Already tracking near miss");
            return;
        }
        GameLog.Write(this, GameLogLevel.DLevel2, $"StartNearMissTracking");
        NearMissHandle = Routines.Shared.Run(NearMissTracker(collisionPoint));
    }

    public bool IsInFinalStuntThreshold() => GetStuntAreaIndex() >= (StuntDisplay.Live()?.stuntThresholds.Length ?? 0) - 1;
}
