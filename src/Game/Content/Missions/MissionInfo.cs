namespace Game;

public struct MissionInfo
{
    public MissionGoal MissionGoal;
    public MissionType MissionType;
    public LaneObjectType TargetLaneObject;
    public SpriteId MissionIcon;
    /// <summary>Says what to collect or to catch. Without it the type's text stands.</summary>
    public TextId ObjectiveText;

    // Nothing in the game reads these yet.
    public Theme TargetTheme;
    public Site TargetSite;
}
