/*
 * Answers questions about a mission goal: its type, lane object, icon and text. The answers come
 * from NotYet, which is handed a default value; the goal does not enter the result.
 */
namespace Game;

public sealed partial class MissionsInfoAsset
{
    public MissionType GetMissionType(MissionGoal goal) => NotYet.Answer<MissionType>(default);
    public LaneObjectType GetTargetLaneObject(MissionGoal goal) => NotYet.Answer<LaneObjectType>(default);
    public SpriteId GetMissionIcon(MissionGoal goal) => NotYet.Answer<SpriteId>(default);
    public string GetObjectiveText(MissionGoal goal) => NotYet.Answer("");
}
