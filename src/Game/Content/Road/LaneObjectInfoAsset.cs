/*
 * Holds the table that the lookups index by LaneObjectType's number, so rows must keep that enum's
 * order.
 */
namespace Game;

public sealed partial class LaneObjectInfoAsset : DataAsset
{
    [IndexedBy(typeof(LaneObjectType))] public LaneObjectInfo[] infos = [];
}
