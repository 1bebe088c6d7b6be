namespace Game;

public sealed partial class MissionsInfoAsset : DataAsset
{
    [IndexedBy(typeof(MissionGoal), Key = nameof(MissionInfo.MissionGoal))]
    public MissionInfo[] infos = [];
}
