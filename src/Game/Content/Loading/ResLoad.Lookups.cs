namespace Game;

public sealed partial class ResLoad
{
    public CharacterInfo GetCharacterInfo(CharacterType character) => characterInfoAsset.GetCharacterInfo(character);

    /// <summary>The character whose data this one uses.</summary>
    public CharacterType GetCharacterOriginalType(CharacterType character) =>
        GetCharacterInfo(character).CopyValuesFrom is not CharacterType.None and var original ? original : character;

    public ItemAsset? FindItemAsset(GlobalType type) => ItemAssetsDict.GetValueOrDefault(type);

    public static LaneObjectAssetType GetLaneObjectAssetType(LaneObjectType type, bool ignored) =>
        instance.Live()?.laneObjectInfoAsset.Live()?.GetAssetType(type) ?? LaneObjectAssetType.None;

    public static bool IsLaneObjectPowerUp(LaneObjectType type) => instance.Live()?.laneObjectInfoAsset.Live()?.IsPowerUp(type) == true;

    public static Theme GetThemeFromSite(Site site) => instance!.themeInfoAsset.GetSiteTheme(site);

    /// <summary>Lower sites go first, and in each the level's own blocks before those that lead out of it.</summary>
    public BlockTemplate? FindBlockTemplate(BlockIdentifier identifier)
    {
        foreach (SiteTemplate? site in SiteTemplates)
        {
            if (site == null) continue;
            if (Find(site.LevelBlockInfo) is { } block) return block;
            if (Find(site.TransitionBlocks) is { } transition) return transition;
        }
        return null;

        BlockTemplate? Find(BlockInfo? set)
        {
            foreach (BlockTemplate block in set.Live()?.Blocks ?? [])
                if (block.BlockIdentifier == identifier) return block;
            return null;
        }
    }
}
