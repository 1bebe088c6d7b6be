/*
 * Sends a runner over the ways between sites, stairs and gates, and checks that he arrives at the
 * right height, in control and running. StartRun opens a game with a fixed seed and an autopilot.
 * RunTo makes the site offer a single transition block until he is on it, and Arrive waits for the
 * end of the way and checks the state beyond it. TakeWay joins the two; tests that interfere on
 * the way call the parts themselves. IsLaneHeightChangeOngoing is the common sign of being on a
 * way, for stairs and gates alike.
 */
namespace Game.Tests;

/// <summary>Ways between sites that are more than a road.</summary>
public sealed class SiteWayTests
{
    private const float Frame60 = 1 / 60f;

    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Runner => Level.MainCharacterController;

    [Fact]
    public void He_runs_down_into_the_dig_halls_up_again_and_down_once_more()
    {
        using TestHost host = StartRun();
        // The order matters: a way must be among the transition blocks of the site where the one
        // before it ended. The halls lie at -12, the other sites at 0.
        TakeWay(host, BlockIdentifier.STREET_TR_Low_STO, Site.MiniScene_FossilMuseum, -12);
        TakeWay(host, BlockIdentifier.STORMD_TR_High_FRU, Site.MiniScene_SweetTown, 0);
        TakeWay(host, BlockIdentifier.FRUITM_TR_Low_STO, Site.MiniScene_FossilMuseum, -12);
    }

    [Fact]
    public void Who_takes_the_steps_at_the_side_is_seen_as_well_as_on_the_road()
    {
        using TestHost host = StartRun();
        // The autopilot would choose lanes of its own, while this test has to keep him on the
        // left.
        Runner.StopAutopilot();
        Action restore = OfferOnly(BlockIdentifier.STREET_TR_Low_STO);
        host.Until(() =>
        {
            // The change is asked for again in each frame, since the steps lie at the side and he
            // must be in that lane whenever they come.
            Runner.BasicRunner.ChangeLane(Lane.Left, false);
            return Runner.IsLaneHeightChangeOngoing;
        }, 120, Frame60);
        restore();
        // The sideways distance between camera and runner is taken as he enters the steps; a
        // second later the camera looking down must hold it within 0.1.
        float aside = Aside();
        host.Run(1, Frame60);
        Assert.Equal(CameraController.instance!.LookDown, CameraController.instance.ActiveCamera);
        Assert.Equal(aside, Aside(), 0.1f);

        static float Aside() => MainBase.ActiveCamera!.Node.Position.X - Runner.MyTransform.Position.X;
    }

    [Fact]
    public void He_falls_through_a_gate_into_another_site()
    {
        using TestHost host = StartRun();
        // The render queues of his materials are noted before the gate and must be the same
        // afterwards, in the same order. A renderer without a live material counts as 0.
        int[] queues = Queues();
        TakeWay(host, BlockIdentifier.STREET_TR_All_SPA, Site.Highway_SpaceStation, 0);
        // Nothing stays of the way: no picture over the run, and he is drawn like all else.
        Assert.Null(Scenes.Roots.FirstOrDefault(root => root.Name == "WormholeCanvas"));
        Assert.Equal(0, Runner.MainModel.Get<Renderer>()!.SortOrder);
        Assert.Equal(queues, Queues());

        static int[] Queues()
        {
            List<Renderer> renderers = [];
            Runner.Visuals!.GetAllBelow(renderers);
            return [.. renderers.Select(static part => part.SharedMaterial.Live()?.Queue ?? 0)];
        }
    }

    /// <summary>He jumps at the gate, comes down at once in front of it, or flies in on his scooter.</summary>
    [Theory]
    [InlineData("jump", 1.5f)]
    [InlineData("jump slide", 1.1f)]
    [InlineData("ride", 50)]
    public void Who_comes_through_the_air_stands_on_the_floor_beyond_the_gate(string how, float before)
    {
        using TestHost host = StartRun();
        MainBase.UserDataInstance.setFlag(SaveFlagId.StuntTutorialDone, true);
        Action restore = OfferOnly(BlockIdentifier.STREET_TR_All_SPA);
        // Until a gate has been built the distance is infinite, so the wait does not end too
        // early.
        host.Until(() => WayToGate() < before, 120, Frame60);
        Runner.StopAutopilot();
        BasicRunnerController runner = Runner.BasicRunner;
        // The ramp is put one unit ahead in his own lane, so he rides into the air and meets the
        // gate there.
        if (how == "ride") StuntTests.PutRamp(Runner.MyTransform.Position.Z + 1, runner.CurrentLane);
        else
        {
            runner.Jump(1);
            // Three frames lie between jump and slide, so that he is off the ground when the slide
            // brings him down.
            host.Run(3 * Frame60, Frame60);
            if (how == "jump slide") runner.Slide(1);
        }
        host.Until(() => Runner.IsLaneHeightChangeOngoing, 10, Frame60);
        restore();
        // This makes sure that he really enters the gate in the air; on the ground the case would
        // prove nothing.
        Assert.InRange(Runner.MyTransform.Position.Y, 0.1f, 9);
        // The gate moves him back to the start of a new road, so a Z below 1 shows that he is
        // through.
        host.Until(() => Runner.MyTransform.Position.Z < 1, 5, Frame60);
        while (Runner.IsLaneHeightChangeOngoing)
        {
            // He is checked in each frame until the way ends, because sinking through the floor or
            // hanging in the air could last only briefly.
            Assert.InRange(Runner.MyTransform.Position.Y, -0.01f, 1);
            host.Frame(Frame60);
        }
        Assert.Equal((false, MoveState.Running), (runner.IsRiding, runner.MovementState));
    }

    /// <summary>He moves again while the gate's picture still fades.</summary>
    [Theory]
    [InlineData(MoveState.Jumping)]
    [InlineData(MoveState.Sliding)]
    public void What_he_begins_as_he_leaves_a_gate_goes_on(MoveState move)
    {
        using TestHost host = StartRun();
        RunTo(host, BlockIdentifier.STREET_TR_All_SPA);
        Runner.StopAutopilot();
        // Between 4 and 5 units beyond the gate he can move again while the way is not yet over.
        // The move must still be going on when it ends.
        host.Until(() => Runner.MyTransform.Position.Z is > 4 and < 5, 10, Frame60);
        if (move == MoveState.Jumping) Runner.BasicRunner.Jump(1);
        else Runner.BasicRunner.Slide(1);
        host.Until(() => !Runner.IsLaneHeightChangeOngoing, 1, Frame60);
        Assert.Equal(move, Runner.BasicRunner.MovementState);
    }

    /// <summary>Whom he chases is on the steps, or beyond them, before he sets foot on them.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(19)]
    public void The_chased_one_takes_the_way_first(int mission)
    {
        using TestHost host = Program.StartInMenu();
        Settings.Features!.Immortal = true;
        // The lead stays as it is at first.
        MissionsAsset.Find(mission)!.targetMax = [9000, 9000, 9000];
        host.StartMission(mission);
        Runner.StartAutopilot();
        foreach ((BlockIdentifier way, float ground) in new[] { (BlockIdentifier.STREET_TR_Low_STO, -12f), (BlockIdentifier.STORMD_TR_High_FRU, 0) })
        {
            MissionObject chased = Level.missionObject!;
            // The height is noted before the runner reaches the steps. When he does, the chased
            // one must already be 4 to 13 units higher or lower, on a way that spans 12.
            float before = chased.Node.Position.Y;
            RunTo(host, way);
            Assert.InRange(MathF.Abs(chased.Node.Position.Y - before), 4, 13);
            host.Until(() => !Runner.IsLaneHeightChangeOngoing, 20, Frame60);
            host.Run(1, Frame60);
            // The chased one may float up to eight units above the new ground.
            Assert.InRange(chased.Node.Position.Y, ground - 0.5f, ground + 8);
        }
    }

    /// <summary>The factory has gates to the town and the station; both and the market have one to the factory.</summary>
    [Fact]
    public void He_travels_by_gates_alone()
    {
        using TestHost host = StartRun(Site.MiniScene_SweetTown);
        // This is one chain: each gate starts in the site to which the one before it led.
        TakeWay(host, BlockIdentifier.FRUITM_TRT_ALL_ROBOTF, Site.Highway_RobotFactory, 0);
        TakeWay(host, BlockIdentifier.ROBOTF_TRT_ALL_SPACES, Site.Highway_SpaceStation, 0);
        TakeWay(host, BlockIdentifier.SPACES_TRT_ALL_ROBOTF, Site.Highway_RobotFactory, 0);
        TakeWay(host, BlockIdentifier.ROBOTF_TRT_ALL_STREET, Site.MiniScene_MiniTown, 0);
        TakeWay(host, BlockIdentifier.STREET_TRT_ALL_ROBOTF, Site.Highway_RobotFactory, 0);
    }

    /// <summary>His energy runs out on the ramp: the way waits for him, also when he wins before he has quite got up.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_dies_on_a_ramp_between_sites_lives_on_below_it(bool wins)
    {
        using TestHost host = StartRun();
        RunTo(host, BlockIdentifier.STREET_TR_Low_STO);
        // At -3 he is on the ramp, well short of the floor at -12.
        host.Until(() => Runner.MyTransform.Position.Y < -3, step: Frame60);
        // StartRun made him immortal, which has to be off for the death to count and is on again
        // before he continues.
        Settings.Features!.Immortal = false;
        Runner.ActiveController.ChangeMovementState(MoveState.Dead);
        Runner.ZeroEnergy(DeathCause.MissionOutOfEnergy);
        host.Run(1, Frame60);
        // After a second he has hardly moved from -3, so the way stands still while he is dead
        // instead of carrying him down.
        Assert.InRange(Runner.MyTransform.Position.Y, -4, -3);
        Settings.Features.Immortal = true;
        Runner.ContinueRun();
        if (wins)
        {
            // 0.3 seconds after going on he is not yet fully up, and the win comes in between.
            host.Run(0.3f, Frame60);
            Runner.WinConditionReached(DeathCause.MissionTargetReached);
            // After a win only the end of the way is awaited, as Arrive would also ask for full
            // control and a further two seconds of running.
            host.Until(() => !Runner.IsLaneHeightChangeOngoing, 20, Frame60);
        }
        else Arrive(host, Site.MiniScene_FossilMuseum, -12);
    }

    /// <summary>The run is left at the worst moment, and the next one takes the same way.</summary>
    [Theory]
    [InlineData(BlockIdentifier.STREET_TR_All_SPA, 0.1f)]
    [InlineData(BlockIdentifier.STREET_TR_All_SPA, 0.5f)]
    [InlineData(BlockIdentifier.STREET_TR_Low_STO, 1)]
    public void A_run_that_ends_on_the_way_leaves_nothing_to_the_next(BlockIdentifier way, float seconds)
    {
        using TestHost host = StartRun();
        RunTo(host, way);
        // The times pick different moments of the way: two within the gate's passage and one on
        // the steps.
        host.Run(seconds, Frame60);
        Main.instance!.loadMenu("", GameState.MainMenu);
        host.Arrive();
        Assert.Null(Scenes.Roots.FirstOrDefault(root => root.Name == "WormholeCanvas"));
        // The same host goes on with a second run, so whatever static state the first one left
        // behind would show here.
        BeginRun(host);
        TakeWay(host, way, way == BlockIdentifier.STREET_TR_Low_STO ? Site.MiniScene_FossilMuseum : Site.Highway_SpaceStation,
            way == BlockIdentifier.STREET_TR_Low_STO ? -12 : 0);
    }

    private static TestHost StartRun(Site first = Site.MiniScene_MiniTown)
    {
        TestHost host = Program.StartInMenu();
        Main.RunSite = first;
        BeginRun(host);
        return host;
    }

    private static void BeginRun(TestHost host)
    {
        Settings.Features!.Immortal = true;
        // A fixed seed keeps the generated road the same from one test run to the next.
        Main.instance!.LevelGenerationSeed = 7;
        Main.instance.loadLevel();
        host.ArriveInRun();
        Runner.StartAutopilot();
    }

    private static void TakeWay(TestHost host, BlockIdentifier way, Site site, float ground)
    {
        RunTo(host, way);
        Arrive(host, site, ground);
    }

    /// <summary>Until he is there, the site has no other blocks.</summary>
    private static void RunTo(TestHost host, BlockIdentifier way)
    {
        Action restore = OfferOnly(way);
        // He may need long to reach the block, as what was already planned before the swap comes
        // first; hence the limit of 120 seconds.
        host.Until(() => Runner.IsLaneHeightChangeOngoing, 120, Frame60);
        // The template is changed in place, so without this the site would go on offering only the
        // way.
        restore();
    }

    /// <returns>What gives the site its other blocks back.</returns>
    private static Action OfferOnly(BlockIdentifier way)
    {
        SiteTemplate site = Level.CurrentSiteTemplate!;
        // Single throws unless exactly one transition block of the current site has this
        // identifier, so a way from another site fails here at once.
        BlockTemplate block = site.TransitionBlocks!.Blocks.Single(block => block.BlockIdentifier == way);
        // The first variable is the site's own array, the second a copy that keeps its contents
        // for later.
        BlockTemplate[] blocks = site.LevelBlockInfo.Blocks, all = [.. blocks];
        for (int i = 0; i < blocks.Length; i++)
            if (blocks[i].BlockType != BlockType.StartingBlock) blocks[i] = block;
        // The array itself is captured and not looked up again, so the right site is restored even
        // if the runner has meanwhile reached another.
        return () => all.CopyTo(blocks, 0);
    }

    private static float WayToGate()
    {
        List<LevelTrigger> triggers = [];
        Scenes.All(triggers);
        float z = Runner.MyTransform.Position.Z;
        // A gate he has already passed gives a negative distance and would be the smallest; with
        // no gate at all the result is positive infinity.
        return triggers.Where(static trigger => trigger.GlobalType == GlobalType.Trigger_SiteChangeTeleport)
            .Select(trigger => trigger.Node.Position.Z - z).DefaultIfEmpty(float.PositiveInfinity).Min();
    }

    private static void Arrive(TestHost host, Site site, float ground)
    {
        host.Until(() => !Runner.IsLaneHeightChangeOngoing, 20, Frame60);
        // The rotation must be exactly the identity, so a way that turns him has to set him
        // straight again.
        Assert.Equal((site, ground, Quaternion.Identity), (Level.CurrentSite, LevelController.GetGroundYPos(), Runner.MyTransform.Rotation));
        Assert.Equal((ControlFlags.FullControl, true), (Runner.BasicRunner.ControlState, Runner.BasicRunner.CollidedOnThisFrame < 1));
        float z = Runner.MyTransform.Position.Z;
        host.Run(2, Frame60);
        // In two seconds he must cover 26 to 60 units, 13 to 30 a second, which shows that he
        // truly runs on and is not stuck or moved by a jump in position.
        Assert.InRange(Runner.MyTransform.Position.Z, z + 26, z + 60);
        // Three units of room above the ground allow for what the autopilot does; below the ground
        // there is none.
        Assert.InRange(Runner.MyTransform.Position.Y, ground, ground + 3);
    }
}
