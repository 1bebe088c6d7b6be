/*
 * Drives the in-run display in a level that stands still, so that distances, scores and notices
 * change only when a test asks for it. The constructor prepares the saved energy and the play
 * mode, opens the level, adds a player and waits until the display's panel is active. The tests
 * then call the display directly and read its texts, bar and queue, letting time pass through the
 * host where something is animated. xUnit builds a new instance for each test, so the host and its
 * saved values start afresh.
 */
namespace Game.Tests;

/// <summary>The run's display by itself: what it is told, and what it shows.</summary>
public sealed class DisplayTests : IDisposable
{
    /// <summary>
    /// Initializers run before the constructor body, so the program is in its menu before any saved
    /// value is set.
    /// </summary>
    private readonly TestHost host = Program.StartInMenu();
    private readonly UiCanvas_GamePlay display;

    public DisplayTests()
    {
        MainBase.UserDataInstance.setInt(SaveItemId.Mission_Energy, 1);
        Main.instance!.RuntimeStatisticsValues.PlayMode = PlayMode.free_run;
        host.OpenStillLevel();
        LevelController.InstantiatePlayer(CharacterType.None, AccessoryType.COUNT, asPlayer: true);
        host.Until(() => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GamePlay), 30);
        display = GUIPanels.instance!.GetInstance<UiCanvas_GamePlay>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_energy_comes_after_each_target_until_the_player_has_all()
    {
        DataHandler data = DataHandler.instance!;
        long run = 0, targets = 0;
        // Energy starts at 1, so passing MaxEnergy - 1 targets fills it. The ways grow by 100: the
        // first target lies at 400, the second at 400 + 500 = 900. The run overshoots by 10, so
        // the second way is only 490, and 410 + 490 is 900 again.
        for (int found = 1; found < data.MaxEnergy; found++)
        {
            targets += 300 + 100 * found;
            Assert.Equal(targets, run + display.FreeRunCheckpointDistance);
            display.UpdateFreeRunTarget(targets - 100);
            Assert.InRange(display.FreeRunEnergyTargetBarImage.Material!.Get(Shader.Id("_fillAmount")).X, 0.7f, 0.95f);
            // The last step can lead beyond the target.
            run = targets + 10;
            display.UpdateFreeRunTarget(run);
            Assert.Equal(-10, display.FreeRunCheckpointDistance);
            display.FreeRunCheckpointReached();
            Assert.Equal((1 + found, "x" + found), (data.GetEnergyAmount(), display.FreeRunTargetsReachedText.Text));
        }
        Assert.True(display.energyMaxed);
    }

    /// <summary>Thirty energies a day have a way of their own.</summary>
    [Fact]
    public void The_way_to_the_next_energy_depends_on_those_found_today()
    {
        long run = 0;
        // The saved count is set one lower, because reaching the checkpoint adds the one under
        // test. The run ends exactly on the target, so no overshoot shortens the next way and it
        // can be compared exactly.
        foreach ((int found, int way) in new[] { (28, 1000), (29, 1000), (30, 10000) })
        {
            MainBase.UserDataInstance.setInt(SaveItemId.CurrentFreeRunCheckpointsReached, found - 1);
            run += display.FreeRunCheckpointDistance;
            display.UpdateFreeRunTarget(run);
            display.FreeRunCheckpointReached();
            Assert.Equal(way, display.FreeRunCheckpointDistance);
        }
    }

    [Theory]
    [InlineData(0.7f, 2.5f)]
    [InlineData(0.95f, 4)]
    [InlineData(1, 5)]
    [InlineData(-1, 1)]
    public void A_stunt_scores_by_its_timing(float timing, float factor)
    {
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        MainBase.UserDataInstance.setInt(characters.GetStuntSaveValue(CharacterType.Korvel, StuntType.Korvel_Stunt_1), 1);
        int full = characters.GetStuntScore(CharacterType.Korvel, StuntType.Korvel_Stunt_1, 1);
        // The upper bound leaves room for rounding up to a whole number.
        Assert.InRange(display.GetStuntScore(timing, StuntType.Korvel_Stunt_1), full * factor - 0.1f, full * factor + 1);
        // He has not learnt that one.
        Assert.Equal(0, display.GetStuntScore(timing, StuntType.Yandle_Stunt_1));
    }

    [Fact]
    public void Notices_wait_for_each_other_and_leave_nothing()
    {
        Node signs = display.stuntView.Node.Parent!;
        int before = signs.ChildCount;
        display.ShowNearMissScore(25);
        display.ShowNearMissScore(50);
        host.Run(0.6f);
        Assert.Equal(0, display.rewardQueueIndex);
        // The next one is waiting: the first makes room early.
        host.Until(() => display.rewardQueueIndex == 1, 0.8f);
        display.StuntStarted(-1, StuntType.None, default);
        display.StuntStarted(-1, StuntType.None, default);
        // Two near misses and two stunt starts give three entries, not four: the second start in a
        // row adds none.
        Assert.Equal(3, display.rewardQueue.Count);
        host.Run(10);
        // An index of -1 means that nothing is shown any more. The score is 25 + 50, so the stunts
        // without a type added nothing.
        Assert.Equal((-1, 75), (display.rewardQueueIndex, GameStateFlags.GetRunStatistic(StatId.StuntScoreGained)));
        Assert.Equal(TopLeftResource.Coins, UIController.instance!.currentTopLeftResource);
        Assert.Equal(before, signs.ChildCount);
    }

    [Fact]
    public void What_flies_to_the_display_lands_on_its_place()
    {
        Node thing = new("Thing") { Position = new Vector3(0, 1, 10) };
        UiRect target = UIController.instance!.UIResourceCanvas.FlyTarget_Power;
        display.FlyObjectToPosition(thing, target, true, true, Vector3.Zero, 0, FlightCurveType.CollectableFlyStraight, true,
            destroyAtEnd: false);
        host.Run(1);
        // Both sides are compared as fractions of the screen, since the thing lives in the world
        // and its target in pixels.
        Vector3 landed = MainBase.ActiveCamera!.ToViewport(thing.Position);
        Assert.Equal(target.Node.Position.X / Screen.Width, landed.X, 0.01f);
        Assert.Equal(target.Node.Position.Y / Screen.Height, landed.Y, 0.01f);
    }
    [Fact]
    public void Only_the_thing_itself_flies_and_what_marks_its_place_is_there_for_the_next_time()
    {
        ObjectPool pool = new(ResLoad.GetLaneObject(Site.MiniScene_MiniTown, LaneObjectType.Collectable_PowerIcon, false, 0), "glove", 1);
        pool.AddItemToPool(deactivate: true);
        PoolItem item = pool.Take(activate: true).GetItem()!;
        LaneObject glove = item.Node.Get<LaneObject>()!;
        glove.MyPoolItem = item;
        display.FlyObjectToPosition(item.Node, UIController.instance!.UIResourceCanvas.FlyTarget_Power, true, true, Vector3.Zero, 0,
            FlightCurveType.CollectableFlyStraight, true, destroyAtEnd: true);
        host.Frame();
        Assert.Equal([glove.LaneObjectGraphics], Parts().Where(static part => part.Active));
        // The pool holds a single item, so a free count of 1 means that this very item has come
        // back.
        host.Until(() => pool.FreeItemCount == 1);
        Assert.All(Parts(), static part => Assert.True(part.Active));

        // The query is lazy, so each call reads the parts as they are at that moment.
        IEnumerable<Node> Parts() => Enumerable.Range(0, item.Node.ChildCount).Select(item.Node.Child);
    }
}
