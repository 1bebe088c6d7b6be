// Nothing in the game calls these yet.
namespace Game;

public static partial class SlowMotionController
{
    public static MissionType CurrentMissionGoalType =>
        CurrentMission is { } mission ? ResLoad.instance!.missionsInfoAsset.GetMissionType(mission.MissionGoal) : MissionType.None;
}
