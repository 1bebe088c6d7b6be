/*
 * Looks up the story mission of the current run anew at each read; goal and goal type derive from
 * it, so both are None while it is null.
 */
namespace Game;

public static partial class SlowMotionController
{
    /// <summary>The story mission that is being played.</summary>
    public static Mission? CurrentMission
    {
        get
        {
            if (Main.instance.Live()?.RuntimeStatisticsValues is not { CurrentMissionType: not MissionType.None } run) return null;
            Mission[] missions = ResLoad.instance.Live()?.missionsAsset.Live()?.Missions ?? [];
            // As uint a negative index becomes huge, so one comparison rejects both -1 and an
            // index past the end.
            return (uint)run.CurrentMissionIndex < missions.Length ? missions[run.CurrentMissionIndex] : null;
        }
    }

    public static MissionGoal CurrentMissionGoal => CurrentMission?.MissionGoal ?? MissionGoal.None;

    public static MissionType CurrentMissionGoalType =>
        CurrentMission is { } mission ? ResLoad.instance!.missionsInfoAsset.GetMissionType(mission.MissionGoal) : MissionType.None;
}
