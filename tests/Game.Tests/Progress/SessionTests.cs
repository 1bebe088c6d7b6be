/*
 * Plays sessions of a player through PlayerHost and checks when a save is written, when a session
 * or a day begins, and how timers stand jumps of the clock. Begin has the save read and starts the
 * session; Pause, Focus, Frame and Run then stand for the window and the passing of time, and
 * TestHost.SkipDate moves the date. SavedGeneration tells which save is in the database, "none"
 * before the first. Tests that need a later start open a second PlayerHost on the same folder or
 * on a copy of its database.
 */
namespace Game.Tests;

public sealed class SessionTests
{
    [Fact]
    public void What_a_pause_has_saved_is_there_after_the_process_was_killed()
    {
        using TempFolder folder = new(), killed = new();
        using PlayerHost game = new PlayerHost(folder.Path).Begin();
        // The unfinished save holds 600 coins and the pause has to write 700. If the older save
        // could land after the newer one, the next start would read 600.
        game.Player.CoinsGiven(600, CurrencyGainReason.none, true);
        // This one is still on its way when the window goes.
        game.Player.savePlayerData(false, false, false, async: true, true, false);
        game.Player.CoinsGiven(100, CurrencyGainReason.none, true);
        game.Host.Pause(true);
        // The copy is taken before Dispose, so nothing that closing the host may still write can
        // help the test to pass.
        File.Copy(game.DatabasePath, killed.File(Path.GetFileName(game.DatabasePath)));
        game.Dispose();

        using PlayerHost next = new(killed.Path);
        Assert.Equal(700, next.Player.CurrentCoinAmount);
    }

    [Fact]
    public void A_window_that_only_loses_the_focus_saves_and_its_session_goes_on()
    {
        using PlayerHost game = new();
        // A changed value alone must not lead to a save here, since it would overwrite a save that
        // nobody has read yet.
        game.Saved.setInt(SaveItemId.Coins, 5);
        game.Host.Focus(false);
        game.Host.Frame();
        // Before the save is read there is nothing that could take its place.
        Assert.Equal("none", game.SavedGeneration);
        game.Host.Focus(true);

        game.Begin();
        game.Host.Focus(false);
        game.Host.Frame();
        // The generation in the database equals the one in memory, so the loss of focus has
        // written the latest state.
        Assert.Equal(game.Saved.generationCount.ToString(CultureInfo.InvariantCulture), game.SavedGeneration);
        game.Host.Focus(true);
        // The focus coming back starts no new session, unlike the end of a pause, which raises the
        // count to 2 in the test of a run below.
        Assert.Equal(1, game.Int(SaveItemId.SessionCount));
    }

    [Fact]
    public void What_changes_in_each_frame_is_saved_once_a_second()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // A set keeps each generation once, however many frames it lasts, so its size counts the
        // saves.
        HashSet<int> saves = [];
        // Ending at 5.5 seconds keeps half a second of distance to the next save, so rounding in
        // the summed frame times cannot change the count.
        for (float time = 0; time < 5.5f; time += Time.UnscaledDelta)
        {
            game.Player.CoinsGiven(1, CurrencyGainReason.none, true);
            game.Host.Frame();
            saves.Add(game.Saved.generationCountLoaded);
        }
        // The first one was there before.
        Assert.Equal(1 + 5, saves.Count);
        Assert.NotEqual("none", game.SavedGeneration);
    }

    [Fact]
    public void A_run_counts_once_however_often_the_window_goes()
    {
        using TempFolder folder = new();
        using (PlayerHost game = new PlayerHost(folder.Path).Begin())
        {
            GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
            game.Host.Pause(true);
            // Nothing changes between the two pauses, so the second must not write a new
            // generation.
            string saved = game.SavedGeneration;
            game.Host.Pause(true);
            Assert.Equal(saved, game.SavedGeneration);
            Assert.Equal(1, game.Saved.getStat(StatId.CountRuns));

            game.Host.Pause(false);
            // Coming back starts session 2, whose statistics begin at 0 again. The run counted
            // before the pause must not be written a second time with them.
            Assert.Equal((0, 2), (game.Saved.getStat(StatId.CountRuns), game.Int(SaveItemId.SessionCount)));
            GameStateFlags.AddRunStatistic(StatId.CoinsCollected, 30);
        }
        using PlayerHost next = new(folder.Path);
        // The next start reads the sum of both sessions: 1 run from before the pause and 30 coins
        // from after it.
        Assert.Equal((1, 30), (next.Saved.getStat(StatId.CountRuns), next.Saved.getStat(StatId.CoinsCollected)));
    }

    [Fact]
    public void Before_the_save_is_read_the_window_may_go_and_come()
    {
        using PlayerHost game = new();
        game.Host.Pause(true);
        game.Host.Pause(false);
        Assert.Equal((0, "none"), (game.Int(SaveItemId.SessionCount), game.SavedGeneration));
    }

    [Fact]
    public void A_clock_that_was_ahead_holds_nothing_up_for_years()
    {
        const int year = 365 * 86400;
        using PlayerHost game = new PlayerHost().Begin();
        // Each saved moment is put a year into the future, as if it had been stored while the
        // clock was wrong. Left alone, a wait that began there would last the whole year.
        int ahead = Tools.getSecondsSinceEpochNow() + year;
        SaveItemId[] moments = [SaveItemId.Chest_Timer_Seconds, SaveItemId.Shop_FreeItemTimer, SaveItemId.WheelOfFortune_Timer_Start,
            SaveItemId.Time_LeaderboardStart, SaveItemId.Time_LeaderboardCheck, SaveItemId.Time_SessionStart,
            SaveItemId.LoginCalendarCycleStart, SaveItemId.LoginCalendarLastClaimDate, SaveItemId.InstallDate,
            SaveItemId.DailyMission_Easy_Cooldown, SaveItemId.DailyMission_Hard_Cooldown];
        foreach (SaveItemId moment in moments) game.Saved.setInt(moment, ahead);
        game.Saved.setInt(SaveItemId.Mission_Energy, 1);
        game.Saved.setLong(SaveStringId.Mission_Timer, Tools.getTicks() + year * TimeSpan.TicksPerSecond);

        game.Host.Pause(true);
        // The session's start lies ahead of now, so the time played would come out negative; it
        // has to count as 0.
        Assert.Equal(0, game.Int(SaveItemId.Time_TotalInGame));
        game.Host.Pause(false);
        // ahead - year is the present, so the return must have pulled each moment back to at most
        // two days from now.
        Assert.All(moments, moment => Assert.InRange(game.Int(moment), 1, ahead - year + 2 * 86400));
        Assert.InRange(game.Player.CheckMissionTimer(), 0, 60);
    }

    /// <summary>
    /// Five hours after 18 o'clock it is 23 and still the same day; after seven it is 1 at night.
    /// In Greenwich it is then only 20, so that case fails if days are cut there. A clock set back
    /// by a day begins no new one.
    /// </summary>
    [Theory]
    [InlineData(0, 5, false)]
    [InlineData(0, 7, true)]
    [InlineData(1, 0, true)]
    [InlineData(400, 0, true)]
    [InlineData(3000, 0, true)]
    [InlineData(-1, 0, false)]
    public void A_day_begins_at_the_players_midnight_whether_the_window_was_away_or_not(int days, int hours, bool newDay)
    {
        // The jump happens once during a pause and once while the game runs, where only the next
        // frames can notice it.
        foreach (bool away in (bool[])[true, false])
        {
            // He begins at 18 o'clock, when it is 13 in Greenwich.
            using PlayerHost game = new PlayerHost().Begin();
            game.Saved.setInt(SaveItemId.DailyFailCount, 4);
            game.Saved.setFlag(SaveFlagId.LoginRewardCollected, true);
            if (away) game.Host.Pause(true);
            TestHost.SkipDate(new TimeSpan(days, hours, 0, 0));
            if (away) game.Host.Pause(false);
            game.Host.Run(1);
            // However long the player was away, 1, 400 or 3000 days, the count goes up by one
            // only, and the daily failures begin at 0.
            Assert.Equal(newDay ? (1, 0) : (0, 4), (game.Int(SaveItemId.DaysAfterInstall), game.Int(SaveItemId.DailyFailCount)));
            Assert.Equal(!newDay, game.Saved.getFlag(SaveFlagId.LoginRewardCollected));
            Assert.Equal(newDay, game.Saved.getFlag(SaveFlagId.Daily_Mission_Hard_Active));
        }
    }

    /// <summary>The saved seconds begin anew below 0 then.</summary>
    [Fact]
    public void What_waits_goes_on_over_the_19th_of_January_2038()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // The local clock now stands at the largest number of seconds that an int holds, so the
        // waits started next run out beyond it.
        TestHost.SkipDate(DateTime.UnixEpoch.AddSeconds(int.MaxValue) - Time.LocalDate);
        game.Player.AddNewChest(GlobalType.Chest_Good, ChestGainReason.mission_reward);
        game.Player.LeaderboardStartUpCheck(false);
        Assert.False(game.Player.IsChestReady);
        // 20 hours are enough for the chest but not for the leaderboard challenge, which has ended
        // after 40. A comparison that breaks at the overflow would give one of them the wrong
        // answer.
        Return(hours: 20);
        Assert.True(game.Player.IsChestReady);
        Assert.Empty(game.Player.LeaderboardStartUpCheck(false));
        Return(hours: 20);
        Assert.True(game.Player.Leaderboard_HaveChallengeEnded());
        Assert.NotEmpty(game.Player.LeaderboardStartUpCheck(false));

        // From here on all of them begin below 0.
        game.Player.SetDailyMissionActive(0, active: false);
        Assert.True(game.Loader.dailyMissionsAsset.RefreshSlot(0));
        game.Saved.setInt(SaveItemId.WheelOfFortune_Spins_Left, 0);
        // With no spins left this check begins the wait, and the one after 24 hours fills them up
        // again.
        game.Player.CheckFreeSpinTimer();
        Assert.False(game.Player.Leaderboard_HaveChallengeEnded());
        Return(hours: 24);
        Assert.True(game.Player.Leaderboard_HaveChallengeEnded());
        game.Player.CheckFreeSpinTimer();
        Assert.Equal(game.Configs.WheelOfFortune.freeSpinsAmount, game.Player.GetWheelOfFortuneSpinsLeft());

        void Return(int hours)
        {
            game.Host.Pause(true);
            TestHost.SkipDate(TimeSpan.FromHours(hours));
            game.Host.Pause(false);
        }
    }

    [Fact]
    public void A_new_player_begins_on_his_first_day_however_far_development_has_moved_the_clock()
    {
        using PlayerHost game = new();
        // The clock is moved before the session begins. If the first day were taken from the
        // unmoved clock, the count would be 2.
        game.Features.CurrentTimeAddHours = 48;
        game.Begin();
        Assert.Equal(0, game.Int(SaveItemId.DaysAfterInstall));
    }

    [Fact]
    public void A_run_over_midnight_ends_in_the_day_in_which_it_began()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // While the state is Game the new day is held back; the first frame in another state
        // begins it.
        game.Main.RuntimeStatisticsValues.GameState = GameState.Game;
        TestHost.SkipDate(TimeSpan.FromDays(1));
        game.Host.Run(1);
        Assert.Equal(0, game.Int(SaveItemId.DaysAfterInstall));
        game.Main.RuntimeStatisticsValues.GameState = GameState.LoadingScreen;
        game.Host.Frame();
        Assert.Equal(1, game.Int(SaveItemId.DaysAfterInstall));
    }
}
