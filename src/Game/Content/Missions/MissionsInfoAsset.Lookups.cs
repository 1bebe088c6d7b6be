/*
 * Answers questions about a mission goal from the infos table, with the goal's number as the
 * index. Each lookup goes through Of, so a goal outside the table yields zero values instead of an
 * exception.
 */
namespace Game;

public sealed partial class MissionsInfoAsset
{
    public MissionType GetMissionType(MissionGoal goal) => Of(goal).MissionType;
    public LaneObjectType GetTargetLaneObject(MissionGoal goal) => Of(goal).TargetLaneObject;
    public SpriteId GetMissionIcon(MissionGoal goal) => Of(goal).MissionIcon;

    public string GetObjectiveText(MissionGoal goal) => LocalizationTable.Get(GetObjectiveTextId(goal));

    /// <summary>
    /// The entry's own text wins; loc_none there hands the choice to the mission type. A type
    /// without a case, such as None, ends in loc_none.
    /// </summary>
    public TextId GetObjectiveTextId(MissionGoal goal) => Of(goal).ObjectiveText is not TextId.loc_none and var own ? own
        : GetMissionType(goal) switch
        {
            MissionType.Run => TextId.txt_reach_distance,
            MissionType.Refill_Timed => TextId.txt_collect_to_run,
            MissionType.Collect => TextId.txt_collect_tokens,
            MissionType.Collect_Letters => TextId.txt_collect_letters,
            MissionType.Grind => TextId.txt_collect,
            MissionType.Get_StuntPoints => TextId.txt_perform_stunts,
            _ => TextId.loc_none,
        };

    /// <summary>
    /// The cast turns a negative number into a huge one, so one comparison guards both ends: -1
    /// becomes 4294967295.
    /// </summary>
    private MissionInfo Of(MissionGoal goal) => (uint)goal < (uint)infos.Length ? infos[(int)goal] : default;
}
