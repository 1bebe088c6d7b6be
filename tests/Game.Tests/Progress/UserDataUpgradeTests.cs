/*
 * Checks initUserData, which brings saved progress up to version 8, on an empty save and on saves
 * with older, current or impossible versions. Each test puts its values straight into the save,
 * makes the call and reads the outcome through the player object or the save. The version passed
 * in decides what is reset, kept or added.
 */
namespace Game.Tests;

public sealed class UserDataUpgradeTests
{
    [Fact]
    public void A_new_player_is_made_by_the_upgrades()
    {
        using PlayerHost game = new();
        // Upgrades write many values but must not count as changes, so the counter is read before
        // the call and compared after it.
        int changes = game.Saved.generationCount;
        Assert.Equal(0, game.Player.initUserData(0));
        Assert.Equal(changes, game.Saved.generationCount);
        Assert.Equal((8, 5, 3), (game.Int(SaveItemId.Version), game.Player.GetEnergyAmount(), game.Player.GetWheelOfFortuneSpinsLeft()));
        Assert.True(game.Player.IsSiteUnlocked(Site.MiniScene_MiniTown));
        Assert.False(game.Player.IsSiteUnlocked(Site.MiniScene_SweetTown));
        Assert.InRange(game.Player.getSecondsSinceFirstLaunch(), 0, 60);
        // The first stunt of each character costs nothing, the others do.
        Assert.Equal((1, 0), (game.Int(SaveItemId.Stunt_13_Level), game.Int(SaveItemId.Stunt_14_Level)));

        string? player = game.Saved.guidString;
        Assert.True(Guid.TryParse(player, out _));
        // Version 8 has nothing left to upgrade, yet with lanNetworking on the call still puts "-"
        // before the stored id.
        game.Features.lanNetworking = true;
        Assert.Equal(8, game.Player.initUserData(8));
        Assert.Equal("-" + player, game.Saved.guidString);
    }

    [Theory]
    [InlineData(int.MinValue, 900, 12, 5, true)]
    [InlineData(3, 900, 0, 5, false)]
    [InlineData(5, 900, 12, 2, true)]
    [InlineData(6, 0, 0, 5, false)]
    [InlineData(7, 900, 12, 2, true)]
    [InlineData(8, 900, 12, 2, true)]
    [InlineData(9, 900, 12, 2, true)]
    public void Old_progress_is_kept_where_it_still_means_something(int version, int coins, int missions, int energy, bool character)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Version, version);
        game.Saved.setLong(SaveStringId.PluginUserId1, 77);
        game.Saved.setInt(SaveItemId.Coins, 900);
        game.Saved.setInt(SaveItemId.MissionsCompletedCount, 12);
        game.Saved.setInt(SaveItemId.Mission_Energy, 2);
        game.Saved.setInt(SaveItemId.Shop_OffersMissedOrBought, 1);
        game.Saved.setFlag(SaveFlagId.Character_YandleUnlocked, true);

        // The result is the starting version held within 0 to 8: int.MinValue gives 0 and 9 gives
        // 8.
        Assert.Equal(Math.Clamp(version, 0, 8), game.Player.initUserData(version));
        Assert.Equal((8, coins, missions, energy), (game.Int(SaveItemId.Version), game.Player.CurrentCoinAmount,
            game.Player.GetCompletedMissionsCount(), game.Player.GetEnergyAmount()));
        Assert.Equal(character, game.Player.IsCharacterUnlocked(CharacterType.Yandle));
        // Only a start at version 7 with Yandle already unlocked marks the bundle as bought.
        Assert.Equal(version == 7, game.Saved.getFlag(SaveFlagId.Offer_CharacterBundle_Bought));
        Assert.Equal(77, game.Saved.getLong(SaveStringId.PluginUserId1));
    }
}
