namespace Game;

public sealed partial class CurrenciesAsset
{
    /// <summary>What a chest holds is drawn anew each time; nothing when the type is no chest.</summary>
    public Structs.Value[] DrawChestRewards(GlobalType chest) => [.. AppendChestRewards(chest, [])];

    /// <summary>Adds a chest's contents to a list. What is drawn joins an entry of its type, also one that was there before.</summary>
    public List<Structs.Value> AppendChestRewards(GlobalType chest, List<Structs.Value> rewards)
    {
        int index = IndexOf(chest);
        if (index < 0) return rewards;
        ref readonly Chest contents = ref Chests[index];
        rewards.AddRange(contents.ChestPredefinedRewards);

        int[] draws = new int[(int)CurrencyTierId.COUNT];
        foreach (ChestGuaranteedReward reward in contents.ChestGuaranteedRewards) draws[(int)reward.CurrencyTier] += reward.Count;
        DrawTiers(contents.ChestRandomRewards, draws);
        for (CurrencyTierId tier = CurrencyTierId.Tier_1; tier < CurrencyTierId.COUNT; tier++)
            for (int i = draws[(int)tier]; i > 0; i--) Join(rewards, DrawTierReward(tier));
        return rewards;
    }

    public Structs.Value DrawTierReward(CurrencyTierId tier)
    {
        foreach (CurrencyTier entry in CurrencyTiers)
        {
            if (entry.Tier != tier || entry.Currencies.Length == 0) continue;
            Currency currency = entry.Currencies[Random.RangeInclusive(0, entry.Currencies.Length - 1)];
            if (currency.CurrencyAmounts.Length == 0) return new Structs.Value(currency.CurrencyType, 1);
            int drawn = Tools.doRandomSelect([.. currency.CurrencyAmounts.Select(amount => (float)amount.Propability)]);
            return new Structs.Value(currency.CurrencyType, currency.CurrencyAmounts[drawn].Amount);
        }
        return default;
    }

    private static MTRandom Random => Main.instance!.RandomGenerator;

    // The weights belong to the tiers in order, whatever tier an entry names.
    private static void DrawTiers(ChestRandomReward random, int[] draws)
    {
        float[] weights = new float[draws.Length];
        for (int i = 1; i < weights.Length && i <= random.RandomRewards.Length; i++) weights[i] = random.RandomRewards[i - 1].Propability;
        int count = Random.RangeInclusive(random.RandomMinCount, random.RandomMaxCount);
        for (int i = 0; i < count; i++) draws[Tools.doRandomSelect(weights)]++;
    }

    /// <summary>Adds an amount to a list, where it joins one of its type.</summary>
    internal static void Join(List<Structs.Value> rewards, Structs.Value added)
    {
        int same = rewards.FindIndex(reward => reward.Type == added.Type);
        if (same < 0) rewards.Add(added);
        else rewards[same] = new Structs.Value(added.Type, rewards[same].Amount + added.Amount);
    }
}
