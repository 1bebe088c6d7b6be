/*
 * Holds the mission infos, each at the index that equals its goal's number.
 */
namespace Game;

public sealed partial class MissionsInfoAsset : DataAsset
{
    [IndexedBy(typeof(MissionGoal))] public MissionInfo[] infos = [];
}
