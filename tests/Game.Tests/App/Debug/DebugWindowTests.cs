/*
 * Drives the debug window through touches and keys, as a player could, and checks that the game
 * can be played on afterwards. DebugEntries finds and presses what the entries draw; the x of a
 * press chooses among the buttons in a row. Hold and Lift play three fingers frame by frame. The
 * long random test also relies on SaveTime after a press and on Resume to bring back a playable
 * menu, and some tests start a second host on the same folder to see what was saved.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class DebugWindowTests : IDisposable
{
    /// <summary>
    /// Outlives the hosts of a test, so a second start finds the save of the first.
    /// </summary>
    private readonly TempFolder folder = new();

    private static DebugWindow Window => DebugWindow.instance!;
    private static UserValueStore Saved => MainBase.UserDataInstance;

    public void Dispose() => folder.Dispose();

    /// <summary>Players find the window as well.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whatever_is_pressed_the_next_run_and_the_next_start_come_and_progress_stays(bool inRun)
    {
        const int presses = 1000;
        // Fixed seeds, one for each case, make the same presses come again, so the number in a
        // failure message can be followed up.
        Random random = new(inRun ? 1 : 2);
        int missions;
        using (TestHost host = Program.StartInMenu(folder.Path, ChangedContent.Offline))
        {
            DebugWindow.IsForDevelopers = false;
            host.Arrive();
            Saved.setFlag(SaveFlagId.TutorialDone, true);
            DebugEntries entries = new(host);
            for (int i = 0; i < presses; i++)
            {
                // Nobody leaves the preview of the models by chance, and nearly all would happen there.
                if (i % 50 == 0)
                {
                    // Comes 20 times in 1000 presses and undoes whatever halts the earlier presses
                    // have set.
                    Resume(host);
                    if (inRun) host.StartMission(0);
                }
                // The upper bound is exclusive, and the entry at index 0 is left out.
                int index = random.Next(1, DebugEntries.All.Count);
                DebugButton entry = DebugEntries.All[index];
                // This entry raises an error on purpose, which the check below would take for a
                // failure; it has its own test.
                if (entry.text == "DebugError") continue;
                // The height comes from where the entries were last drawn, since entries unfold.
                // Max keeps the bound at 1 or more, as Next throws on a negative one.
                entries.Press(entry, random.Next(300), random.Next(Math.Max((int)entries.HeightOf(index), 1)));
                // Has to come before the run below, in which the delayed lags would strike.
                SaveTime();
                host.Run(0.1f);
                // Errors are taken after each press, so the message names the entry that caused
                // them.
                if (host.TakeErrors() is [var error, ..]) Assert.Fail($"{i}: {entry.text}: {error}");
            }
            // After any mix of presses, the menu and another run must still be reachable.
            Resume(host);
            host.StartMission(0);
            // Read at the very end, since the presses may complete missions or take them back.
            missions = DataHandler.instance!.GetCompletedMissionsCount();
        }
        using TestHost next = Program.Start(folder.Path, ChangedContent.Offline);
        DebugWindow.IsForDevelopers = false;
        // The start counts as done once no Loading is left in the scenes.
        next.Until(static () => Scenes.First<Loading>() == null);
        Assert.Equal(missions, DataHandler.instance!.GetCompletedMissionsCount());
    }

    /// <summary>
    /// In the middle four frames are too few and five are enough; at x = 0.05 or y = 0.95 even
    /// twenty do nothing.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 4, false)]
    [InlineData(0.5f, 0.5f, 5, true)]
    [InlineData(0.05f, 0.5f, 20, false)]
    [InlineData(0.5f, 0.95f, 20, false)]
    public void Three_fingers_in_the_middle_open_it(float x, float y, int frames, bool opens)
    {
        using TestHost host = Program.StartInMenu();
        for (int frame = 0; frame < frames; frame++) Hold(host, x, y);
        // For the case that opens, the 20 frames that follow also show that fingers left lying do
        // not close the window again.
        Assert.Equal(opens, Window.showGUI);
        // They have to leave for half a second before they count again.
        for (int frame = 0; frame < 20; frame++) Hold(host, 0.5f, 0.5f);
        Assert.True(Window.showGUI);
        Lift(host);
        // A little more than the half second the fingers have to be away.
        host.Run(0.6f);
        // A single frame is enough to close it, where opening took five.
        Hold(host, 0.5f, 0.5f);
        Assert.False(Window.showGUI);
    }

    [Fact]
    public void The_start_waits_until_it_is_closed()
    {
        using TestHost host = Program.Start();
        // The fingers lie there from the first frame, so the window opens while the game is still
        // starting.
        for (int frame = 0; frame < 10; frame++) Hold(host, 0.5f, 0.5f);
        Lift(host);
        host.Run(3);
        // Three seconds later the main object is still missing: the open window holds up the
        // start.
        Assert.Null(Main.instance);
        DebugEntries entries = new(host);
        // Presses the left end of each entry but the first before the game is loaded; the
        // assertion below reads a switch set this way.
        for (int index = 1; index < DebugEntries.All.Count; index++) entries.Press(DebugEntries.All[index], 20);
        Assert.True(ResLoadBase.debugAssetBundlesOnStartup);
        Window.close();
        host.Until(static () => Scenes.First<Loading>() == null);
        // DebugError was among the entries pressed, so errors are taken here without a look at
        // them.
        host.TakeErrors();
    }

    [Fact]
    public void An_error_on_another_thread_stops_nothing()
    {
        using TestHost host = Program.StartInMenu();
        DebugEntries entries = new(host);
        entries.Press("DebugError", 220);
        IReadOnlyList<Exception> errors = [];
        // The other thread does not follow the host's frames, so this polls in real time for up to
        // 20 seconds. TakeErrors hands errors over, which is why the list is kept in a variable.
        Assert.True(SpinWait.SpinUntil(() => (errors = host.TakeErrors()).Count > 0, TimeSpan.FromSeconds(20)));
        Assert.IsType<InvalidOperationException>(Assert.Single(errors));
        // The error must not have halted the game's time.
        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [InlineData(PanelId.UiCanvas_GamePlay, false)]
    [InlineData(PanelId.UiCanvas_MissionCompleted, false)]
    [InlineData(PanelId.UiCanvas_ContinueRun, false)]
    [InlineData(PanelId.UiCanvas_GameOver, false)]
    [InlineData(PanelId.UiCanvas_Leaderboards, true)]
    public void What_shows_a_run_does_not_open_without_one(PanelId panel, bool opens)
    {
        using TestHost host = Program.StartInMenu();
        // No click counts in the first moments of the main object, however quickly the menu comes.
        host.Arrive();
        DebugEntries entries = new(host);
        // Unfolds the list of panels, which the next press needs.
        entries.Press("Open panel", 20);
        // The rows are 35 units high and in the order of the enum; 15 lies within the first. Value
        // 2 gives 15 + 70 = 85.
        entries.Press("Open panel", 140, 15 + 35 * (int)panel);
        host.Run(2);
        // The home panel stays active in each case, whether or not the other one opens.
        Assert.Equal((true, opens), (GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Home), GUIPanels.instance.isPanelActive(panel)));
    }

    [Fact]
    public void Missions_are_skipped_and_taken_back_and_a_run_goes_on()
    {
        using TestHost host = Program.StartInMenu();
        host.StartMission(0);
        DebugEntries entries = new(host);
        List<(int, int, int)> counts = [];
        // The button at 20 skips a mission, the one at 140 takes one back.
        foreach (int button in new[] { 20, 20, 20, 140, 140, 140, 140 })
        {
            entries.Press("SkipMission", button);
            counts.Add((DataHandler.instance!.GetCompletedMissionsCount(), DataHandler.instance.GetClaimedMissionsCount(),
                DataHandler.instance.SelectedMissionIndex));
        }
        // Skipping claims the mission before, so claimed stays one behind completed: (3, 2, 3)
        // after three presses. Taking back brings both to the same number, and one press too many
        // stays at 0.
        Assert.Equal([(1, 0, 1), (2, 1, 2), (3, 2, 3), (2, 2, 2), (1, 1, 1), (0, 0, 0), (0, 0, 0)], counts);
        // The progress of mission 0 is gone from the asset as well as from the save.
        Assert.Equal((0, 0), (MissionsAsset.Find(0)!.completion, Saved.getInt(MissionsAsset.Find(0)!.SaveValueInt)));
        // The home panel is neither shown nor on its way, so the run was not left.
        Assert.False(GUIPanels.instance!.isPanelActiveOrLoading(PanelId.UiCanvas_Home));
        entries.Press("Reroll DailyMissions", 140);
        // Progress stood at 0 above, so it can only end the wait by being made anew.
        host.Until(static () => MissionsAsset.Find(0)!.completion > 0);
    }

    [Fact]
    public void The_editor_writes_into_the_row_that_is_seen()
    {
        using TestHost host = Program.StartInMenu();
        DebugEntries entries = new(host);
        entries.Press("view save data", 20);
        Saved.setInt(SaveItemId.MissionsClaimedCount, 2);
        // Scrolled so that the wanted row is the second one visible; the press below relies on
        // that.
        DebugEntries.ScrollEditorTo((int)SaveItemId.MissionsClaimedCount);
        // Two rows below the entry's button, where the numbers stand.
        entries.Press("view save data", 210, 40 + 45);
        host.Type("5");
        // The 5 is put behind the 2 that was set from outside, so the editor shows the current
        // value and the caret stands at its end.
        Assert.Equal(25, Saved.getInt(SaveItemId.MissionsClaimedCount));
        host.Press(Key.Home);
        // Makes the text "-25"; instead of a negative number, 0 is saved.
        host.Type("-");
        Assert.Equal(0, Saved.getInt(SaveItemId.MissionsClaimedCount));
    }

    [Fact]
    public void The_save_goes_with_the_third_yes()
    {
        using TestHost host = Program.StartInMenu();
        DebugEntries entries = new(host);
        // The button at 20 begins the questions, 120 is yes and 200 is no.
        entries.Press("Clear save", 20);
        for (int yes = 1; yes <= 2; yes++) entries.Press("Clear save", 120);
        // A no after two yeses starts everything over, so the yes that follows is not the third.
        entries.Press("Clear save", 200);
        entries.Press("Clear save", 120);
        host.Run(1);
        Assert.False(host.QuitRequested);
        entries.Press("Clear save", 20);
        // Three in a row without a no clear the save, and the game asks to quit.
        for (int yes = 1; yes <= 3; yes++) entries.Press("Clear save", 120);
        host.Until(() => host.QuitRequested);
    }

    [Fact]
    public void A_slow_disk_is_one_at_the_next_start_as_well()
    {
        using (TestHost host = Program.StartInMenu(folder.Path))
        {
            DebugEntries entries = new(host);
            List<int> delays = [];
            // Eleven presses go through the whole round, past 2000 to 0, and end on 100, the value
            // the next start is checked for.
            for (int press = 0; press < 11; press++)
            {
                entries.Press("Slow disk", 150);
                // The delay is held in seconds; rounding keeps float errors from turning 300 into
                // 299.
                delays.Add((int)MathF.Round(ResLoadBase.asyncLoadQueue!.randomSlowLoad * 1000));
            }
            Assert.Equal([100, 200, 300, 400, 500, 800, 1100, 1500, 2000, 0, 100], delays);
        }
        using TestHost next = Program.StartInMenu(folder.Path);
        // Both the delay in use and the number in the entry have to come back from the save.
        Assert.Equal((0.1f, 100), (ResLoadBase.asyncLoadQueue!.randomSlowLoad, DebugEntries.Find("Slow disk").customInt));
    }

    [Fact]
    public void Time_halts_goes_on_by_single_frames_and_follows_others()
    {
        using TestHost host = Program.StartInMenu();
        DebugEntries entries = new(host);
        entries.Press("timescale", 180);
        // One frame lets the halt take hold before the time is read.
        host.Frame();
        double halted = Time.Now;
        host.Run(1);
        // Exact equality is meant: halted time does not creep.
        Assert.Equal(halted, Time.Now);
        entries.Press("timescale", 300);
        host.Run(1);
        // The host ran for a whole second, but the press let only a few hundredths through before
        // time stood again.
        Assert.InRange(Time.Now - halted, 0.03, 0.07);
        // Set past the window, as game code would; the window must take it up in the next frame.
        Time.Scale = 0.5f;
        host.Frame();
        // Adds 0.05 to the scale set from outside, not to one the window remembered.
        entries.Press("timescale", 100);
        Assert.Equal(0.55f, Time.Scale, 3);
    }

    private static void Hold(TestHost host, float x, float y)
    {
        // The touches are given anew for each frame, one pixel apart, so the three count as
        // separate fingers in one place.
        for (int finger = 0; finger < 3; finger++)
            TestHost.Touch(finger, TouchPhase.Stationary, new Vector2(x * Screen.Width + finger, y * Screen.Height));
        host.Frame();
    }

    private static void Lift(TestHost host)
    {
        // Ends the same finger numbers that Hold uses; where they end plays no part.
        for (int finger = 0; finger < 3; finger++) TestHost.Touch(finger, TouchPhase.Ended, default);
        host.Frame();
    }

    /// <summary>Takes back what costs only the test its time, and the last question before everything is lost.</summary>
    internal static void SaveTime()
    {
        // Calls off the lags by method name before they strike.
        Window.CancelDelay(nameof(DebugWindow.lagShort));
        Window.CancelDelay(nameof(DebugWindow.lagOneSecond));
        if (ResLoadBase.asyncLoadQueue is { } queue) queue.randomSlowLoad = 0;
        // The next start would have a slow disk as well.
        DebugWindow.save.SetInt(DebugPrefKey.SlowDiskSimulation_Int, 0);
        foreach (string text in new[] { "Memory", "GC" })
            (DebugEntries.Find(text).customData, DebugEntries.Find(text).customInt) = (null, 0);
        // Only the stage 1 is taken back, so random presses still reach the earlier questions but
        // not the clearing.
        if (DebugEntries.Find("Clear save") is { customData: 1 } clear) clear.customData = null;
    }

    /// <summary>Switches off what halts the game on purpose. Nothing else may stand in the way.</summary>
    internal static void Resume(TestHost host)
    {
        // The halts have to go first, because the waits below would not end in a halted game.
        DebugEntries.Find("JobQueueControl").customInt = 0;
        ResLoadBase.asyncLoadQueue!.disableUpdate = false;
        Time.Scale = 1;
        // Needs the window open, so it comes before close.
        if (DebugEntries.Find("Model preview scene").Expanded) new DebugEntries(host).Press("Model preview scene", 20);
        Window.close();
        // Lets a menu already loading finish before another is asked for.
        host.Until(static () => !Main.instance!.menuIsLoading);
        Main.instance!.loadMenu("", GameState.MainMenu);
        // Loading may end before the panel shows, so both are awaited.
        host.Until(static () => !Main.instance!.menuIsLoading && GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Home), 20);
        host.Run(2);
    }
}
