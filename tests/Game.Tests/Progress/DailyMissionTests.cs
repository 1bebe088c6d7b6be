/*
 * Tests the rules of DailyMissionsAsset on a small asset with a single slot, without a player. The
 * slot's state lives in the save: a flag says whether it is active, an index points into Missions,
 * and another value holds the time of the last skip. The tests set these values directly and then
 * ask the asset, so a LoadedConfig must be open first.
 */
namespace Game.Tests;

public sealed class DailyMissionTests
{
    /// <summary>
    /// The order of the pool matters: the saved index starts at 0, so the first type is the slot's
    /// mission once its flag is set.
    /// </summary>
    private static DailyMissionsAsset Asset(params DailyMissionType[] pool) => new()
    {
        CurrentDailyMissions =
        [
            new()
            {
                MissionIndexSaveValue = SaveItemId.DailyMission_Easy_Index, ActiveSaveValue = SaveFlagId.Daily_Mission_Easy_Active,
                SkipCooldownSaveValue = SaveItemId.DailyMission_Easy_Cooldown, SkipCooldownInMinutes = 60,
            },
        ],
        Missions = [.. pool.Select(type => new DailyMission { DailyMissionType = type, MissionDesc = TextId.txt_daily_run_time })],
    };

    /// <summary>
    /// A candidate is refused if it has the type of the active mission or a close relative of it,
    /// such as distance and time of the same movement or two heights of one obstacle. The general
    /// lane object and its H1 form do go together.
    /// </summary>
    [Theory]
    [InlineData(DailyMissionType.Run_Distance, DailyMissionType.Run_Distance, false)]
    [InlineData(DailyMissionType.Run_Distance, DailyMissionType.Run_Time, false)]
    [InlineData(DailyMissionType.Glide_Time, DailyMissionType.Glide_Distance, false)]
    [InlineData(DailyMissionType.JumpOver_LaneObjectH2, DailyMissionType.JumpOver_LaneObjectH1, false)]
    [InlineData(DailyMissionType.Run_Distance, DailyMissionType.Glide_Time, true)]
    [InlineData(DailyMissionType.JumpOver_LaneObject, DailyMissionType.JumpOver_LaneObjectH1, true)]
    public void Two_missions_never_ask_for_nearly_the_same(DailyMissionType active, DailyMissionType candidate, bool fits)
    {
        using LoadedConfig game = new();
        DailyMissionsAsset asset = Asset(active, candidate);
        // While the flag is off no mission is active, so nothing can clash. Setting it makes the
        // first type active and leaves only the candidate to choose.
        Assert.True(asset.CanAssignToSlots(1));
        game.Saved.setFlag(SaveFlagId.Daily_Mission_Easy_Active, true);
        Assert.Equal(fits, asset.CanAssignToSlots(1));
    }

    [Fact]
    public void A_place_is_free_when_its_mission_no_longer_exists()
    {
        using LoadedConfig game = new();
        DailyMissionsAsset asset = Asset(DailyMissionType.Run_Time);
        game.Saved.setFlag(SaveFlagId.Daily_Mission_Easy_Active, true);
        Assert.Equal((true, LocalizationTable.Get(TextId.txt_daily_run_time)), (asset.RefreshSlot(0), asset.GetSlotDescription(0)));
        // Index 5 lies outside a pool of one. The slot then counts as empty although its flag is
        // still set.
        game.Saved.setInt(SaveItemId.DailyMission_Easy_Index, 5);
        Assert.Equal((false, "", SpriteId.None), (asset.IsSlotActive(0), asset.GetSlotDescription(0), asset.GetSlotIcon(0)));
    }

    [Fact]
    public void A_skipped_place_stays_empty_for_its_time()
    {
        using LoadedConfig game = new();
        DailyMissionsAsset asset = Asset(DailyMissionType.Run_Time);
        Assert.True(asset.GetSkipCooldownRemaining(0) < 1);
        game.Saved.setInt(SaveItemId.DailyMission_Easy_Cooldown, MainBase.SecondsSinceEpoch - 600);
        // A skip 600 seconds ago with a wait of 60 minutes leaves 3600 - 600 = 3000 seconds; the
        // lower bound allows for time that passes during the test.
        Assert.InRange(asset.GetSkipCooldownRemaining(0), 2990, 3000);
    }
}
