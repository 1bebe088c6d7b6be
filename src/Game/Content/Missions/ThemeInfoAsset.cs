/*
 * Holds the site infos, each at the index that equals its site's number.
 */
namespace Game;

public sealed partial class ThemeInfoAsset : DataAsset
{
    [IndexedBy(typeof(Site))] public SiteInfo[] SiteInfos = [];
}
