/*
 * Builds the template paths of props, terrains and lane parts. The names of enum values become
 * folder and file names, so renaming a value changes the paths built from it.
 */
namespace Game;

public sealed partial class ThemeInfoAsset
{
    public static string GetPropPath(Site site, LaneObjectType prop) =>
        "Prefabs/LaneObjects/Props/" + ResLoad.GetThemeFromSite(site) + "/" + prop;

    /// <summary>
    /// Site.None drops the site folder, so index 0 gives the theme's folder followed directly by
    /// "01".
    /// </summary>
    public static string GetTerrainPath(Site site, int index) =>
        "Prefabs/Terrains/" + ResLoad.GetThemeFromSite(site) + "/" + (site == Site.None ? "" : site + "/") + GetFileNumber(index);

    /// <summary>
    /// Goes by the site alone, without a theme folder.
    /// </summary>
    public static string GetLanePartPath(Site site, int index) => "Prefabs/LaneParts/" + site + "/" + GetFileNumber(index);

    /// <summary>Files of a series are counted from "01".</summary>
    public static string GetFileNumber(int index) => (index + 1).ToString("00", CultureInfo.InvariantCulture);
}
