/*
 * Gathers the theme, unlock flag, name and images of a site for ThemeInfoAsset to look up.
 */
namespace Game;

public struct SiteInfo
{
    public Site Site;
    public Theme Theme;
    public SaveFlagId UnlockValue;
    public SpriteId SiteIcon;
    public TextId SiteName;
    public SpriteId SitePreviewImage;
}
