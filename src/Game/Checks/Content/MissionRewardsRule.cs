/*
 * Warns about rewards that the journal would not show well. For each mission it checks that there
 * is an entry for each star, that the rewards for reaching it end with coins or a chest, and that
 * its unlocks were prizes of the mission before.
 */
namespace Game;

/// <summary>Rewards that the player is shown: by the journal one after another, or as prizes.</summary>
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
                // A mission without such rewards yields a default reward, which is why None is
                // accepted below.
                GlobalType last = Rewards(mission.MissionReachedRewards).LastOrDefault().RewardType;
                // Without a currencies asset the answer is null rather than true, so anything but
                // coins is warned about.
                if (last is not (GlobalType.None or GlobalType.Currency_Coins) && currencies.Live()?.IsChest(last) != true)
                    check.Warn(this, asset, Place.Of(nameof(asset.Missions), i, nameof(mission.MissionReachedRewards)),
                        "put coins or a chest last: behind " + last + " the journal waits for a tap");
                // The first mission has none before it that could tell of its unlocks.
                if (i == 0) continue;
                // An unlock for reaching Missions[4] must also stand in
                // Missions[3].MissionRewards, so the warning points to the earlier mission.
                foreach (Mission.Reward unlock in Rewards(mission.MissionReachedRewards).Where(IsUntold)
                    .Except(Rewards(asset.Missions[i - 1].MissionRewards)))
                    check.Warn(this, asset, Place.Of(nameof(asset.Missions), i - 1, nameof(mission.MissionRewards)),
                        "the journal does not tell of " + unlock.RewardType + " " + unlock.RewardValue
                        + ": make it a prize of this mission, too");
            }
    }

    private static IEnumerable<Mission.Reward> Rewards(Mission.Rewards[] levels) => levels.SelectMany(static level => level.TargetRewards);

    private static bool IsUntold(Mission.Reward reward) =>
        reward.RewardType is GlobalType.Reward_UnlockPowerUp or GlobalType.Reward_UnlockAccessory;
}
