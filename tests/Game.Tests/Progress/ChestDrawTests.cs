/*
 * Draws rewards from a chest that exists only in memory and compares the resulting list.
 * Currencies puts one chest beside two tiers, a Wood tier with an amount of 10 and a Token tier
 * without amounts. The tests open a LoadedConfig before they draw, then find the chest by its
 * type.
 */
namespace Game.Tests;

public sealed class ChestDrawTests
{
    private const GlobalType Wood = GlobalType.Resource_Wood, Coins = GlobalType.Currency_Coins, Token = GlobalType.Currency_CharacterToken;

    private static CurrenciesAsset Currencies(Chest chest) => new()
    {
        CurrencyTiers =
        [
            new()
            {
                Tier = CurrencyTierId.Tier_1,
                Currencies = [new() { CurrencyType = Wood, CurrencyAmounts = [new() { Amount = 10, Propability = 1 }] }],
            },
            new() { Tier = CurrencyTierId.Tier_3, Currencies = [new() { CurrencyType = Token }] },
        ],
        Chests = [chest],
    };

    [Fact]
    public void What_is_drawn_joins_the_first_entry_of_its_type()
    {
        using LoadedConfig game = new();
        CurrenciesAsset currencies = Currencies(new()
        {
            ChestType = GlobalType.Chest_Good,
            ChestPredefinedRewards = [new(Coins, 5), new(Wood, 1), new(Wood, 2)],
            ChestGuaranteedRewards =
                [new() { CurrencyTier = CurrencyTierId.Tier_3, Count = 2 }, new() { CurrencyTier = CurrencyTierId.Tier_1, Count = 3 }],
        });
        // Three draws of 10 Wood join the first Wood entry, 1 + 30 = 31, and leave the second at
        // 2. Token lists no amounts, so a draw counts as 1, and two of them form one new entry at
        // the end.
        Assert.Equal([(Coins, 5), (Wood, 31), (Wood, 2), (Token, 2)],
            currencies.DrawChestRewards(GlobalType.Chest_Good).Select(reward => (reward.Type, reward.Amount)));

        List<Structs.Value> before = [new(Token, 40)];
        // The given list is extended in place and returned, so 40 Token become 42.
        Assert.Same(before, currencies.AppendChestRewards(GlobalType.Chest_Good, before));
        Assert.Equal((Token, 42), (before[0].Type, before[0].Amount));
        Assert.Empty(currencies.DrawChestRewards(GlobalType.Chest_Best));
    }

    [Fact]
    public void Weights_of_random_draws_belong_to_the_tiers_in_their_order()
    {
        using LoadedConfig game = new();
        // Weights go by position: the 1 written beside Tier_3 counts for Tier_1, the first tier of
        // the asset, so Wood is drawn and Token is not.
        CurrenciesAsset currencies = Currencies(new()
        {
            ChestType = GlobalType.Chest_Good,
            ChestRandomRewards = new()
            {
                RandomMinCount = 1, RandomMaxCount = 3,
                RandomRewards =
                    [new() { CurrencyTier = CurrencyTierId.Tier_3, Propability = 1 }, new() { CurrencyTier = CurrencyTierId.Tier_1 }],
            },
        });
        HashSet<int> amounts = [];
        // One to three draws of 10 merge into a single reward; 50 rounds make it very unlikely
        // that one of the three sums is missed.
        for (int i = 0; i < 50; i++)
        {
            Structs.Value drawn = Assert.Single(currencies.DrawChestRewards(GlobalType.Chest_Good));
            Assert.Equal(Wood, drawn.Type);
            amounts.Add(drawn.Amount);
        }
        Assert.Equal([10, 20, 30], amounts.Order());
    }
}
