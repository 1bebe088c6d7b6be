namespace Game;

public sealed partial class MissionsAsset : SerializedDataAsset
{
    public int targetCountPerMission;
    /// <summary>The folder of the templates that single missions bring along.</summary>
    public string missionAssetsPath = "";
    public Mission[] Missions = [];
}
