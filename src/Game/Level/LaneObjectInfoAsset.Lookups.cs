/*
 * Answers questions about a lane object from its type alone, without needing an instance of it.
 */
namespace Game;

public sealed partial class LaneObjectInfoAsset
{
    public LaneObjectAssetType GetAssetType(LaneObjectType type) => NotYet.Answer<LaneObjectAssetType>(default);
    public bool IsPowerUp(LaneObjectType type) => NotYet.Answer(false);
}
