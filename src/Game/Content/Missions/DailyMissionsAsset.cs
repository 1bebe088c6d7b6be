namespace Game;

public sealed partial class DailyMissionsAsset : DataAsset
{
    public CurrentDailyMission[] CurrentDailyMissions = [];
    public int targetCountPerMission;
    public DailyMission[] Missions = [];
}
