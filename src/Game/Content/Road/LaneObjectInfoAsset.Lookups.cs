namespace Game;

public sealed partial class LaneObjectInfoAsset
{
    /// <summary>None for types that the table does not reach.</summary>
    public LaneObjectAssetType GetAssetType(LaneObjectType type) => Of(type).LaneObjectAssetType;

    public bool IsPowerUp(LaneObjectType type) => Of(type) is { LaneObjectAssetType: LaneObjectAssetType.Collectable, PowerUp: true };

    private LaneObjectInfo Of(LaneObjectType type) => (uint)type < (uint)infos.Length ? infos[(int)type] : default;
}
