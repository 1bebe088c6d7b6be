/*
 * Answers questions about characters, items, lane objects and sites from the assets that the
 * loader holds. Those about lane objects put up with a missing instance or asset and fall back to
 * None or false; the one about a site's theme needs both.
 */
namespace Game;

public sealed partial class ResLoad
{
    public CharacterInfo GetCharacterInfo(CharacterType character) => characterInfoAsset.GetCharacterInfo(character);

    /// <summary>The character whose data the given one uses: another's or his own.</summary>
    public CharacterType GetCharacterOriginalType(CharacterType character) =>
        GetCharacterInfo(character).CopyValuesFrom is not CharacterType.None and var original ? original : character;

    /// <summary>
    /// Null until the start routine has added the item, and for types without one.
    /// </summary>
    public ItemAsset? FindItemAsset(GlobalType type) => ItemAssetsDict.GetValueOrDefault(type);

    public static LaneObjectAssetType GetLaneObjectAssetType(LaneObjectType type, bool ignored) =>
        instance.Live()?.laneObjectInfoAsset.Live()?.GetAssetType(type) ?? LaneObjectAssetType.None;

    public static bool IsLaneObjectPowerUp(LaneObjectType type) => instance.Live()?.laneObjectInfoAsset.Live()?.IsPowerUp(type) == true;

    public static Theme GetThemeFromSite(Site site) => instance!.themeInfoAsset.GetSiteTheme(site);
}
