/*
 * Tests the ways between start, menu and run. A test starts the game in the menu, asks Main for a
 * level or the menu, and lets the host run until the change is over. Then it looks at what must
 * have survived, such as the Main node and the save, and at what must be gone, such as a run's
 * nodes, routines, time scale and statistics. The last tests damage content or Main itself to see
 * where a failed change ends.
 */
namespace Game.Tests;

public sealed class TravelTests
{
    [Fact]
    public void The_start_leads_to_the_menu_and_leaves_nothing_of_itself()
    {
        using TestHost host = Program.StartInMenu();
        Assert.Equal(GameState.MainMenu, Program.State);
        Assert.NotNull(Scenes.First<MainMenuCamera>());
        // The start scene may outlive the arrival of the menu for a moment, so it gets a second to
        // go.
        host.Run(1);
        Assert.Null(Scenes.Find("Start"));
        Assert.False(host.QuitRequested);
    }

    [Fact]
    public void Each_way_into_a_run_and_back_leaves_the_same_objects_and_routines()
    {
        using TestHost host = Program.StartInMenu();
        Node main = Main.instance!.Node;
        // What the start leaves running must have ended before the first count, or that count
        // would differ from the later ones.
        host.Run(3);
        List<(int Nodes, int Routines)> inMenu = [];
        for (int run = 0; run < 5; run++)
        {
            // Counted before each run: the first pair is the menu fresh from the start, the other
            // four come after a way back.
            inMenu.Add((TestHost.NodeCount, TestHost.RoutineCount));
            Main.instance.loadLevel();
            host.Arrive();
            Assert.NotNull(Scenes.First<LevelController>());
            Main.instance.loadMenu("", GameState.MainMenu);
            host.Arrive();
            Assert.Equal(GameState.MainMenu, Program.State);
        }
        // A single node or routine left behind per round would give a second, different pair.
        Assert.Single(inMenu.Distinct());
        Assert.Same(main, Main.instance.Node);
    }

    [Fact]
    public void A_way_back_undoes_what_a_run_has_done_to_time_and_input()
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.loadLevel();
        host.Arrive();
        SlowMotionController.StartSlowMotion(100, 0.5f, 1);
        Main.instance.GameTime = 30;
        Main.instance.LevelGenerationSeed = 7;
        // Infinity can't run down with time, so a value of 0 or less later proves that the way
        // back has reset it.
        EventHandler.instance!.inputPressDelay = float.PositiveInfinity;
        GUIPanels.instance!.ongoingPanelLoad = PanelId.UiCanvas_GamePlay;
        GameStateFlags.AddRunStatistic(StatId.CoinsCollected, 5);
        // This job never finishes, so it is still in the queue when the run is left and must not
        // be stepped once the player is gone.
        LevelController.instance!.MyJobQueue.AddJob(new WorkForPlayer(), afterCurrent: false);

        Main.instance.loadMenu("", GameState.MainMenu);
        host.Arrive();
        Assert.Equal(1, Time.Scale);
        Assert.False(Main.instance.GameStartTiming);
        Assert.Equal(0u, Main.instance.LevelGenerationSeed);
        Assert.True(EventHandler.instance.inputPressDelay <= 0);
        Assert.Equal(PanelId.None, GUIPanels.instance.ongoingPanelLoad);
        Assert.Equal(0, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
    }

    [Fact]
    public void What_a_process_that_is_killed_after_a_run_has_written_holds_the_run()
    {
        using TempFolder folder = new(), killed = new();
        int coins;
        using (TestHost host = Program.StartInMenu(folder.Path))
        {
            host.Run(1);
            Main.instance!.loadLevel();
            host.Arrive();
            GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
            DataHandler.instance!.CoinsGiven(77, CurrencyGainReason.none, true);
            coins = DataHandler.instance.CurrentCoinAmount;
            Main.instance.loadMenu("", GameState.MainMenu);
            host.Arrive();
            // The copy is taken while the first game still runs, so anything it would write only
            // on closing is missing from it, as after a kill.
            File.Copy(Database.instance!.databasePath, killed.File(Path.GetFileName(Database.instance.databasePath)));
        }
        using TestHost next = Program.Start(killed.Path);
        next.Until(() => Scenes.First<Loading>() == null);
        // The 3000 are the present that the next start gives on top of the saved coins.
        Assert.Equal((coins + 3000, 1), (DataHandler.instance!.CurrentCoinAmount, DataHandler.instance.userData.getStat(StatId.CountRuns)));
    }

    [Fact]
    public void The_station_stays_until_its_door_has_opened_for_the_run()
    {
        using TestHost host = Program.StartInMenu();
        // The run's own opening routine is killed here, so the door stays shut until the test
        // enables its animator.
        host.OpenStillLevel();
        Node station = Assert.Single(Main.instance!.LoadingScreenObjects);
        Animator door = station.Get<Animator>()!;
        Assert.False(door.Enabled);
        // With game time standing still the door must open all the same: about half way after 0.6
        // seconds, fully open after 1.3.
        Time.Scale = 0;
        door.Enabled = true;
        host.Run(0.6f);
        Assert.InRange(door.State().NormalizedTime, 0.3f, 0.7f);
        host.Run(0.7f);
        Assert.True(door.State().NormalizedTime >= 1);
    }

    [Fact]
    public void A_second_call_on_the_way_changes_nothing()
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.loadMenu("", GameState.MainMenu);
        // The first request is still on its way, so this one and the level below are dropped: the
        // state ends as MainMenu, not Game.
        Main.instance.loadMenu("2", GameState.Game);
        Main.instance.loadLevel();
        host.Arrive();
        Assert.Equal(GameState.MainMenu, Program.State);
        Assert.Null(Scenes.First<LevelController>());
    }

    [Theory]
    [InlineData("scenes/Level.scene", """{ "nodes": { "Level": { "LevelController": {} } } }""")]
    [InlineData("resources/RUdeza/Sites/MiniScene_MiniTown.asset", """{ "type": "SiteTemplate" }""")]
    public void A_run_that_cannot_begin_leads_back_to_the_menu(string damaged, string text)
    {
        using TestHost host = Program.StartInMenu(content: new ChangedContent(damaged, text));
        Main.instance!.loadLevel();
        // The error marks that the run has failed. Only then does it make sense to wait for the
        // way back.
        host.Until(() => host.TakeErrors().Count > 0);
        host.Arrive();
        Assert.Equal(GameState.MainMenu, Program.State);
        Assert.NotNull(Scenes.First<MainMenuCamera>());
        Assert.False(host.QuitRequested);
    }

    [Fact]
    public void Without_a_way_to_the_menu_the_program_ends_with_a_reason()
    {
        using TestHost host = Program.StartInMenu();
        // Without this object the way to the menu itself fails. There is no other place to fall
        // back to, so the game quits with code 1 after a single error.
        Main.instance!.skillExecuter = null!;
        Main.instance.loadMenu("", GameState.MainMenu);
        host.Until(() => host.QuitRequested);
        Assert.Equal(1, host.ExitCode);
        Assert.Single(host.TakeErrors());
    }

    /// <summary>Such as turning the road round a corner.</summary>
    private sealed class WorkForPlayer : JobStep
    {
        /// <summary>
        /// Yields each time and so never completes. Its assertion fails if the queue still runs it
        /// after the player's character has gone.
        /// </summary>
        public override JobStatus Step(JobQueue queue)
        {
            Assert.True(LevelController.instance!.MainCharacterController != null);
            return JobStatus.YieldFrame;
        }
    }
}
