/*
 * Compares the lengths of config lists with the enums or fixed numbers that index them, and checks
 * that each site can be picked. Count does each comparison and reports lists that are too long as
 * well as those too short. When an enum grows, the matching list must grow with it.
 */
namespace Game;

/// <summary>Lists that the game reads by number. What a list lacks is treated as 0 or, worse, taken from the neighbour.</summary>
public sealed class ListLengthsRule : IContentCheck
{
    public string Code => "C009";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            Count(configs, nameof(configs.DefaultSpawnGroupSettings), configs.DefaultSpawnGroupSettings.Length, (int)PowerupSpawnGroupType.COUNT - 1);
            Count(configs, "siteValues.sites", configs.siteValues.sites.Length, (int)Site.COUNT - 1);
            // The last value is 5 and the list starts at 0, so 6 entries are needed. A value added
            // behind StuntFailed must replace it here.
            Count(configs, "gameplayUiSettings.queueSettings", configs.gameplayUiSettings.queueSettings.Length, (int)GameplayUiQueueItemType.StuntFailed + 1);
            // One less than COUNT, because the lookups read entry character − 1.
            Count(configs, "characterUnlocks.unlockValues", configs.characterUnlocks.unlockValues.Length, (int)CharacterType.COUNT - 1);
            // Eleven opponents, and the player.
            Count(configs, "leaderboardSettings.character24hBaseValues", configs.leaderboardSettings.character24hBaseValues.Length, 11);
            Count(configs, "leaderboardSettings.rewards", configs.leaderboardSettings.rewards.Length, 12);
            // One weight at or below 0 is enough for a report, and a site is reported once even if
            // all three are.
            foreach (SiteValue site in configs.siteValues.sites)
                if (site.WeightPickByRandom.WeightAdd <= 0 || site.WeightOptionalTransition.WeightAdd <= 0 || site.WeightForcedTransition.WeightAdd <= 0)
                    check.Error(this, configs, "siteValues.sites[" + site.site + "]", "each of the three weights must add something, or nobody ever gets here");
        }
        foreach (SpritesLinkerAsset sprites in check.All<SpritesLinkerAsset>())
            Count(sprites, nameof(sprites.LoadedImages), sprites.LoadedImages.Length, (int)LoadedImageId.COUNT);

        void Count(DataAsset at, string field, int count, int expected)
        {
            if (count != expected) check.Error(this, at, field, string.Create(CultureInfo.InvariantCulture, $"there must be {expected} entries here, not {count}"));
        }
    }
}
