/*
 * Ends runs in a still level by calling RunEnded and reads what that leaves in the saved values,
 * the coins and the level. What a run has achieved is written into the statistics beforehand,
 * since nobody really runs.
 */
namespace Game.Tests;

public sealed class EndTests
{
    [Theory]
    [InlineData(3, RunEndReason.mission_complete, 4)]
    [InlineData(-2, RunEndReason.mission_complete, 1)]
    [InlineData(3, RunEndReason.death, -1)]
    [InlineData(-2, RunEndReason.give_up, -3)]
    public void Missions_won_and_lost_in_a_row_are_counted(int before, RunEndReason reason, int after)
    {
        using TestHost host = Program.StartInMenu();
        LevelController level = host.OpenStillLevel();
        Main.instance!.RuntimeStatisticsValues.PlayMode = PlayMode.mission;
        // Wins count upwards from zero and losses downwards. A change of luck starts at one again:
        // after 3 wins a death gives -1, not 2.
        MainBase.UserDataInstance.setInt(SaveItemId.MissionWinLoseInRow, before);
        level.RunEnded(reason);
        Assert.Equal(after, MainBase.UserDataInstance.getInt(SaveItemId.MissionWinLoseInRow));
    }

    /// <summary>
    /// The offsets are rounded down, not towards zero: 1.7 becomes 1 and -3.2 becomes -4. The name
    /// loses its "Obstacle_", and without a cause the text stays empty. A way of 400 leaves the
    /// best of 450 alone.
    /// </summary>
    [Theory]
    [InlineData(500, "Obstacle_H2", 1.7f, -3.2f, 500, "[H2,1,-4]")]
    [InlineData(400, "Hole", 0.5f, 2.9f, 450, "[Hole,0,2]")]
    [InlineData(400, "", 0, 0, 450, "")]
    public void A_free_run_keeps_its_best_way_pays_for_stunts_and_names_what_killed_the_runner(int way, string cause, float x, float z,
        int best, string text)
    {
        using TestHost host = Program.StartInMenu();
        LevelController level = host.OpenStillLevel();
        Main.instance!.RuntimeStatisticsValues.PlayMode = PlayMode.free_run;
        MainBase.UserDataInstance.setInt(SaveItemId.BestScore_FreeRun, 450);
        int coins = DataHandler.instance!.CurrentCoinAmount;
        // 199 points bring exactly one coin. The second RunEnded below must not pay it again.
        GameStateFlags.SetRunStatistic(StatId.StuntScoreGained, 199);
        GameStateFlags.SetRunStatistic(StatId.FreeRunDistanceRunned, way);
        (level.reasonOfDeath, level.reasonOfDeathOffset) = (cause, new Vector3(x, 0, z));
        level.RunEnded(RunEndReason.death);
        // He can still give up while the result loads, which ends nothing a second time.
        level.RunEnded(RunEndReason.give_up);
        Assert.Equal((best, text, coins + 1),
            (MainBase.UserDataInstance.getInt(SaveItemId.BestScore_FreeRun), level.reasonOfDeath, DataHandler.instance.CurrentCoinAmount));
    }
}
