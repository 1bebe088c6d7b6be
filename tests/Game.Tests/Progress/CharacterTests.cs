/*
 * Checks look-ups in the character and accessory assets, mostly against small assets built in the
 * tests. Characters are found by their place in the list, one below their enum number, and None
 * finds nothing. A character can take values from another one while save keys and upgrade prices
 * stay his own. Unlock prices come from the loaded configuration instead, so that test loads one
 * first.
 */
namespace Game.Tests;

public sealed class CharacterTests
{
    /// <summary>
    /// Builds Korvel with two stunts and Yandle, who copies Korvel but has one stunt of his own.
    /// All stunts share three levels: the first has only a price, the last only a score.
    /// </summary>
    private static CharacterInfoAsset Characters()
    {
        CharacterStuntLevel levels = new()
        {
            stuntLevels = [new() { UpgradePrice = 7 }, new() { UpgradePrice = 8, Score = 80 }, new() { Score = 90 }],
        };
        Stunt Stunt(StuntType type, SaveItemId key) => new() { StuntType = type, StuntSaveValue = key, StuntLevels = levels };
        return new CharacterInfoAsset
        {
            Characters =
            [
                new()
                {
                    Stunts =
                    [
                        Stunt(StuntType.Korvel_Stunt_1, SaveItemId.Stunt_1_Level),
                        Stunt(StuntType.Korvel_Stunt_2, SaveItemId.Stunt_2_Level),
                    ],
                },
                new() { Stunts = [Stunt(StuntType.Yandle_Stunt_1, SaveItemId.Stunt_4_Level)], CopyValuesFrom = CharacterType.Korvel },
            ],
        };
    }

    [Fact]
    public void A_character_who_copies_another_has_that_ones_stunts_but_his_own_saves_and_prices()
    {
        CharacterInfoAsset asset = Characters();
        const CharacterType yandle = CharacterType.Yandle;
        Assert.Same(asset.Characters[0].Stunts, asset.GetStunts(yandle));
        Assert.Equal(80, asset.GetStuntScore(yandle, StuntType.Korvel_Stunt_2, 1));
        // His own stunt is not in the copied list, so it has no score, and the look-up below
        // returns an entry of type None.
        Assert.Equal(-1, asset.GetStuntScore(yandle, StuntType.Yandle_Stunt_1, 1));
        Assert.Equal(StuntType.None, asset.GetStunt(yandle, StuntType.Yandle_Stunt_1).StuntType);
        // Save keys and prices go the other way: they are looked up in his own list, where
        // Korvel's stunts are missing.
        Assert.Equal(SaveItemId.Stunt_4_Level, asset.GetStuntSaveValue(yandle, StuntType.Yandle_Stunt_1));
        Assert.Equal(SaveItemId.None, asset.GetStuntSaveValue(yandle, StuntType.Korvel_Stunt_1));
        Assert.Equal(8, asset.GetStuntUpgradePrice(yandle, StuntType.Yandle_Stunt_1, 1));
        Assert.Equal(-1, asset.GetStuntUpgradePrice(yandle, StuntType.Korvel_Stunt_1, 1));
    }

    /// <summary>
    /// Level 0 is not learnt yet, so it costs 7 and scores -1. Level 2 is the last and has no price
    /// set, which reads as 0. Levels -1 and 3 lie outside the list and give -1 for both.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, -1)]
    [InlineData(0, -1, 7)]
    [InlineData(2, 90, 0)]
    [InlineData(3, -1, -1)]
    public void Level_0_has_a_price_and_no_score(int level, int score, int price)
    {
        CharacterInfoAsset asset = Characters();
        Assert.Equal(score, asset.GetStuntScore(CharacterType.Korvel, StuntType.Korvel_Stunt_1, level));
        Assert.Equal(price, asset.GetStuntUpgradePrice(CharacterType.Korvel, StuntType.Korvel_Stunt_1, level));
    }

    /// <summary>
    /// A common price of -1 means there is none, so 500 stays; 0 is a real price and makes the
    /// character free. Characters given for missions ignore it and use the runtime price of 12.
    /// </summary>
    [Theory]
    [InlineData(UnlockType.Coins, -1, 500)]
    [InlineData(UnlockType.Coins, 0, 0)]
    [InlineData(UnlockType.CompleteMissions, 0, 12)]
    public void A_common_price_replaces_all_but_those_of_characters_that_missions_give(UnlockType type, int common, int price)
    {
        using LoadedConfig game = new();
        game.Configs.characterUnlocks.allCharacterOverridePrice = common;
        game.Configs.characterUnlocks.unlockValues = [new() { UnlockType = type, UnlockPrice = 500, UnlockPriceRuntime = 12 }];
        Assert.Equal(price, Characters().GetUnlockPrice(CharacterType.Korvel));
    }

    [Fact]
    public void Look_ups_go_by_place_and_none_stands_for_nothing()
    {
        AccessoriesAsset accessories = new()
        {
            Accessories = [new() { AccessoryType = AccessoryType.Crown, UnlockPrice = 3, AccessoryMechanics = AccessoryMechanics.Glide }],
        };
        // The entry calls itself Crown but stands in Cape's place, and the place decides. Crown's
        // own place is past the end of the list, so its price is 0.
        Assert.Equal(3, accessories.GetUnlockPrice(AccessoryType.Cape));
        Assert.Equal(0, accessories.GetUnlockPrice(AccessoryType.None));
        Assert.Equal(0, accessories.GetUnlockPrice(AccessoryType.Crown));
        Assert.True(accessories.HasMechanic(AccessoryType.Cape, AccessoryMechanics.Glide));
        // All the mechanics asked for must be present; one of two is not enough.
        Assert.False(accessories.HasMechanic(AccessoryType.Cape, AccessoryMechanics.Glide | AccessoryMechanics.Placeholder));
        // Asking for no flags holds for an accessory that exists, but not for None.
        Assert.True(accessories.HasAppearanceFlag(AccessoryType.Cape, AppearanceFlags.None));
        Assert.False(accessories.HasAppearanceFlag(AccessoryType.None, AppearanceFlags.None));
        Assert.Equal(SaveItemId.None, Characters().GetPowerUpSaveValue(CharacterType.None, LaneObjectType.Collectable_Magnet));
    }
}
