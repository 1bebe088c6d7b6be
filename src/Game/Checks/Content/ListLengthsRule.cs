/*
 * Compares the lengths of lists with the number of entries the game expects. The configs name
 * their own lists and counts in NumberedLists, while the loaded images are measured by
 * LoadedImageId.COUNT; both go through the local function Count. The weights of the sites are
 * checked along the way.
 */
namespace Game;

/// <summary>Lists that the game reads by number. What a list lacks is treated as 0 or, worse, ends a run.</summary>
public sealed class ListLengthsRule : IContentCheck
{
    public string Code => "C009";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            foreach ((string field, Array list, int count) in configs.NumberedLists) Count(configs, field, list, count);
            // A site gets one error, whether one or all three of its weights are 0 or less.
            foreach (SiteValue site in configs.siteValues.sites)
                if (site.WeightPickByRandom.WeightAdd <= 0 || site.WeightOptionalTransition.WeightAdd <= 0
                    || site.WeightForcedTransition.WeightAdd <= 0)
                    check.Error(this, configs, "siteValues.sites[" + site.site + "]", "a weight that adds nothing keeps everybody away");
        }
        foreach (SpritesLinkerAsset sprites in check.All<SpritesLinkerAsset>())
            Count(sprites, nameof(sprites.LoadedImages), sprites.LoadedImages, (int)LoadedImageId.COUNT);

        void Count(DataAsset at, string field, Array list, int expected)
        {
            // A list that is too long is an error as well.
            if (list.Length != expected)
                check.Error(this, at, field, "there must be " + expected.ToString(CultureInfo.InvariantCulture) + " entries here");
        }
    }
}
