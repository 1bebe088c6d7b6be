/*
 * Answers questions about characters, sites and lane objects, partly from the data assets. The
 * original type of a character follows CopyValuesFrom one step only: if A copies from B and B from
 * C, A gives B; with None the character itself comes back.
 */
namespace Game;

public sealed partial class ResLoad
{
    public CharacterInfo GetCharacterInfo(CharacterType character) => characterInfoAsset.GetCharacterInfo(character);
    /// <summary>The character whose data this one uses.</summary>
    public CharacterType GetCharacterOriginalType(CharacterType character) =>
        GetCharacterInfo(character).CopyValuesFrom is not CharacterType.None and var original ? original : character;
    public ItemAsset? FindItemAsset(GlobalType type) => NotYet.Answer<ItemAsset?>(null);
    public static LaneObjectAssetType GetLaneObjectAssetType(LaneObjectType type, bool ignored) =>
        NotYet.Answer<LaneObjectAssetType>(default);
    public static bool IsLaneObjectPowerUp(LaneObjectType type) => NotYet.Answer(false);
    /// <summary>
    /// Static, but reads the instance's asset, so it throws before OnCreate has set the instance.
    /// </summary>
    public static Theme GetThemeFromSite(Site site) => instance!.themeInfoAsset.GetSiteTheme(site);
    public LaneObjectType GetCurrentMissionTargetType() => NotYet.Answer<LaneObjectType>(default);
    public BlockTemplate? FindBlockTemplate(BlockIdentifier identifier) => NotYet.Answer<BlockTemplate?>(null);
    public void ApplyAbTests() => NotYet.Say();
    public void ApplyGeneralConfigValues() => NotYet.Say();
}
