namespace Game;

public sealed partial class LaneObjectInfoAsset : DataAsset
{
    [IndexedBy(typeof(LaneObjectType), Key = nameof(LaneObjectInfo.LaneObjectType))]
    public LaneObjectInfo[] infos = [];
}
