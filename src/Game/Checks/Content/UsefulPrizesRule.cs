/*
 * Visits the places that hand out prizes, in missions, general configurations and currencies, and
 * passes each prize's type to Look, which reports those listed in Useless. Amounts play no part. A
 * new source of prizes stays unchecked until it gets a loop here.
 */
namespace Game;

/// <summary>Prizes that buy something: nothing is sold for tokens, and nobody can put on what he has won.</summary>
public sealed class UsefulPrizesRule : IContentCheck
{
    /// <summary>
    /// This list decides alone: a type that is not in it passes. One that becomes useful has to
    /// leave it.
    /// </summary>
    private static readonly GlobalType[] Useless =
    [
        GlobalType.Currency_CharacterToken, GlobalType.Currency_PowerUpToken, GlobalType.Currency_TokenDoubleCoins,
        GlobalType.Currency_TokenMagnet, GlobalType.Currency_TokenFirstPerson, GlobalType.Currency_TokenPogoStick,
        GlobalType.Reward_UnlockAccessory,
    ];

    public string Code => "C003";

    public void Check(ContentCheck check)
    {
        // The helper supplies the place of each reward along with it; the loops below build theirs
        // from indexes.
        foreach ((MissionsAsset missions, string place, Mission.Reward reward) in MissionRewardPlaces.All(check))
            Look(missions, place, reward.RewardType);
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            // Index pairs each element with its position from 0, so the report names the very
            // segment.
            foreach ((int i, WheelOfFortuneReward reward) in configs.WheelOfFortune.rewards.Index())
                Look(configs, Place.Of("WheelOfFortune.rewards", i), reward.type);
            foreach ((int i, Structs.Value reward) in configs.LoginRewards.Index())
                Look(configs, Place.Of(nameof(configs.LoginRewards), i), reward.Type);
        }
        foreach (CurrenciesAsset asset in check.All<CurrenciesAsset>())
        {
            // The inner Place.Of becomes the field of the outer one, so the report names both the
            // tier and the currency in it.
            foreach ((int i, CurrencyTier tier) in asset.CurrencyTiers.Index())
                foreach ((int k, Currency currency) in tier.Currencies.Index())
                    Look(asset, Place.Of(nameof(asset.CurrencyTiers), i, Place.Of(nameof(tier.Currencies), k)), currency.CurrencyType);
            // All rewards of a chest share one place without an index of their own; the type in
            // the message tells them apart.
            foreach ((int i, Chest chest) in asset.Chests.Index())
                foreach (Structs.Value reward in chest.ChestPredefinedRewards)
                    Look(asset, Place.Of(nameof(asset.Chests), i, nameof(chest.ChestPredefinedRewards)), reward.Type);
        }

        void Look(DataAsset at, string place, GlobalType prize)
        {
            if (Useless.Contains(prize)) check.Error(this, at, place, prize + " is of no use to anybody: give something else");
        }
    }
}
