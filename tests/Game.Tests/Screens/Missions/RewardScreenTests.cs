/*
 * Tests the rules by which a player gains and spends rewards: chests, wheel spins, the login
 * calendar, purchases and the free shop item. No screen is opened; the tests call the player's
 * methods on a PlayerHost and read the results from the player, the saved values or the configs.
 * Time passes either by moving the clock or by writing saved timers and flags directly, so a test
 * must prepare these before the call that reads them.
 */
namespace Game.Tests;

public sealed class RewardScreenTests
{
    private const GlobalType Good = GlobalType.Chest_Good, Better = GlobalType.Chest_Better, Best = GlobalType.Chest_Best;

    [Fact]
    public void Chests_wait_for_the_slot_and_the_best_comes_first()
    {
        using PlayerHost game = new();
        foreach (GlobalType chest in (GlobalType[])[Good, GlobalType.Chest_Mystery, Better, Best])
            game.Player.AddNewChest(chest, ChestGainReason.mission_reward);
        // The first chest went straight into the slot, so it no longer counts among the waiting
        // ones: Good has a count of 0, while Better and Best have 1 each.
        Assert.Equal((Good, 0, 1, 1), (game.Player.GetSlotChestType(0), game.Player.GetChestCount(Good), game.Player.GetChestCount(Better),
            game.Player.GetChestCount(Best)));
        // The first attempt comes while the timer still runs and must give None. The loop then
        // makes four attempts for three chests, so the last one finds the slot empty.
        List<GlobalType> opened = [game.Player.TryOpenSlotOneChest()];
        for (int i = 0; i < 4; i++)
        {
            game.Player.SkipChestTimer();
            opened.Add(game.Player.TryOpenSlotOneChest());
        }
        // The mystery chest found no place.
        Assert.Equal([GlobalType.None, Good, Best, Better, GlobalType.None], opened);
        game.Player.AddNewChest(Good, ChestGainReason.mission_reward);
        // One second short of three hours the chest stays shut; the next second completes the
        // wait.
        TestHost.SkipDate(new TimeSpan(2, 59, 59));
        Assert.Equal(GlobalType.None, game.Player.TryOpenSlotOneChest());
        TestHost.SkipDate(TimeSpan.FromSeconds(1));
        Assert.Equal(Good, game.Player.TryOpenSlotOneChest());
    }

    /// <summary>
    /// The player begins with 5 energy. Normally the 7 from the chest are added, 5 + 7 = 12; with
    /// the tight flag the energy stays at 5, though the chest still lists it first.
    /// </summary>
    [Theory]
    [InlineData(false, 12)]
    [InlineData(true, 5)]
    public void A_chest_gives_what_it_shows_but_no_energy_when_that_is_tight(bool tight, int energy)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Loader.currenciesAsset.Chests[0].ChestPredefinedRewards = [new(GlobalType.Currency_Energy, 7)];
        if (tight) game.Configs.BooleanFlags |= GeneralConfigFlags.TightEnergy;
        Structs.Value[] contents = game.Player.OpenChest(game.Loader.currenciesAsset.Chests[0].ChestType, ChestGainReason.mission_reward);
        Assert.Equal((GlobalType.Currency_Energy, energy), (contents[0].Type, game.Player.GetEnergyAmount()));
        // Comparing with the whole amount owned works because these resources start at zero and no
        // type may come twice in the contents.
        Assert.All(contents.Skip(1), value => Assert.Equal(value.Amount, game.Player.GetResourceAmount(value.Type)));
    }

    /// <summary>
    /// The spins return as a group after 180 minutes: at 179 the single spin left is unchanged and
    /// the timer runs on, at 180 there are 3 and the timer is back at 0. With 3 left no timer runs.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 3, false)]
    [InlineData(1, 0, 1, true)]
    [InlineData(1, 179 * 60, 1, true)]
    [InlineData(1, 180 * 60, 3, false)]
    public void Free_spins_come_back_together(int spins, int started, int after, bool waits)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.WheelOfFortune_Spins_Left, spins);
        // For 0 nothing is written, so the row with one spin left also proves that the timer gets
        // started without help.
        if (started > 0) game.Saved.setInt(SaveItemId.WheelOfFortune_Timer_Start, Tools.getSecondsSinceEpochNow() - started);
        Assert.InRange(game.Player.CheckFreeSpinTimer(), started, started + 60);
        Assert.Equal((after, waits), (game.Player.GetWheelOfFortuneSpinsLeft(), game.Int(SaveItemId.WheelOfFortune_Timer_Start) != 0));
    }

    [Fact]
    public void The_calendar_pays_once_a_day_until_its_end()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.StartNewLoginCalendarCycle();
        // As a damaged save may have it: it stands for none.
        game.Saved.setInt(SaveItemId.LoginCalendarClaimCount, -3);
        for (int day = 0; day < 7; day++)
        {
            game.Player.ClaimLoginCalendarReward();
            Assert.Empty(game.Player.ClaimLoginCalendarReward());
            // Clearing the flag stands for the coming of a new day; the clock itself does not
            // move. That is why the days since the last claim are still 0 after the loop.
            game.Saved.setFlag(SaveFlagId.LoginRewardCollected, false);
        }
        // Four days of coins, then a chest, then nothing more.
        Assert.Equal((5, 5), (game.Int(SaveItemId.LoginCalendarClaimCount), game.Int(SaveItemId.LoginRewardsClaimed)));
        Assert.InRange(game.Int(SaveItemId.TotalCoinsGained), 5500, 7000);
        Assert.Equal(0, game.Player.GetDaysSinceLastLoginCalendarClaim());
        // 48 hours later the same question must give 2 whole days.
        game.Features.CurrentTimeAddHours = 48;
        Assert.Equal(2, game.Player.GetDaysSinceLastLoginCalendarClaim());
    }

    [Fact]
    public void An_offer_gives_all_that_it_names_and_is_then_owned()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.HandlePurchase(0, isFreeItem: false, isSpecialOffer: true, CurrencyGainReason.debug_window);
        Assert.True(game.Player.IsCharacterUnlocked(CharacterType.Glimber) && game.Configs.IsSpecialOfferOwned(0));
        Assert.Equal(5000, game.Player.CurrentCoinAmount);

        // The shop now holds a single item, so index 0 is valid and index 1 lies past the end. The
        // second purchase must neither throw nor give anything, which the single free revive
        // shows.
        game.Configs.shop.ShopItems =
        [
            new()
            {
                itemValues =
                    [new(GlobalType.Reward_IncreaseMaxEnergy, 8), new(GlobalType.Reward_FreeRevive, 1), new(GlobalType.Reward_NoAds, 1)],
            },
        ];
        game.Player.HandlePurchase(0, isFreeItem: false, isSpecialOffer: false, CurrencyGainReason.debug_window);
        game.Player.HandlePurchase(1, isFreeItem: false, isSpecialOffer: false, CurrencyGainReason.debug_window);
        // The maximum ends at exactly the 8 that the item names.
        Assert.Equal((8, 1), (game.Player.MaxEnergy, game.Int(SaveItemId.FreeRevivesCount)));
        Assert.True(game.Saved.getFlag(SaveFlagId.No_Ads_Bought));
    }

    /// <summary>
    /// The product's name alone decides what is given. A name that the shop does not know leaves
    /// the player without coins or character, and does not throw.
    /// </summary>
    [Theory]
    [InlineData("fenwold.offer.character", 5000, true)]
    [InlineData("fenwold.coins.medium", 3000, false)]
    [InlineData("fenwold.unknown", 0, false)]
    public void The_store_names_what_it_has_sold(string product, int coins, bool character)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.RealMoneyPurchaseDone(product, restored: false);
        Assert.Equal((coins, character), (game.Player.CurrentCoinAmount, game.Player.IsCharacterUnlocked(CharacterType.Glimber)));
    }

    /// <summary>
    /// Only the first row keeps its item. A timer of 0 and an index of 7, which the shop does not
    /// have, both lead to a new choice.
    /// </summary>
    [Theory]
    [InlineData(1, 500, 1)]
    [InlineData(2, 0, -1)]
    [InlineData(7, 500, -1)]
    public void A_free_item_stays_for_its_time_if_the_shop_still_has_it(int index, int timer, int kept)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Shop_FreeItemIndex, index);
        game.Saved.setInt(SaveItemId.Shop_FreeItemTimer, timer);
        Assert.True(game.Player.checkFreeItemAvailability());
        if (kept >= 0) Assert.Equal((kept, timer), (game.Int(SaveItemId.Shop_FreeItemIndex), game.Int(SaveItemId.Shop_FreeItemTimer)));
        else
        {
            Assert.InRange(game.Int(SaveItemId.Shop_FreeItemIndex), 0, 2);
            // A newly chosen item gets the end of its time, 24 hours or 86400 s from now; the 100
            // s below that allow for a slow run.
            Assert.InRange(game.Int(SaveItemId.Shop_FreeItemTimer) - Tools.getSecondsSinceEpochNow(), 86300, 86400);
        }
    }
}
