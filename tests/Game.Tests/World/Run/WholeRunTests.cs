/*
 * Plays runs from the start button's event to the menu or result that follows, and checks what
 * they leave: scores, chests, stars and counters. StartRun waits for the home panel and returns
 * when the level is ready, so a test with several runs has to call loadMenu between them. After
 * that the autopilot or pressed keys steer, and Die ends a run at a chosen moment. The static
 * properties read the current singletons each time, so they give the new level after a reload.
 */
namespace Game.Tests;

/// <summary>Runs from the click that begins them to what remains of them, through the real streets.</summary>
public sealed class WholeRunTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test, so each test has a host of its own,
    /// which Dispose ends.
    /// </summary>
    private readonly TestHost host = Program.StartInMenu();

    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Player => Level.MainCharacterController;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static UserValueStore Saved => MainBase.UserDataInstance;

    private static int Checkpoints => Main.instance!.RuntimeStatisticsValues.FreeRunDistanceTargetsCompleted;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_free_run_turns_into_another_street_changes_its_site_and_is_recorded()
    {
        // Checkpoints are for those who lack energy.
        DataHandler.instance!.UseOneEnergy();
        DataHandler.instance.UseOneEnergy();
        StartRun(PlayMode.free_run);
        // A second site is added to those that are open, because the loop below goes on until he
        // has been in two.
        Level.unlockedSitesFlag |= SiteMask.SweetTown;
        Player.StartAutopilot();
        HashSet<Site> sites = [];
        int turns = 0;
        // It goes on until all three have happened: a turn, a second site and a checkpoint. The
        // range check on the distance at its end bounds it, since a run beyond 5000 fails instead
        // of going on.
        while (turns == 0 || sites.Count < 2 || Checkpoints == 0)
        {
            // The block 12 units ahead of him decides. If it has a junction, the key for its side
            // is pressed, Right for Junction_Right and Left for the other types; if not, a plain
            // frame passes.
            if (Level.GetBlockFromPositionZ(Player.MyTransform.Position.Z + 12, false).Live() is
                { MyBlockPromise.MyJunction: not null } block)
                host.Press(block.MyBlockTemplate.BlockType == BlockType.Junction_Right ? Key.Right : Key.Left);
            else Frame();
            // The turn is counted once and then waited out, or the next pass of the loop would
            // count the same rotation again.
            if (Level.RotatingWithJunction)
            {
                turns++;
                host.Until(static () => !Level.RotatingWithJunction, 10, Track.Frame60);
            }
            if (Level.currentBlock.Live() is { } current) sites.Add(current.MyBlockTemplate.Site);
            Assert.Equal(PlayerState.Alive, Player.State);
            Assert.InRange(GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned), 0, 5000);
        }
        // Each checkpoint earns one good chest. With 3 of them, the first slot holds one at the
        // end and the count of those waiting is 2.
        int checkpoints = Checkpoints;
        // He has seen the last change of site; its colours take a second.
        host.Run(1.5f, Track.Frame60);
        SiteTemplate here = ResLoad.instance!.SiteTemplates[(int)Level.currentBlock!.MyBlockTemplate.Site]!;
        Assert.Equal((here.FogColor.ToVector(), here.TopLightColor.ToVector()),
            (Shader.GetGlobal(Shader.Id("_FogColor")), Shader.GetGlobal(Shader.Id("_SkyColor"))));
        Die();
        // The distance is read right after his death and must be the best score that is stored
        // when the result is shown.
        int way = GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned);
        host.Until(static () => Panels.isPanelActive(PanelId.UiCanvas_GameOver), 30);
        Assert.Equal(way, Saved.getInt(SaveItemId.BestScore_FreeRun));
        // He may look at his result for long.
        Assert.False(Saved.HasUnsavedChanges);
        // The first one opens, the others wait.
        Assert.Equal((GlobalType.Chest_Good, checkpoints - 1),
            (DataHandler.instance.GetSlotChestType(0), DataHandler.instance.GetChestCount(GlobalType.Chest_Good)));
    }

    /// <summary>Missions open them one by one.</summary>
    [Theory]
    [MemberData(nameof(ShippedSites.Rows), MemberType = typeof(ShippedSites))]
    public void When_all_sites_are_open_the_road_leads_on_from_each_and_always_under_its_own_sky(Site first)
    {
        Main.RunSite = first;
        StartRun(PlayMode.free_run, seed: 7);
        Level.unlockedSitesFlag = SiteMask.Any;
        // He can't die here, as the test is about the road and its sky and has to last through a
        // long stretch.
        Settings.Features!.onlyForcedSiteChanges = Settings.Features.Immortal = true;
        Player.StartAutopilot();
        host.Run(3, Track.Frame60);
        CheckSky();
        // Some sites may have no forced transition to another one. For these it is enough to reach
        // a starting block beyond 200; the others must arrive at one of a different site.
        bool leadsAway = Level.CurrentSiteTemplate!.TransitionsToSitesForced.Exists(site => site != first);
        host.Until(() => Level.currentBlock!.MyBlockTemplate is { BlockType: BlockType.StartingBlock } && Player.MyTransform.Position.Z > 200
            && (!leadsAway || Level.currentBlock.MyBlockTemplate.Site != first), 400, Track.Frame60);
        host.Run(1.5f, Track.Frame60);
        CheckSky();

        // Compares the colours that the shaders use with those of the site under the player, and
        // then looks at which distant scenery is shown. It is called on the first site and again
        // after the change.
        void CheckSky()
        {
            SiteTemplate here = ResLoad.instance!.SiteTemplates[(int)Level.currentBlock!.MyBlockTemplate.Site]!;
            Assert.Equal((here.FogColor.ToVector(), here.TopLightColor.ToVector()),
                (Shader.GetGlobal(Shader.Id("_FogColor")), Shader.GetGlobal(Shader.Id("_SkyColor"))));
            // Scenery whose first child is not active in the tree is left out, so only what is
            // shown counts.
            List<SiteScenery> far = [];
            Scenes.All(far);
            far.RemoveAll(static scenery => !scenery.Node.Child(0).ActiveInTree);
            // The dig halls have a roof.
            if (here.site == Site.MiniScene_FossilMuseum) Assert.Empty(far);
            else Assert.Equal([here.site], far.SelectMany(static scenery => scenery.Sites).Distinct());
        }
    }

    [Fact]
    public void The_first_mission_is_learnt_and_won_on_its_own_street()
    {
        // TutorialDone is not set here, unlike in the test of the lost mission, so the four
        // lessons come first.
        StartRun(PlayMode.mission);
        foreach (Key key in new[] { Key.Left, Key.Right, Key.Up, Key.Down })
        {
            // Both the asked move and its panel are awaited, because the move can be set before
            // the panel is there to take the answer.
            host.Until(static () => TutorialSystem.instance!.waitForSwipe != SwipeType.None
                && Panels.isPanelActive(PanelId.UiCanvas_Tutorial), 20, Track.Frame60);
            host.Run(0.6f);
            host.Press(key);
        }
        // The autopilot starts only after the lessons, whose moves the test has to make itself.
        Player.StartAutopilot();
        host.Until(static () => Panels.isPanelActive(PanelId.UiCanvas_GameOver), 90, Track.Frame60);
        Assert.Equal((3, 0), (MissionsAsset.Find(0)!.completion, GameStateFlags.GetRunStatistic(StatId.GlovesUsed)));
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.MissionDistanceRan), 500, 520);
        // A win counts up and a loss counts down: 1 here, against -1 and then -2 in the test
        // below.
        Assert.Equal(1, Saved.getInt(SaveItemId.MissionWinLoseInRow));
    }

    [Fact]
    public void A_mission_that_is_lost_keeps_its_first_star_and_goes_on_from_there()
    {
        Saved.setFlag(SaveFlagId.TutorialDone, true);
        TutorialSystem.instance!.Done();
        // The first attempt waits for one star and dies, the second waits for two. The expected
        // pairs are (1, -1) and (2, -2), so the star of the first attempt has to outlast its
        // defeat.
        for (int attempt = 0; attempt < 2; attempt++)
        {
            StartRun(PlayMode.mission);
            Player.StartAutopilot();
            host.Until(() => MissionsAsset.Find(0)!.completion > attempt, 60, Track.Frame60);
            Die();
            host.Until(static () => Panels.isPanelActive(PanelId.UiCanvas_GameOver), 30);
            Assert.Equal((attempt + 1, -attempt - 1), (MissionsAsset.Find(0)!.completion, Saved.getInt(SaveItemId.MissionWinLoseInRow)));
            // Without the way back to the menu, StartRun would wait in vain for the home panel in
            // the next round.
            Main.instance!.loadMenu("", GameState.MainMenu);
        }
    }

    /// <summary>Also for a new player, who has one place to run through.</summary>
    [Fact]
    public void Three_good_minutes_lead_to_the_fourth_speed()
    {
        StartRun(PlayMode.free_run, seed: 3);
        Settings.Features!.Immortal = true;
        Player.StartAutopilot();
        // One minute and then two more make the three. The count is of increases, so 3 of them
        // mean the fourth speed, while after the first minute there may be one at most.
        host.Run(60, Track.Frame60);
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount), 0, 1);
        host.Run(120, Track.Frame60);
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount), 3, 4);
    }

    [Fact]
    public void Coins_that_draw_a_move_lead_along_it_and_lie_apart()
    {
        StartRun(PlayMode.free_run, seed: 7);
        // The index of an object in the built block is used to look up its template, so the two
        // lists must run in step. Only groups that follow a curve are kept.
        LaneObject[] rows = [.. Level.ActiveBlocks.SelectMany(static block => block.Block!.MyLaneObjects.Where((row, i) =>
            row != null && block.Template.LaneObjects[i].GroupCurve != GroupCurveType.None))!];
        Assert.NotEmpty(rows);
        // Two coins of a row at the same Z would lie beside or upon each other instead of leading
        // along the move.
        Assert.All(rows, static row => Assert.Distinct(row.GetChildren()!.Select(static coin => coin!.Node.Position.Z)));
        // At the fourth coin the change of lane is complete and the jump is at its top: one lane
        // width to the left at height 0, and the full jump height with no step aside.
        Vector3 toLeft = FourthCoin(GroupCurveType.LeftOneLane), jump = FourthCoin(GroupCurveType.FullJump);
        Assert.Equal((-LevelController.LaneWidth, 0, 0, LaneObject.General.BasicRunnerSettings.JumpHeight),
            (toLeft.X, toLeft.Y, jump.X, jump.Y));

        static Vector3 FourthCoin(GroupCurveType curve) => Level.curveController.GroupCurves2[(int)curve].GetChildOffset(3, 0);
    }

    [Fact]
    public void A_second_run_of_the_same_seed_is_the_first_once_more()
    {
        // The two records are made one after the other on the same host, so anything that the
        // first run leaves behind would show as a difference.
        string[] first = Record(), second = Record();
        Assert.Equal(first, second);

        string[] Record()
        {
            StartRun(PlayMode.free_run, seed: 7);
            Player.StartAutopilot();
            List<string> seen = [];
            Block? last = null;
            while (Player.MyTransform.Position.Z < 1500)
            {
                Frame();
                // A line is written only when he enters another block. Frames without a live block
                // or still in the same one are skipped.
                if (Level.currentBlock.Live() is not { } block || block == last) continue;
                last = block;
                // Lane, coins and speed are recorded with the block, so a run that strays on the
                // same road is noticed too. The invariant culture keeps the numbers alike on each
                // machine.
                seen.Add(string.Create(CultureInfo.InvariantCulture, $"""
                    {block.MyBlockTemplate.BlockIdentifier} {block.LaneObjectPosMult} at {block.Node.Position.Z}: {Player.ActiveController.CurrentLane}, {GameStateFlags.GetRunStatistic(StatId.CoinsCollected)} coins, speed {GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount)}
                    """));
            }
            Main.instance!.loadMenu("", GameState.MainMenu);
            return [.. seen];
        }
    }

    /// <summary>
    /// Needs the menu to be open or about to open. It marks the first hit as explained, so that no
    /// hint on gloves stops the run, and then waits until a run may start.
    /// </summary>
    private void StartRun(PlayMode mode, uint seed = 0)
    {
        Saved.setFlag(SaveFlagId.FirstCollisionDone, true);
        host.Until(static () => Panels.isPanelActive(PanelId.UiCanvas_Home) && EventHandler.CanStartRun, 20);
        host.Run(1);
        // The autopilot looks at each third frame: it has to be the same one in each run.
        while (Time.FrameCount % 3 != 0) Frame();
        // The seed and the mission have to be set before the event below, which starts the loading
        // of the level.
        Main.instance!.LevelGenerationSeed = seed;
        DataHandler.instance!.SelectedMissionIndex = 0;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)mode));
        // While there is no live controller yet the expression gives null, and the comparison with
        // true makes that count as not ready.
        host.Until(static () => LevelController.instance.Live()?.InitializeDone == true, 30, Track.Frame60);
    }

    private void Frame() => host.Frame(Track.Frame60);

    /// <summary>
    /// Takes the energy away as for a fall off the track and then calls the check for death itself,
    /// so he is dead on return. If the check says otherwise, the test fails here and not in a later
    /// wait.
    /// </summary>
    private static void Die()
    {
        Level.energyController.ProcessFallingOffTrackEnergyLoss();
        Assert.True(Player.ActiveController.CheckCollisionEnergyDeath());
    }
}
