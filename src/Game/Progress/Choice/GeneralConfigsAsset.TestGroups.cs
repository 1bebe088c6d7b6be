/*
 * Lays the values of a test group over the runtime configuration, and over the missions and site
 * templates that the loader holds. ApplyAbTestGroup goes through the group's lists in order, so
 * the last entry for the same target wins, and an empty list leaves its part as it was.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    /// <summary>Writes a test group's values over this copy of the configuration. The delivered one never changes.</summary>
    public void ApplyAbTestGroup(AbTestGroup group, ResLoad loader)
    {
        if (!RuntimeVersion) return;
        AbTestApplied = true;
        foreach (AbTestValue_Float entry in group.floats) Apply(entry.type, entry.value);
        foreach (AbTestValue_Int entry in group.ints) Apply(entry.type, entry.value);
        // An entry with an index beyond the palette is skipped; the palette does not grow.
        foreach (AbTestValue_Color entry in group.colors)
            if (entry.type == AbTestColorType.ObjectRandomizeColorPalette && (uint)entry.index < (uint)ObjectRandomizeColorPalette.Length)
                ObjectRandomizeColorPalette[entry.index] = entry.value;
        // With flags 0101, enabling 0010 gives 0111, and disabling 0100 after that gives 0011.
        foreach (AbTestValue_Flag entry in group.flags)
            BooleanFlags = entry.enable ? BooleanFlags | entry.flag : BooleanFlags & ~entry.flag;

        if (group.missionsAsset != null) loader.missionsAsset = group.missionsAsset;
        // Rearranges the group's own missions or else the loader's original ones, not the current
        // asset, which an earlier group may have rearranged already.
        if (group.missionIndexes.missionIndexes is { Length: > 0 } places)
            loader.missionsAsset = (group.missionsAsset.Live() ?? loader.missionsAssetOriginal!).Rearranged(places);
        Apply(group.blockOverrides, loader.SiteTemplates);
        if (group.freeRunOpponents.Length > 0) FreeRunOpponents = group.freeRunOpponents;
        foreach (AbTestValue_ShopItem entry in group.shop) Replace(entry);
    }

    private static void Apply(BlockOverride[] overrides, SiteTemplate?[] sites)
    {
        HashSet<SiteTemplate> changed = [];
        foreach (BlockOverride entry in overrides)
        {
            if (entry.site is <= Site.None or >= Site.COUNT || sites[(int)entry.site].Live() is not { } site) continue;
            if (entry.levelBlocks != null)
            {
                // Kept only the first time, so that a second override of the site does not take
                // the first one for the original.
                if (site.LevelBlockInfoOriginal == null) site.LevelBlockInfoOriginal = site.LevelBlockInfo;
                site.LevelBlockInfo = entry.levelBlocks;
                changed.Add(site);
            }
            if (entry.transitionBlocks != null)
            {
                if (site.TransitionBlocksOriginal == null) site.TransitionBlocksOriginal = site.TransitionBlocks;
                site.TransitionBlocks = entry.transitionBlocks;
                changed.Add(site);
            }
        }
        // Waits until all overrides are in, and the set makes it once per site even if several
        // entries changed it.
        foreach (SiteTemplate site in changed) site.BuildBlockIndexes();
    }

    private void Replace(AbTestValue_ShopItem entry)
    {
        ShopItem[] items = entry.productType switch
        {
            ShopProductList.SpecialOffers => shop.SpecialOffers,
            ShopProductList.PossibleFreeItems => shop.PossibleFreeItems,
            ShopProductList.ShopItems => shop.ShopItems,
            ShopProductList.Subscriptions => shop.Subscriptions,
            _ => [],
        };
        // An unknown list is empty here, so no index fits and nothing is written. The cast turns
        // −1 into a huge number, which fails the same test.
        if ((uint)entry.index < (uint)items.Length) items[entry.index] = entry.shopItem;
    }
}
