/*
 * Checks that the wheel of each GeneralConfigsAsset has enough segments, a chance to land on one,
 * and prizes that can be saved. The tests do not depend on each other, so an empty wheel gets the
 * first two errors.
 */
namespace Game;

/// <summary>What the wheel of fortune can give.</summary>
public sealed class WheelRule : IContentCheck
{
    public string Code => "C013";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            WheelOfFortuneReward[] rewards = configs.WheelOfFortune.rewards;
            if (rewards.Length < 4)
                check.Error(this, configs, "WheelOfFortune.rewards", "a player's first spin lands on the fourth segment");
            // Only the sum has to be positive: single segments may have a weight of 0.
            if (rewards.Sum(reward => reward.chanceWeight) <= 0)
                check.Error(this, configs, "WheelOfFortune.rewards", "no segment has a chance");
            // SaveItemId.None means that the type has no entry in the save to add to.
            for (int i = 0; i < rewards.Length; i++)
                if (DataHandler.GetCurrencySaveKey(rewards[i].type) == SaveItemId.None)
                    check.Error(this, configs, Place.Of("WheelOfFortune.rewards", i, nameof(WheelOfFortuneReward.type)),
                        "players cannot hold " + rewards[i].type + ": the segment would give nothing");
        }
    }
}
