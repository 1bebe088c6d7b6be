namespace Varnel.Skills;

public sealed class ItemAsset : ItemAssetBase
{
    public ItemStatExtended[] StatsExtended = [];
    public string txtName = "";
}
