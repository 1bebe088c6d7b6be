/*
 * Follows currencies through DataHandler: giving them, paying with them, letting energy recover
 * and buying stunt levels. The tests set the save directly, call the player object and compare
 * both the answer and what the save holds afterwards. Energy depends on two saved values, the
 * amount and the start of its timer, which TryUseEvergy and CheckMissionTimer must keep in step.
 */
namespace Game.Tests;

public sealed class WalletTests
{
    private const GlobalType Coins = GlobalType.Currency_Coins, Wood = GlobalType.Resource_Wood, Energy = GlobalType.Currency_Energy;

    /// <summary>
    /// Taking 40 coins from an empty purse ends at 0, not -40. Given energy may pass the maximum: 5
    /// + 9 makes 14. A chest puts its own type number into the slot, and event tokens leave the
    /// coin total alone.
    /// </summary>
    [Theory]
    [InlineData(Coins, 40, SaveItemId.Coins, 40)]
    [InlineData(Coins, 40, SaveItemId.TotalCoinsGained, 40)]
    [InlineData(Coins, -40, SaveItemId.Coins, 0)]
    [InlineData(Energy, 9, SaveItemId.Mission_Energy, 14)]
    [InlineData(GlobalType.Chest_Better, 1, SaveItemId.Chest_Slot_1, (int)GlobalType.Chest_Better)]
    [InlineData(GlobalType.Currency_EventToken, 5, SaveItemId.TotalCoinsGained, 0)]
    public void A_currency_has_its_own_place(GlobalType type, int amount, SaveItemId key, int expected)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.GiveCurrency(type, amount, CurrencyGainReason.none, updateUi: true);
        Assert.Equal(expected, game.Int(key));
    }

    [Fact]
    public void Each_currency_is_saved_under_its_own_name()
    {
        using PlayerHost game = new();
        GlobalType[] held = [.. Enum.GetValues<GlobalType>().Where(type => DataHandler.GetCurrencySaveKey(type) != SaveItemId.None)];
        Assert.Equal(13, held.Length);
        foreach (GlobalType type in held)
        {
            // The amount is the type's own number, so that the value found in the save tells which
            // currency it came from.
            game.Player.GiveCurrency(type, (int)type, CurrencyGainReason.none, updateUi: false);
            string name = type.ToString()[(type.ToString().IndexOf('_') + 1)..];
            // Single throws if no place or more than one holds the number. TotalCoinsGained is
            // left out because given coins raise it along with the purse.
            SaveItemId place = Enum.GetValues<SaveItemId>().Single(key => key is not SaveItemId.TotalCoinsGained and < SaveItemId.MAX
                && game.Int(key) == (int)type);
            // Without underscores the key must end in the currency's name, as Mission_Energy does
            // for Currency_Energy.
            Assert.EndsWith(name, place.ToString().Replace("_", "", StringComparison.Ordinal));
        }
    }

    /// <summary>
    /// For unlocks the amount is no quantity but the number of the character, accessory, site or
    /// skill to open.
    /// </summary>
    [Theory]
    [InlineData(GlobalType.Reward_UnlockCharacter, (int)CharacterType.Ruckett, SaveFlagId.Character_RuckettUnlocked)]
    [InlineData(GlobalType.Reward_UnlockAccessory, (int)AccessoryType.Crown, SaveFlagId.Accessory_CrownUnlocked)]
    [InlineData(GlobalType.Reward_UnlockSite, (int)Site.MiniScene_FossilMuseum, SaveFlagId.Site_FossilMuseum_Unlocked)]
    [InlineData(GlobalType.Reward_UnlockPowerUp, (int)GlobalType.Skill_Magnet, SaveFlagId.PowerUp_Magnet_Unlocked)]
    public void The_amount_of_an_unlock_tells_what_it_opens(GlobalType type, int number, SaveFlagId flag)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.GiveCurrency(type, number, CurrencyGainReason.none, updateUi: false);
        Assert.True(game.Saved.getFlag(flag));
    }

    [Theory]
    [InlineData(100, false, 100)]
    [InlineData(170, true, 10)]
    public void A_price_that_names_a_currency_twice_asks_for_both(int held, bool paid, int left)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Resource_Wood, held);
        Structs.Value[] price = [new(Wood, 60), new(Wood, 100)];
        // This holds even with 100 in stock, as neither entry alone asks for more. A yes here
        // therefore does not promise that the payment succeeds: TrySpendCurrencies needs 60 + 100
        // = 160, and otherwise takes nothing.
        Assert.True(game.Player.CheckIfEnoughResources(price));
        Assert.Equal((paid, left), (game.Player.TrySpendCurrencies(price), game.Player.GetResourceAmount(Wood)));
    }

    [Fact]
    public void Energy_recovers_from_the_moment_it_was_paid_on()
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Mission_Energy, game.Player.MaxEnergy);
        // Paying from full energy has to start the timer itself. If that waited for the next
        // CheckMissionTimer, the time skipped below would be lost.
        Assert.True(game.Player.TryUseEvergy());
        // Nobody looks at the clock during the run.
        TestHost.SkipDate(TimeSpan.FromSeconds(game.Configs.MissionEnergyRecoveryInterval));
        game.Player.CheckMissionTimer();
        Assert.Equal(game.Player.MaxEnergy, game.Player.GetEnergyAmount());
    }

    /// <summary>
    /// Two whole recovery intervals fit into 1250 seconds and none into 599. Recovery stops at 5
    /// and clears the timer, while 9, already above the maximum, is left as it is.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1, true)]
    [InlineData(1, 1250, 3, true)]
    [InlineData(1, 599, 1, true)]
    [InlineData(4, 100_000, 5, false)]
    [InlineData(9, 100_000, 9, false)]
    [InlineData(1, -18_000, 1, true)]                       // the clock was set back
    public void Energy_comes_back_with_the_time_up_to_its_maximum(int energy, int secondsAgo, int after, bool goesOn)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Mission_Energy, energy);
        // A stored 0 means that no timer runs; the check must then start one if energy is lacking.
        long start = secondsAgo == 0 ? 0 : Tools.getTicks() - secondsAgo * TimeSpan.TicksPerSecond;
        game.Saved.setLong(SaveStringId.Mission_Timer, start);
        // The answer must not be negative, even for a start that lies five hours ahead.
        Assert.True(game.Player.CheckMissionTimer() >= 0);
        Assert.Equal((after, goesOn), (game.Player.GetEnergyAmount(), game.Saved.getLong(SaveStringId.Mission_Timer) != 0));
        // Given energy starts the time anew; until then it runs on.
        if (secondsAgo == 599) Assert.Equal(start, game.Saved.getLong(SaveStringId.Mission_Timer));
    }

    [Fact]
    public void A_run_costs_one_energy_if_there_is_any()
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Mission_Energy, 1);
        Assert.True(game.Player.TryUseEvergy());
        Assert.False(game.Player.TryUseEvergy());
        // With this flag a run is allowed at zero energy and takes nothing.
        game.Configs.BooleanFlags |= GeneralConfigFlags.MissionEnergyDisabled;
        Assert.True(game.Player.TryUseEvergy());
        Assert.Equal(0, game.Player.GetEnergyAmount());
    }

    [Theory]
    [InlineData(0, 1, 0, 0)]
    [InlineData(1, 1, 0, 2)]
    [InlineData(1, 1, 600, 2)]
    [InlineData(1, 5, 0, 5)]
    public void A_video_brings_one_stunt_level_and_none_above_the_last(int asked, int level, int coins, int after)
    {
        using PlayerHost game = new();
        UIController bar = game.ShowTopBar();
        game.Saved.setInt(SaveItemId.Coins, coins);
        game.Saved.setInt(SaveItemId.Stunt_1_Level, level);
        bar.StuntUp = asked;
        bool upgraded = game.Player.TryUpgradeStunt(CharacterType.Korvel, StuntType.Korvel_Stunt_1);
        // An expected 0 means that the level stays as it was. With 600 coins 500 are spent, and
        // the level still rises by only one; at level 5 nothing is raised and the call returns
        // false.
        Assert.Equal(after == 0 ? level : after, game.Int(SaveItemId.Stunt_1_Level));
        Assert.Equal(after == level + 1, upgraded);
        Assert.Equal(coins == 600 ? 100 : 0, game.Player.CurrentCoinAmount);
    }
}
