/*
 * Warns about missions whose rewards the journal could not show smoothly. For each mission it
 * counts the entries for the stars, then looks at the very last reward of all stages together.
 */
namespace Game;

/// <summary>Rewards that the journal can show one after another.</summary>
public sealed class MissionRewardsRule : IContentCheck
{
    public string Code => "C027";

    public void Check(ContentCheck check)
    {
        CurrenciesAsset? currencies = check.All<CurrenciesAsset>().FirstOrDefault();
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
            for (int i = 0; i < asset.Missions.Length; i++)
            {
                Mission mission = asset.Missions[i];
                if (mission.MissionRewards.Length != 3)
                    check.Warn(this, asset, Place.Of(nameof(asset.Missions), i, nameof(mission.MissionRewards)),
                        "each star needs an entry, even an empty one, or nothing is shown for it");
                // A mission without any rewards ends up with None, which passes below.
                GlobalType last = mission.MissionReachedRewards.SelectMany(rewards => rewards.TargetRewards).LastOrDefault().RewardType;
                // Without a CurrenciesAsset the call gives null, which is not true, so chests are
                // then warned about as well.
                if (last is not (GlobalType.None or GlobalType.Currency_Coins) && currencies.Live()?.IsChest(last) != true)
                    check.Warn(this, asset, Place.Of(nameof(asset.Missions), i, nameof(mission.MissionReachedRewards)),
                        "put coins or a chest last: behind " + last + " the journal waits for a tap");
            }
    }
}
