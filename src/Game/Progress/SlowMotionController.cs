namespace Game;

/// <summary>Bends the game's time, and helps with a few things of the run.</summary>
/// <remarks>
/// Time (in World): slow motion.<br/>
/// Objects (in World): moves, swaps and fits nodes.<br/>
/// Colliders (in World): the measures of boxes, and whose they are.<br/>
/// </remarks>
public static partial class SlowMotionController
{
    /// <summary>The story mission that is being played.</summary>
    public static Mission? CurrentMission =>
        Main.instance.Live()?.RuntimeStatisticsValues is { CurrentMissionType: not MissionType.None } run
            ? MissionsAsset.Find(run.CurrentMissionIndex) : null;

    public static MissionGoal CurrentMissionGoal => CurrentMission?.MissionGoal ?? MissionGoal.None;
}
