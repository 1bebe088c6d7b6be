/*
 * Plays the daily missions through a PlayerHost: drawing a set, making progress, claiming,
 * skipping and loading again. Begin comes before the first draw, and RandomizeNewDailyMissions
 * then fills the three slots from the missions in the asset. Progress and claims are made through
 * the player, while the asset tells which mission a slot holds. Both rest on the same saved
 * values, so the tests change flags, the mission list or the clock to reach the rare cases.
 */
namespace Game.Tests;

public sealed class DailyMissionSlotTests
{
    private static readonly int[] Slots = [0, 1, 2];

    /// <summary>
    /// The ! holds only while each slot has a mission, so this must follow a draw that filled all
    /// three.
    /// </summary>
    private static DailyMissionType[] Types(PlayerHost game) =>
        [.. Slots.Select(slot => game.Loader.dailyMissionsAsset.MissionOf(slot)!.DailyMissionType)];

    /// <summary>
    /// Reaching the target completes the mission at once, because allowComplete is true.
    /// </summary>
    private static void Progress(PlayerHost game, int slot, int amount) =>
        game.Player.UpdateDailyMissionProgress(slot, amount, allowComplete: true, DailyMissionType.None, 0);

    [Fact]
    public void A_finished_set_is_paid_when_the_next_one_is_drawn()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.RandomizeNewDailyMissions(-1);
        Assert.Equal(3, Types(game).Distinct().Count());
        foreach (int slot in Slots) Progress(game, slot, game.Player.GetCurrentDailyMissionTarget(slot));
        Assert.True(game.Player.IsCurrentDailyMissionCompleted(2));

        // Drawing again pays for the finished set: slot 0 gets the best chest and the claim
        // counter rises to 1. Progress starts again at 0 for the new missions.
        game.Player.RandomizeNewDailyMissions(-1);
        Assert.Equal((GlobalType.Chest_Best, 1), (game.Player.GetSlotChestType(0), game.Int(SaveItemId.DailyRewardsClaimed)));
        Assert.Equal((0, false), (game.Player.GetCurrentDailyMissionProgress(0), game.Player.IsCurrentDailyMissionCompleted(0)));
        // The first claim uses up what there is to claim, so a second one straight after it
        // returns false.
        Assert.True(game.Player.TryClaimDailyMissions());
        Assert.False(game.Player.TryClaimDailyMissions());
    }

    [Fact]
    public void Progress_comes_back_with_the_save_unless_the_mission_no_longer_exists()
    {
        using TempFolder folder = new();
        DailyMissionType[] drawn;
        // The first host must be closed before the second opens the same folder; what the second
        // knows then comes from the save alone.
        using (PlayerHost game = new PlayerHost(folder.Path).Begin())
        {
            game.Player.RandomizeNewDailyMissions(-1);
            Progress(game, 1, 2);
            drawn = Types(game);
        }
        using PlayerHost next = new(folder.Path);
        Assert.Equal(drawn, Types(next));
        Assert.Equal(2, next.Player.GetCurrentDailyMissionProgress(1));

        // With an empty pool the saved mission cannot be found, and progress and target both read
        // -1 once the missions are loaded again.
        next.Loader.dailyMissionsAsset.Missions = [];
        next.Player.loadMissions();
        Assert.Equal((-1, -1), (next.Player.GetCurrentDailyMissionProgress(1), next.Player.GetCurrentDailyMissionTarget(1)));
        // A draw that finds no mission also clears the flag that marked the slot as active.
        next.Player.RandomizeNewDailyMissions(-1);
        Assert.False(next.Saved.getFlag(SaveFlagId.Daily_Mission_Medium_Active));
    }

    [Fact]
    public void A_single_mission_is_claimed_once_for_good()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.RandomizeNewDailyMissions(-1);
        Assert.False(game.Player.TryClaimDailyMission(1));
        Progress(game, 1, game.Player.GetCurrentDailyMissionTarget(1));
        Assert.True(game.Player.isDailyMissionComplete(Types(game)[1]));
        Assert.True(game.Player.TryClaimDailyMission(1));
        // Loading again must not reopen the claim: slot 1 stays claimed, and slot 0 is untouched
        // by it.
        game.Player.loadMissions();
        Assert.Equal((true, false, false), (game.Player.IsCurrentDailyMissionClaimed(1), game.Player.IsCurrentDailyMissionClaimed(0),
            game.Player.TryClaimDailyMission(1)));
    }

    [Fact]
    public void A_mission_is_drawn_only_for_those_who_have_one_of_the_things_it_needs()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // One unlocked thing from a list is enough. Nothing is unlocked at first, so no slot is
        // filled; the crown alone admits the first mission without the cape, and the pogo stick
        // alone admits the second without the magnet.
        game.Loader.dailyMissionsAsset.Missions =
        [
            new() { DailyMissionType = DailyMissionType.Glide_Time, targetMax = [1, 1, 1], NeededAccessories = [AccessoryType.Cape, AccessoryType.Crown] },
            new()
            {
                DailyMissionType = DailyMissionType.Run_Time, targetMax = [1, 1, 1],
                NeededPowerUps = [GlobalType.Skill_Magnet, GlobalType.Skill_Pogostick],
            },
        ];
        Assert.Equal(0, Drawn());
        game.Saved.setFlag(SaveFlagId.Accessory_CrownUnlocked, true);
        Assert.Equal(1, Drawn());
        game.Saved.setFlag(SaveFlagId.PowerUp_Pogostick_Unlocked, true);
        Assert.Equal(2, Drawn());

        // Draws a new set and counts the filled slots. Two missions can fill at most two of the
        // three.
        int Drawn()
        {
            game.Player.RandomizeNewDailyMissions(-1);
            return Slots.Count(game.Loader.dailyMissionsAsset.IsSlotActive);
        }
    }

    [Fact]
    public void A_skipped_place_stays_empty_until_its_time_has_come()
    {
        using PlayerHost game = new PlayerHost().Begin();
        DailyMissionsAsset asset = game.Loader.dailyMissionsAsset;
        Assert.True(asset.RefreshSlot(0));
        game.Player.SkipDailyMission(0);
        // There are only slots 0 to 2; skipping slot 3 must do nothing and must not throw.
        game.Player.SkipDailyMission(3);
        Assert.False(asset.RefreshSlot(0));
        // Moves the game's clock one hour ahead, which is enough to end the wait after the skip.
        game.Features.CurrentTimeAddHours = 1;
        Assert.True(asset.RefreshSlot(0));
    }
}
