namespace Game;

public sealed class DailyMission : MissionBase
{
    public DailyMissionType DailyMissionType;
    public int DailyMissionTypeArg;
    public PlayMode PlayModeRestriction;
    public SiteMask SiteRestrictions;
    /// <summary>Any one of them must be unlocked; none listed means no condition.</summary>
    public AccessoryType[] NeededAccessories = [];
    public GlobalType[] NeededPowerUps = [];
    public SpriteId DailyMissionIcon;
    public TextId MissionDesc;
    public Mission.Rewards[] MissionRewards = [];
    /// <summary>The step in which progress is announced during a run; below 1 never.</summary>
    public int ProgressInterval;
}
