/*
 * Looks up the facts of a site, with its number as the index into SiteInfos. The table must
 * therefore reach as far as the highest site passed in, and needs an entry for Site.None if that
 * is asked for.
 */
namespace Game;

public sealed partial class ThemeInfoAsset
{
    public Theme GetSiteTheme(Site site) => SiteInfos[(int)site].Theme;
    public SaveFlagId GetSiteUnlockValue(Site site) => SiteInfos[(int)site].UnlockValue;
    public string GetSiteNameText(Site site) => LocalizationTable.Get(SiteInfos[(int)site].SiteName);
    public Sprite? GetSiteIcon(Site site) => ResLoad.GetImage(SiteInfos[(int)site].SiteIcon);
    /// <summary>
    /// Returns the request, not the sprite, and may return null.
    /// </summary>
    public BundleLoadRequest? GetSiteIconAsync(Site site) => ResLoad.GetImageAsync(SiteInfos[(int)site].SiteIcon);
    public BundleLoadRequest? GetSitePreviewImageAsync(Site site) => ResLoad.GetImageAsync(SiteInfos[(int)site].SitePreviewImage);
}
