/*
 * Describes one lane object type; PowerUp counts only when the asset type is Collectable.
 */
namespace Game;

public struct LaneObjectInfo
{
    public LaneObjectType LaneObjectType;
    public LaneObjectAssetType LaneObjectAssetType;
    public bool PowerUp;
}
