/*
 * Checks what RunEnded leaves behind when a run is over. Both tests open a still level from the
 * menu, set the play mode and the values of the run by hand, and call RunEnded directly, so nobody
 * has to run.
 */
namespace Game.Tests.Run;

public sealed class EndTests
{
    /// <summary>
    /// The sign tells wins from losses. A win after 3 makes 4, but after -2 it starts again at 1; a
    /// loss after 3 starts at -1.
    /// </summary>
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
        MainBase.UserDataInstance.setInt(SaveItemId.MissionWinLoseInRow, before);
        level.RunEnded(reason);
        Assert.Equal(after, MainBase.UserDataInstance.getInt(SaveItemId.MissionWinLoseInRow));
    }

    [Fact]
    public void A_free_run_keeps_its_best_way_pays_for_stunts_and_names_what_killed_the_runner()
    {
        using TestHost host = Program.StartInMenu();
        LevelController level = host.OpenStillLevel();
        Main.instance!.RuntimeStatisticsValues.PlayMode = PlayMode.free_run;
        int coins = DataHandler.instance!.CurrentCoinAmount;
        GameStateFlags.SetRunStatistic(StatId.StuntScoreGained, 199);
        // The prefix "Obstacle_" is dropped and x and z are rounded down, so -3.2 becomes -4. An
        // empty cause gets no place.
        foreach ((int way, string cause, Vector3 place, string text) in new[]
        {
            (500, "Obstacle_H2", new Vector3(1.7f, 0, -3.2f), "[H2,1,-4]"), (400, "Hole", new Vector3(0.5f, 0, 2.9f), "[Hole,0,2]"),
            (400, "", Vector3.Zero, ""),
        })
        {
            // The second and third ways are shorter, and the best of 500 must outlast them.
            GameStateFlags.SetRunStatistic(StatId.FreeRunDistanceRunned, way);
            (level.reasonOfDeath, level.reasonOfDeathOffset) = (cause, place);
            level.RunEnded(RunEndReason.death);
            Assert.Equal((500, text), (MainBase.UserDataInstance.getInt(SaveItemId.BestScore_FreeRun), level.reasonOfDeath));
        }
        // Each of the three ends pays one coin for the 199 points.
        Assert.Equal(coins + 3, DataHandler.instance.CurrentCoinAmount);
    }
}
