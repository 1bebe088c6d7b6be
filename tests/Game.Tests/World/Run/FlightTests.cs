/*
 * Sends the runner over a launch pad in a whole game and checks his flight, his landing and what
 * may come between. Tests place a pad with LaunchPad.Put and then run short frames until the state
 * they need is reached. That state has stages: the game mode is SuperHero from take-off, but he
 * can be steered only while Flies is true, and the mode turns back to Default after that. Level,
 * Runner and Flyer are looked up anew at each use.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>Flights in runs of the whole game.</summary>
public sealed class FlightTests
{
    /// <summary>
    /// The limits for lane changes are only a few frames of this length wide, so longer frames
    /// would miss them.
    /// </summary>
    private const float Frame60 = 1 / 60f;

    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Runner => Level.MainCharacterController;
    private static SuperHeroController Flyer => Runner.SuperHeroRunner;
    /// <summary>
    /// The mode alone is not enough, for on the way up and down it is SuperHero too, but without
    /// control.
    /// </summary>
    private static bool Flies => Level.CurrentGameMode == GameMode.SuperHero && Flyer.ControlState == ControlFlags.FullControl;

    /// <summary>Nothing on the road can stop the runner.</summary>
    private static TestHost StartRun()
    {
        TestHost host = Program.StartInMenu();
        Settings.Features!.Immortal = true;
        // Does what the start button of the menu does. The play mode travels as text.
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)PlayMode.free_run));
        host.ArriveInRun();
        return host;
    }

    [Fact]
    public void A_pad_leads_along_a_trail_of_coins_onto_another_road()
    {
        using TestHost host = StartRun();
        ObjectPool coins = Level.DictObjectPools[LaneObjectType.Collectable_Coin];
        string himself = Shown();
        Camera camera = CameraController.instance!.mainCamera;
        // Kept to see that the camera gets its own value back once he is up.
        float near = camera.Near;
        PoolItem pad = LaunchPad.Put(Lane.Middle, 12);
        host.Until(() => Level.CurrentGameMode == GameMode.SuperHero, step: Frame60);
        // He has no control yet, so this swipe must not be counted. The statistic is checked
        // further down.
        Swipe();
        // No roof hides him on his way up: the picture begins shortly before him.
        host.Until(() => Runner.MyTransform.Position.Y > 8, step: Frame60);
        // The product gives his depth along the view. Less Near, it is his distance behind the
        // plane where the picture begins.
        Assert.InRange(Vector3.Dot(Runner.MyTransform.Position - camera.Node.Position, camera.Node.Forward) - camera.Near, 1, 2.5f);
        host.Until(() => Flies, step: Frame60);
        Assert.Equal(near, camera.Near);
        Assert.False(pad.inUse);
        Assert.Equal(("feichuan", 0), (Shown(), GameStateFlags.GetRunStatistic(StatId.CountSwipeLeft)));
        // Read in the air. The way must be the same after landing, since a flight adds nothing to
        // it.
        int way = GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned), before = GameStateFlags.GetRunStatistic(StatId.CoinsCollected);
        // A pooled coin that was handed out twice would show up here as a missing id.
        int[] trail = [.. Flyer.CoinTrailBlock!.ExtraCollectables!.Select(coin => coin.GetItem()!.Id)];
        Assert.Equal(LaneObject.General.SuperHeroSettings.NumberOfCoins, trail.Distinct().Count());
        double began = Time.Now;
        host.Until(() => !Flies, 40, Frame60);
        // He gets faster and faster: at his first speed it would take 19 seconds.
        Assert.InRange(Time.Now - began, 14, 17);
        // Who only flies straight on gets those in the middle, and each tenth of them counts for ten.
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.CoinsCollected) - before, 40, 285);
        // Control is already gone on the way down, so this one must not be counted either.
        Swipe();
        host.Until(() => Level.CurrentGameMode == GameMode.Default, 10, Frame60);
        Assert.Equal((way, 0, himself), (GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned),
            GameStateFlags.GetRunStatistic(StatId.CountSwipeLeft), Shown()));
        // The trail hung high over the road. A living coin up there would be one that never went
        // back to its pool.
        Assert.DoesNotContain(coins.AliveObjects, coin => coin.Node.Position.Y > 100);
        // The camera sees some of the road behind him, too.
        Assert.InRange(Level.ActiveBlocks[0].Position.Z, -10, -4);
        Assert.False(Level.energyController.paused);
        host.Until(() => Runner.MyTransform.Position.Z > 60, 20, Frame60);
        // The count goes on from its value before the flight: running up to 60 adds nearly that
        // much.
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned), way + 55, way + 61);

        static void Swipe() => Runner.HandleSwipeInput(-500, 0);
    }

    [Fact]
    public void Whom_he_chases_waits_for_him_on_the_road()
    {
        using TestHost host = Program.StartInMenu();
        Settings.Features!.Immortal = true;
        host.StartMission(9);
        // Counted on the road first, so that the same number can be asked for after landing.
        int drawn = Drawn();
        LaunchPad.Put(Lane.Middle, 12);
        host.Until(() => Flies, 20, Frame60);
        Assert.Equal(0, Drawn());
        // The first coin of the trail counts for ten.
        foreach (int worth in (int[])[10, 1])
        {
            int before = GameStateFlags.GetRunStatistic(StatId.CoinsCollected);
            host.Until(() => GameStateFlags.GetRunStatistic(StatId.CoinsCollected) > before, 10, Frame60);
            Assert.Equal(before + worth, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
        }
        host.Until(() => Level.CurrentGameMode == GameMode.Default, 60, Frame60);
        Assert.Equal(drawn, Drawn());

        static int Drawn()
        {
            List<Renderer> renderers = [];
            Level.missionObject!.Node.GetAllBelow(renderers);
            return renderers.Count(static part => part.Enabled);
        }
    }

    /// <summary>What stands for the player: the renderers that can be seen, by the part of his model that they hang on.</summary>
    private static string Shown()
    {
        List<Renderer> renderers = [];
        Runner.Visuals!.GetAllBelow(renderers);
        return string.Join(" ", renderers.Where(static part => part.Enabled && part is not ParticleSystem).Select(static part =>
        {
            // Climbs from the renderer to the node directly below Visuals, so a part with several
            // renderers is named once.
            Node node = part.Node;
            while (node.Parent != Runner.Visuals) node = node.Parent!;
            return node.Name;
        }).Distinct());
    }

    [Theory]
    // Back after a third of the way, which is shorter and takes less time than the whole.
    [InlineData("0 right, 0.12 left", Lane.Middle, 0.2f, 0.26f)]
    [InlineData("0 right, 0.5 left", Lane.Middle, 0.83f, 0.9f)]
    // On to a third lane: one after the other. There is none beyond.
    [InlineData("0 left, 0.5 right, 0.6 right, 0.7 right", Lane.Right, 1.18f, 1.28f)]
    public void Lane_changes_turn_back_or_wait(string swipes, Lane end, float least, float most)
    {
        using TestHost host = StartRun();
        // The second flight begins like the first, although that one ended at the side and with a wish.
        for (int flight = 0; flight < 2; flight++)
        {
            LaunchPad.Put(Lane.Middle, 12);
            host.Until(() => Flies, 20, Frame60);
            host.Run(0.1f, Frame60);
            double start = Time.Now;
            foreach (string[] swipe in swipes.Split(", ").Select(static swipe => swipe.Split(' ')))
            {
                // Times count from the start, not from the swipe before. In the last case the
                // swipe at 0.6 comes while the change begun at 0.5 is still under way.
                host.Until(() => Time.Now - start >= float.Parse(swipe[0], CultureInfo.InvariantCulture), step: Frame60);
                Runner.HandleSwipeInput(swipe[1] == "right" ? 500 : -500, 0);
            }
            // Gives the last swipe two frames to take effect. Asked at once, LaneChangeInProgress
            // could still be false.
            host.Run(2 * Frame60, Frame60);
            host.Until(() => !Flyer.LaneChangeInProgress, 3, Frame60);
            // A whole change takes about 0.37 seconds. Turned back at 0.12 he needs as long again,
            // 0.24 in all. Begun at 0.5, one change ends at 0.87 and two in a row at 1.24.
            Assert.InRange(Time.Now - start, least, most);
            Assert.Equal(LevelController.GetLaneXPos(end, 1), Runner.MyTransform.Position.X, 0.01f);
            // Near the end of the flight, so that it ends as described above. Swiped earlier, he
            // would simply carry the changes out.
            host.Until(() => Runner.MyTransform.Position.Z > 865, 40, Frame60);
            for (int i = 0; i < 2; i++) Runner.HandleSwipeInput(-500, 0);
            host.Until(() => Level.CurrentGameMode == GameMode.Default, 40, Frame60);
            Assert.Equal(CameraController.instance!.Middle, CameraController.instance.ActiveCamera);
        }
    }

    [Fact]
    public void A_flight_comes_to_its_end_whatever_comes_between()
    {
        // A fixed seed, so a failure comes back at the same moments.
        Rng random = new(5);
        using TestHost host = StartRun();
        string himself = Shown();
        Action<ItemAsset?>[] powerUps = [Collectable.StartSkill_FirstPerson, Collectable.StartSkill_Magnet, Collectable.StartSkill_DoubleCoins,
            Collectable.StartSkill_Pogostick];
        // Four power-ups and three kinds of interruption: in twelve flights each power-up meets
        // each of them once.
        for (int flight = 0; flight < 12; flight++)
        {
            powerUps[flight % 4](null);
            LaunchPad.Put(Lane.Middle, 12);
            host.Until(() => Level.CurrentGameMode == GameMode.SuperHero, step: Frame60);
            Assert.False(FirstPersonSkill.FirstPersonActive);
            // Steering lasts up to 17 seconds, so a wait of up to 21 can also end on the way up or
            // down.
            host.Run(random.Range(0f, 21f), Frame60);
            if (flight % 3 == 0) host.Press(Key.Escape);
            else if (flight % 3 == 1)
            {
                // Leaving the app and coming back has to open the pause menu, just as Escape does.
                host.Pause(true);
                host.Pause(false);
            }
            else
            {
                // Immortal only has to be off while the energy is taken. It is on again before he
                // runs on, or an obstacle could end the run.
                Settings.Features!.Immortal = false;
                Runner.ZeroEnergy(DeathCause.Collision);
                Settings.Features.Immortal = true;
                host.Await<UiCanvas_ContinueRun>().ContinueRunClicked();
            }
            if (flight % 3 < 2)
            {
                UiCanvas_PauseMenu pause = host.Await<UiCanvas_PauseMenu>();
                Vector3 place = Runner.MyTransform.Position;
                host.Run(2);
                // Two seconds behind the menu must not move him at all.
                Assert.Equal(place, Runner.MyTransform.Position);
                pause.closeButton_Clicked();
            }
            host.Until(() => Level.CurrentGameMode == GameMode.Default && Runner.BasicRunner.ControlState == ControlFlags.FullControl, 40, Frame60);
            float z = Runner.MyTransform.Position.Z;
            // Having control is not enough: he must really get on by another 20.
            host.Until(() => Runner.MyTransform.Position.Z > z + 20, 10, Frame60);
            Assert.Equal((himself, false, 1f, 1f), (Shown(), Level.energyController.paused, Time.Scale, Runner.ActiveController.SpeedUpModifier));
        }
    }
}
