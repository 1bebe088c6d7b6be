/*
 * Follows a session through pausing, returning and closing, and checks what reaches the save.
 * Begin starts the first session; Pause(true) adds up the run and saves, and Pause(false) opens a
 * new session and looks for a new day. Several tests open a second PlayerHost on the stored files
 * to see what the next start would find. Others move saved times forwards or backwards to imitate
 * a wrong clock.
 */
namespace Game.Tests;

public sealed class SessionTests
{
    [Fact]
    public void What_a_pause_has_saved_is_there_after_the_process_was_killed()
    {
        using TempFolder folder = new(), killed = new();
        using PlayerHost game = new PlayerHost(folder.Path).Begin();
        game.Player.CoinsGiven(600, CurrencyGainReason.none, true);
        // This one is still on its way when the window goes.
        game.Player.savePlayerData(false, false, false, async: true, true, false);
        game.Player.CoinsGiven(100, CurrencyGainReason.none, true);
        game.Host.Pause(true);
        // The copy is made before Dispose, because closing saves too and would hide a pause that
        // did not. Only the database file is taken, so the coins must already be in it.
        File.Copy(game.DatabasePath, killed.File(Path.GetFileName(game.DatabasePath)));
        game.Dispose();

        using PlayerHost next = new(killed.Path);
        Assert.Equal(700, next.Player.CurrentCoinAmount);
    }

    [Fact]
    public void A_run_counts_once_however_often_the_window_goes()
    {
        using TempFolder folder = new();
        using (PlayerHost game = new PlayerHost(folder.Path).Begin())
        {
            GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
            game.Host.Pause(true);
            string saved = game.SavedGeneration;
            game.Host.Pause(true);
            // With nothing new since the first pause, the second one must not write another
            // generation.
            Assert.Equal(saved, game.SavedGeneration);
            Assert.Equal(1, game.Saved.getStat(StatId.CountRuns));

            game.Host.Pause(false);
            // On return the run's count is taken out of the save again, since the run goes on and
            // will bring it along at the next save. Otherwise the one run would end up as 2.
            Assert.Equal((0, 2), (game.Saved.getStat(StatId.CountRuns), game.Int(SaveItemId.SessionCount)));
            GameStateFlags.AddRunStatistic(StatId.CoinsCollected, 30);
        }
        using PlayerHost next = new(folder.Path);
        Assert.Equal((1, 30), (next.Saved.getStat(StatId.CountRuns), next.Saved.getStat(StatId.CoinsCollected)));
    }

    [Fact]
    public void Before_the_save_is_read_the_window_may_go_and_come()
    {
        using PlayerHost game = new();
        // Begin has not been called, so neither a session may be counted nor a save written over
        // progress that is still unread.
        game.Host.Pause(true);
        game.Host.Pause(false);
        Assert.Equal((0, "none"), (game.Int(SaveItemId.SessionCount), game.SavedGeneration));
    }

    [Fact]
    public void A_clock_that_was_ahead_holds_nothing_up_for_years()
    {
        const int year = 365 * 86400;
        using PlayerHost game = new PlayerHost().Begin();
        int ahead = Tools.getSecondsSinceEpochNow() + year;
        SaveItemId[] moments = [SaveItemId.Chest_Timer_Seconds, SaveItemId.Shop_FreeItemTimer, SaveItemId.WheelOfFortune_Timer_Start,
            SaveItemId.Time_LeaderboardStart, SaveItemId.Time_LeaderboardCheck, SaveItemId.Time_SessionStart];
        foreach (SaveItemId moment in moments) game.Saved.setInt(moment, ahead);
        game.Saved.setInt(SaveItemId.Mission_Energy, 1);
        // The factor is a long, so the product does not overflow an int.
        game.Saved.setLong(SaveStringId.Mission_Timer, Tools.getTicks() + year * TimeSpan.TicksPerSecond);

        game.Host.Pause(true);
        // The session start lies in the future, and the negative length must not go into the
        // total.
        Assert.Equal(0, game.Int(SaveItemId.Time_TotalInGame));
        game.Player.checkUserData();
        // Here ahead - year is the present. Each moment has to come back to at most two days from
        // now, without being cleared to 0.
        Assert.All(moments, moment => Assert.InRange(game.Int(moment), 1, ahead - year + 2 * 86400));
        Assert.InRange(game.Player.CheckMissionTimer(), 0, 60);
    }

    [Theory]
    [InlineData(-1, true)]
    [InlineData(0, false)]
    [InlineData(1, false)]
    public void A_day_begins_with_the_first_session_at_a_later_date(int lastLogin, bool newDay)
    {
        using PlayerHost game = new PlayerHost().Begin();
        // The pause comes first so that the return below begins a session, and the values set in
        // between are what it finds.
        game.Host.Pause(true);
        game.Saved.setInt(SaveItemId.Time_LastLogin, Tools.getSecondsSinceEpochNow() + lastLogin * 86400);
        game.Saved.setInt(SaveItemId.DailyFailCount, 4);
        game.Saved.setFlag(SaveFlagId.LoginRewardCollected, true);
        game.Host.Pause(false);
        // A login dated yesterday starts a new day and clears the failures. Today or tomorrow
        // changes neither, so a clock set back brings no extra day.
        Assert.Equal(newDay ? (1, 0) : (0, 4), (game.Int(SaveItemId.DaysAfterInstall), game.Int(SaveItemId.DailyFailCount)));
        Assert.Equal(!newDay, game.Saved.getFlag(SaveFlagId.LoginRewardCollected));
        Assert.Equal(newDay, game.Saved.getFlag(SaveFlagId.Daily_Mission_Hard_Active));
        // The login time is set to the present in all three rows, even when it lay ahead.
        Assert.InRange(game.Int(SaveItemId.Time_LastLogin), Tools.getSecondsSinceEpochNow() - 60, Tools.getSecondsSinceEpochNow());
    }
}
