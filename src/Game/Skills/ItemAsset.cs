namespace Varnel.Skills;

public sealed class ItemAsset : ItemAssetBase
{
    // These have no effect.
    public ItemStatExtended[] StatsExtended = [];
    public string txtName = "";
}
