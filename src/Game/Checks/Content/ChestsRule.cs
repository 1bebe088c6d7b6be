/*
 * Checks that the draws of each chest can yield something a player can keep. Check walks the
 * chests of every currencies asset and hands the guaranteed tiers, and the random tiers that have
 * a chance, to the local function Draws. Draws looks the tier up in the same asset and reports it
 * if it is empty or holds a currency without a save key.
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
                string place = Place.Of(nameof(asset.Chests), i), inRandom = place + "." + nameof(chest.ChestRandomRewards);
                if (random.RandomRewards.Length > 3) check.Error(this, asset, inRandom, "there are only three tiers");
                // A chest with a RandomMaxCount of 0 makes no random draws, so its chances may add
                // up to 0.
                if (random.RandomMaxCount > 0 && random.RandomRewards.Sum(reward => reward.Propability) <= 0)
                    check.Error(this, asset, inRandom, "no tier has a chance");
                foreach (ChestGuaranteedReward reward in chest.ChestGuaranteedRewards)
                    Draws(place + "." + nameof(chest.ChestGuaranteedRewards), reward.CurrencyTier);
                // Tier ids count from 1: the entry at index 0 is the tier with id 1.
                for (int tier = 0; tier < random.RandomRewards.Length; tier++)
                    if (random.RandomMaxCount > 0 && random.RandomRewards[tier].Propability > 0)
                        Draws(inRandom, (CurrencyTierId)(tier + 1));
            }

            void Draws(string place, CurrencyTierId tier)
            {
                // Find returns a default entry for a tier that is not listed, so a missing tier is
                // reported just like an empty one.
                Currency[] currencies = Array.Find(asset.CurrencyTiers, entry => entry.Tier == tier).Currencies ?? [];
                if (currencies.Length == 0) check.Error(this, asset, place, tier + " has no currencies");
                foreach (Currency currency in currencies)
                    if (DataHandler.GetCurrencySaveKey(currency.CurrencyType) == SaveItemId.None)
                        check.Error(this, asset, place, "players cannot hold " + currency.CurrencyType + " of " + tier);
            }
        }
    }
}
