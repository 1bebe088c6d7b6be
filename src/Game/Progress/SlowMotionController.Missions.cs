/*
 * Finds the story mission through the index held by the live run, giving null without a live run
 * or when its mission type is None.
 */
namespace Game;

public static partial class SlowMotionController
{
    /// <summary>The story mission that is being played.</summary>
    public static Mission? CurrentMission =>
        Main.instance.Live()?.RuntimeStatisticsValues is { CurrentMissionType: not MissionType.None } run
            ? MissionsAsset.Find(run.CurrentMissionIndex) : null;

    public static MissionGoal CurrentMissionGoal => CurrentMission?.MissionGoal ?? MissionGoal.None;
}
