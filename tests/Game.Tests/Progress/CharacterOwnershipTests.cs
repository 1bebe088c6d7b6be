/*
 * Checks the rules by which characters, stunts, power-ups and accessories are unlocked, upgraded
 * and worn. Each test starts its own PlayerHost, puts coins, levels or counters straight into the
 * saved values and then asks the player object. Refusals matter as much as successes: a Try method
 * returns false and must leave currency and levels alone. Levels and tokens are read back after
 * the call to make sure of that.
 */
namespace Game.Tests;

public sealed class CharacterOwnershipTests
{
    private const CharacterType Yandle = CharacterType.Yandle, Ruckett = CharacterType.Ruckett;

    [Fact]
    public void A_character_bought_with_coins_gets_his_free_stunts_at_the_next_start()
    {
        using PlayerHost game = new();
        // A new save has too few coins for him.
        Assert.False(game.Player.TryToUnlockCharacter(Yandle, CharacterUnlockReason.coins));
        game.Saved.setInt(SaveItemId.Coins, 8100);
        Assert.True(game.Player.TryToUnlockCharacter(Yandle, CharacterUnlockReason.coins));
        Assert.False(game.Player.TryToUnlockCharacter(Yandle, CharacterUnlockReason.coins));
        // The price is 8000 of the 8100 coins. The second attempt is refused and charges nothing,
        // and the sum spent counts one purchase.
        Assert.Equal((100, 8000), (game.Player.CurrentCoinAmount, game.Int(SaveItemId.TotalCoinsSpent)));
        Assert.False(game.Player.IsCharacterStuntUnlocked(Yandle, StuntType.Yandle_Stunt_1));
        // Buying alone does not give the stunt; this check does.
        game.Player.SafetyCheckStuntUnlocks();
        Assert.True(game.Player.IsCharacterStuntUnlocked(Yandle, StuntType.Yandle_Stunt_1));
    }

    [Theory]
    [InlineData(CharacterUnlockReason.coins, 11, false)]
    [InlineData(CharacterUnlockReason.coins, 12, true)]
    [InlineData(CharacterUnlockReason.bought_real_money, 0, true)]
    public void Missions_give_a_character_unless_he_was_bought(CharacterUnlockReason reason, int missions, bool unlocked)
    {
        using PlayerHost game = new();
        // The check runs while the count of missions is still zero; after it, 11 missions are too
        // few and 12 are enough.
        game.Player.SafetyCheckMissionUnlocks();
        game.Saved.setInt(SaveItemId.MissionsCompletedCount, missions);
        Assert.Equal(unlocked, game.Player.TryToUnlockCharacter(Ruckett, reason));
        Assert.Equal(unlocked, game.Player.IsCharacterUnlocked(Ruckett));
        // Unlike the stunt of a character bought for coins, this one comes with the unlock,
        // without a further check.
        Assert.Equal(unlocked, game.Player.IsCharacterStuntUnlocked(Ruckett, StuntType.Ruckett_Stunt_1));
    }

    [Theory]
    [InlineData(0, 8)]
    [InlineData(5, 18)]
    [InlineData(6, 18)]
    [InlineData(-1, 8)]
    public void A_power_up_above_its_last_level_lasts_as_long_as_at_the_last(int level, float seconds)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Korvel_MagnetLevel, level);
        // The level is held between 0 and 5: 6 lasts 18 seconds like 5, and -1 lasts 8 like 0.
        Assert.Equal(seconds, game.Player.GetCharacterPowerUpCurrentDuration(CharacterType.Korvel, GlobalType.Skill_Magnet));
        // A power-up that is not his has no duration.
        Assert.Equal(0, game.Player.GetCharacterPowerUpCurrentDuration(CharacterType.Korvel, GlobalType.Skill_SuperHero));
    }

    /// <summary>
    /// The columns are level, tokens, price, level afterwards and tokens left. Having 4 tokens for
    /// a price of 5 changes nothing, 60 tokens at a price of 50 leave 10, and above the last level
    /// the price is -1 and no upgrade is possible.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 5, 1, 0)]
    [InlineData(0, 4, 5, 0, 4)]
    [InlineData(4, 60, 50, 5, 10)]
    [InlineData(6, 60, -1, 6, 60)]
    public void A_power_up_is_upgraded_with_tokens_of_its_own(int level, int tokens, int price, int levelAfter, int left)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Korvel_MagnetLevel, level);
        game.Saved.setInt(SaveItemId.Currency_TokenMagnet, tokens);
        // Asked before the upgrade, which would move the price on to the next level.
        Assert.Equal(price, game.Player.GetCharacterPowerUpNextLevelPrice(CharacterType.Korvel, GlobalType.Skill_Magnet));
        Assert.Equal(levelAfter > level, game.Player.TryUpgradePowerUp(CharacterType.Korvel, GlobalType.Skill_Magnet));
        // The level is read by the collectable's type although the upgrade went by the skill's;
        // both lead to the same saved value.
        Assert.Equal((levelAfter, left), (game.Player.GetCharacterPowerUpLevel(CharacterType.Korvel, LaneObjectType.Collectable_Magnet),
            game.Int(SaveItemId.Currency_TokenMagnet)));
        Assert.False(game.Player.TryUpgradePowerUp(CharacterType.Korvel, GlobalType.Skill_SuperHero));
    }

    [Theory]
    [InlineData(GlobalType.Skill_DoubleCoins, LaneObjectType.Collectable_DoubleCoins)]
    [InlineData(GlobalType.Skill_Magnet, LaneObjectType.Collectable_Magnet)]
    [InlineData(GlobalType.Skill_FirstPerson, LaneObjectType.Collectable_FirstPerson)]
    [InlineData(GlobalType.Skill_Pogostick, LaneObjectType.Collectable_Pogostick)]
    public void A_power_up_lies_on_the_road_once_it_is_unlocked_and_no_other_with_it(GlobalType powerUp, LaneObjectType collectable)
    {
        using PlayerHost game = new();
        // Some objects may count as unlocked from the start, so only the difference shows what
        // this reward added.
        LaneObjectType[] before = OnTheRoad();
        // For this reward the amount is no quantity but the number of the power-up to unlock.
        game.Player.GiveCurrency(GlobalType.Reward_UnlockPowerUp, (int)powerUp, CurrencyGainReason.none, updateUi: false);
        Assert.Equal([collectable], OnTheRoad().Except(before));

        LaneObjectType[] OnTheRoad() => [.. Enum.GetValues<LaneObjectType>().Where(game.Player.IsSelectedCharacterPowerUpUnlocked)];
    }

    [Fact]
    public void Only_what_is_unlocked_can_be_worn()
    {
        using PlayerHost game = new PlayerHost().Begin();
        Assert.False(game.Player.TrySetCharacterEquippedAccessory(CharacterType.Korvel, AccessoryType.Crown));
        Assert.True(game.Player.TryUnlockAccessory(AccessoryType.Crown));
        Assert.True(game.Player.TrySetCharacterEquippedAccessory(CharacterType.Korvel, AccessoryType.Crown));
        // The crown is unlocked, but Yandle himself is not.
        Assert.False(game.Player.TrySetCharacterEquippedAccessory(Yandle, AccessoryType.Crown));
        Assert.Equal(AccessoryType.Crown, game.Player.GetCharactersEquippedAccessory(CharacterType.Korvel));
        // A day after the first start.
        Assert.False(game.Player.TryUnlockAccessory(AccessoryType.Cape));
        // Moves the game's clock on by a day instead of waiting.
        game.Features.CurrentTimeAddHours = 24;
        Assert.True(game.Player.TryUnlockAccessory(AccessoryType.Cape));
    }

    [Fact]
    public void The_selected_character_is_always_one_that_exists()
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.CurrentCharacter, 6);
        // No character has the number 6, so the answer is Korvel, and his number 1 replaces it in
        // the save. The selected character is read first, the saved value after it.
        Assert.Equal((CharacterType.Korvel, 1), (game.Player.SelectedCharacter, game.Int(SaveItemId.CurrentCharacter)));
    }
}
