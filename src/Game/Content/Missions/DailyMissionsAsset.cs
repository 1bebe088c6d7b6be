namespace Game;

public sealed partial class DailyMissionsAsset : DataAsset
{
    public CurrentDailyMission[] CurrentDailyMissions = [];
    public DailyMission[] Missions = [];

    // Nothing in the game reads these yet.
    public int targetCountPerMission;
}
