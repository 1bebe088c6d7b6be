namespace Game;

public sealed class DailyMission : MissionBase
{
    public DailyMissionType DailyMissionType;
    public int DailyMissionTypeArg;
    /// <summary>Accessories of which one must be unlocked; none listed means no condition. The same goes for the power-ups.</summary>
    public AccessoryType[] NeededAccessories = [];
    public GlobalType[] NeededPowerUps = [];
    public SpriteId DailyMissionIcon;
    public TextId MissionDesc;
    public Mission.Rewards[] MissionRewards = [];
    /// <summary>The step in which progress is announced during a run; below 1 never.</summary>
    public int ProgressInterval;

    // Nothing in the game reads these yet.
    public PlayMode PlayModeRestriction;
    public SiteMask SiteRestrictions;
}
