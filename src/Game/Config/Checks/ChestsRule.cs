/*
 * Checks that each chest can pay out what it promises. Check walks the chests of each
 * CurrenciesAsset and hands each tier that can be drawn to Draws, which looks for currencies in
 * that tier that a player can hold.
 */
namespace Game;

/// <summary>Chests whose draws have something to find.</summary>
public sealed class ChestsRule : IContentCheck
{
    public string Code => "C019";

    public void Check(ContentCheck check)
    {
        foreach (CurrenciesAsset asset in check.All<CurrenciesAsset>())
        {
            for (int i = 0; i < asset.Chests.Length; i++)
            {
                Chest chest = asset.Chests[i];
                ChestRandomReward random = chest.ChestRandomRewards;
                string place = string.Create(CultureInfo.InvariantCulture, $"Chests[{i}]");
                if (random.RandomRewards.Length > 3) check.Error(this, asset, place + ".ChestRandomRewards", "there are only three tiers");
                // An empty list also sums to 0, so a chest that draws at random but has no tiers
                // is reported too. With a count of 0 nothing is drawn, and chances do not matter.
                if (random.RandomMaxCount > 0 && random.RandomRewards.Sum(reward => reward.Propability) <= 0)
                    check.Error(this, asset, place + ".ChestRandomRewards", "no tier has a chance");
                foreach (ChestGuaranteedReward reward in chest.ChestGuaranteedRewards) Draws(place + ".ChestGuaranteedRewards", reward.CurrencyTier);
                // Tiers are numbered from 1 and the list from 0, so entry 0 stands for tier 1. A
                // tier without a chance is never drawn and may stay empty.
                for (int tier = 0; tier < random.RandomRewards.Length; tier++)
                    if (random.RandomMaxCount > 0 && random.RandomRewards[tier].Propability > 0) Draws(place + ".ChestRandomRewards", (CurrencyTierId)(tier + 1));
            }

            void Draws(string place, CurrencyTierId tier)
            {
                // A null list becomes an empty one, so it is reported below and does not break the
                // loop.
                Currency[] currencies = Array.Find(asset.CurrencyTiers, entry => entry.Tier == tier).Currencies ?? [];
                if (currencies.Length == 0) check.Error(this, asset, place, tier + " has no currencies");
                // A currency without a save key has nowhere to be counted.
                foreach (Currency currency in currencies)
                    if (DataHandler.GetCurrencySaveKey(currency.CurrencyType) == SaveItemId.None)
                        check.Error(this, asset, place, "players cannot hold " + currency.CurrencyType + " of " + tier);
            }
        }
    }
}
