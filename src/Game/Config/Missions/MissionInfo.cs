/*
 * Ties a goal to its type, target, icon, theme and site.
 */
namespace Game;

public struct MissionInfo
{
    public MissionGoal MissionGoal;
    public MissionType MissionType;
    public LaneObjectType TargetLaneObject;
    public SpriteId MissionIcon;
    public Theme TargetTheme;
    public Site TargetSite;
}
