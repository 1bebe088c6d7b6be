/*
 * Tests the arithmetic of a single mission, without a host or a save. AddProgress adds to the
 * count and stops at a target, SetProgress takes a value as a whole, and both report Unchanged,
 * Progressed or Completed. The last test packs progress, completion and claim into one int and
 * reads them back.
 */
namespace Game.Tests;

public sealed class MissionProgressTests
{
    private static Mission Story(int progress, int completion, int claim, params int[] targets) =>
        new() { targetMax = targets, progress = progress, completion = completion, claim = claim };

    /// <summary>
    /// With targets 10, 20, 20 an amount of 15 is cut to 10. While completion is above claim
    /// nothing is added. From 10, with one level claimed, 10 more reach 20 and so pass two levels
    /// at once, from 1 to 3.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 15, true, MissionBase.Completed, 10, 1)]
    [InlineData(0, 0, 0, 15, false, MissionBase.Progressed, 10, 0)]
    [InlineData(10, 0, 0, 5, true, MissionBase.Unchanged, 10, 0)]
    [InlineData(10, 1, 0, 5, true, MissionBase.Unchanged, 10, 1)]
    [InlineData(10, 1, 1, 5, true, MissionBase.Progressed, 15, 1)]
    [InlineData(10, 1, 1, 10, true, MissionBase.Completed, 20, 3)]
    [InlineData(20, 3, 3, 1, true, MissionBase.Unchanged, 20, 3)]
    [InlineData(0, 0, 0, -3, true, MissionBase.Unchanged, 0, 0)]
    public void A_story_mission_stops_at_a_target_until_the_last_one_is_claimed(int progress, int completion, int claim, int amount,
        bool allowComplete, int result, int progressAfter, int completionAfter)
    {
        // Two levels that ask for the same are reached together.
        Mission mission = Story(progress, completion, claim, 10, 20, 20);
        Assert.Equal(result, mission.AddProgress(amount, allowComplete));
        Assert.Equal((progressAfter, completionAfter), (mission.progress, mission.completion));
    }

    [Fact]
    public void A_daily_mission_has_the_target_of_its_place()
    {
        DailyMission mission = new() { targetMax = [5, 8, 12], progress = 3 };
        // Places count from 0, so 3 lies outside the three targets and leaves the mission as it
        // was.
        mission.SetSpecificTarget(3);
        Assert.Equal(MissionTargetType.IncrementalTargets, mission.MissionTargetType);
        mission.SetSpecificTarget(1);
        Assert.Equal((8, 0), (mission.currentTarget, mission.previousTarget));
        // 3 + 7 would be 10 but is cut to the target 8. After that no target is left, so
        // currentTarget is 0.
        Assert.Equal(MissionBase.Completed, mission.AddProgress(7, true));
        Assert.Equal((8, 0, 8, true), (mission.progress, mission.currentTarget, mission.previousTarget, mission.isMissionCompleted));
        Assert.Equal(MissionBase.Unchanged, mission.AddProgress(7, true));
    }

    /// <summary>
    /// A value of 25 passes both targets, yet one call gains one star: 10 from the start, 20 from
    /// completion 1, even if that one is unclaimed. Without allowComplete the progress still
    /// reaches the target but the star is held back.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 25, true, MissionBase.Completed, 10, 1)]
    [InlineData(1, 0, 25, true, MissionBase.Completed, 20, 2)]
    [InlineData(1, 1, 15, true, MissionBase.Progressed, 15, 1)]
    [InlineData(1, 1, 25, false, MissionBase.Progressed, 20, 1)]
    [InlineData(2, 0, 5, true, MissionBase.Progressed, 20, 2)]
    [InlineData(0, 0, -1, true, MissionBase.Unchanged, 0, 0)]
    public void A_won_mission_gains_one_star_claimed_or_not(int completion, int claim, int value, bool allowComplete, int result,
        int progressAfter, int completionAfter)
    {
        Mission mission = Story(0, completion, claim, 10, 20);
        Assert.Equal(result, mission.SetProgress(value, allowComplete));
        Assert.Equal((progressAfter, completionAfter), (mission.progress, mission.completion));
        Assert.Equal(completionAfter > claim, mission.isMissionReadyToBeClaimed);
    }

    /// <summary>
    /// The low byte is claim * 10 + completion, so 3 and 2 give 23; progress sits above it and
    /// keeps its sign. Both levels are capped at 9 to fit one digit, and claim can't be above
    /// completion: 2 and 5 are stored as 22.
    /// </summary>
    [Theory]
    [InlineData(1234, 3, 2, 1234 << 8 | 23, 3, 2)]
    [InlineData(-1, 12, 12, -1 << 8 | 99, 9, 9)]
    [InlineData(0, 2, 5, 22, 2, 2)]
    public void One_number_holds_progress_and_levels(int progress, int completion, int claim, int packed, int loaded, int loadedClaim)
    {
        Mission mission = Story(progress, completion, claim);
        Assert.Equal(packed, mission.GetSaveValue());
        mission.LoadSaveValue(packed);
        Assert.Equal((progress, loaded, loadedClaim), (mission.progress, mission.completion, mission.claim));
    }
}
