namespace Game;

public sealed partial class GlobalTypeInfoAsset : DataAsset
{
    [IndexedBy(typeof(GlobalType), Key = nameof(GlobalTypeInfo.myGlobalType))]
    public GlobalTypeInfo[] infos = [];
}
