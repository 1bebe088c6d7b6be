namespace Game;

public sealed partial class ThemeInfoAsset : DataAsset
{
    [IndexedBy(typeof(Site), Key = nameof(SiteInfo.Site))]
    public SiteInfo[] SiteInfos = [];
}
