/*
 * Answers look-ups by site: theme, unlock flag, name, pictures and the paths of templates. The
 * answers come from NotYet, which is handed an empty value or null; neither the site nor the index
 * enters the result. Callers of the picture look-ups must be ready for null, as the return types
 * say.
 */
namespace Game;

public sealed partial class ThemeInfoAsset
{
    public Theme GetSiteTheme(Site site) => NotYet.Answer<Theme>(default);
    public SaveFlagId GetSiteUnlockValue(Site site) => NotYet.Answer<SaveFlagId>(default);
    public string GetSiteNameText(Site site) => NotYet.Answer("");
    public Sprite? GetSiteIcon(Site site) => NotYet.Answer<Sprite?>(null);
    public BundleLoadRequest? GetSiteIconAsync(Site site) => NotYet.Answer<BundleLoadRequest?>(null);
    public BundleLoadRequest? GetSitePreviewImageAsync(Site site) => NotYet.Answer<BundleLoadRequest?>(null);

    /// <summary>
    /// The path look-ups are static, so they can be asked without a loaded asset.
    /// </summary>
    public static string GetPropPath(Site site, LaneObjectType prop) => NotYet.Answer("");
    public static string GetTerrainPath(Site site, int index) => NotYet.Answer("");
    public static string GetLanePartPath(Site site, int index) => NotYet.Answer("");
}
