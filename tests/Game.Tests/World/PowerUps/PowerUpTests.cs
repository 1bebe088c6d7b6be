/*
 * Picks up power-ups in a real free run and checks that each works for its time and then leaves no
 * trace. The constructor starts the run with a fixed seed and makes the runner immortal, so that
 * no obstacle ends a test early. PickUp executes an item's skills directly, without an object on
 * the road. Look writes what power-ups change into one string, and most tests compare this string
 * before, during and after. The waits are chosen around the normal duration of eight seconds.
 */
namespace Game.Tests;

/// <summary>What a power-up changes in a run, and that it all goes back.</summary>
public sealed class PowerUpTests : IDisposable
{
    private static readonly GlobalType[] Kinds =
    [
        GlobalType.Skill_Magnet, GlobalType.Skill_DoubleCoins, GlobalType.Skill_FirstPerson, GlobalType.Skill_Pogostick,
        GlobalType.Skill_SuperPowers,
    ];

    private readonly TestHost host = Program.StartInMenu();

    public PowerUpTests()
    {
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        host.Await<UiCanvas_Home>();
        // Must be set before the run is started, since the road is generated from it.
        Main.instance!.LevelGenerationSeed = 7;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)PlayMode.free_run));
        host.ArriveInRun();
        host.Await<UiCanvas_GamePlay>();
        Settings.Features!.Immortal = true;
    }

    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Runner => Level.MainCharacterController;
    private static Node Badges => Level.energyController.gameplayCanvas!.PowerUpIndicatorsHolder;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(GlobalType.Skill_Magnet)]
    [InlineData(GlobalType.Skill_DoubleCoins)]
    [InlineData(GlobalType.Skill_FirstPerson)]
    [InlineData(GlobalType.Skill_Pogostick)]
    [InlineData(GlobalType.Skill_SuperPowers)]
    public void It_is_seen_for_as_long_as_it_lasts_and_leaves_nothing(GlobalType kind)
    {
        string before = Look();
        PickUp(kind);
        host.Run(0.5f);
        string during = Look();
        Assert.NotEqual(before, during);
        Assert.Equal(1, Badges.ChildCount);
        // Taken half a second after the pick-up, to be compared with the fill at the same age
        // after the second one.
        float full = Badges.Child(0).Get<PowerUpIndicator>()!.PowerUpIcon.Fill;
        host.Run(5);
        Assert.Equal(during, Look());
        // Once more: the time begins anew, and there is still one of everything.
        PickUp(kind);
        host.Run(0.5f);
        Assert.Equal(full, Badges.Child(0).Get<PowerUpIndicator>()!.PowerUpIcon.Fill, 0.05f);
        // Now 7.5 seconds have passed since the second pick-up and 13 since the first. It can
        // still be on only if its time began anew. The next wait leads to 9 seconds, beyond its
        // end.
        host.Run(7);
        Assert.Equal(during, Look());
        host.Run(1.5f);
        Assert.Equal(before, Look());
        // The executer must have let go of the activation too, not only the visible things.
        Assert.Empty(Main.instance!.skillExecuter.itemAssetActivations);
    }

    /// <summary>Round corners and into other places, with up to five at once.</summary>
    [Fact]
    public void Whatever_comes_on_the_road_nothing_is_left_over()
    {
        string before = Look();
        Level.unlockedSitesFlag = SiteMask.Any;
        Runner.StartAutopilot();
        int turns = 0;
        // Goes on until both are reached: two turns and a distance of 3000.
        for (int i = 0; turns < 2 || Runner.MyTransform.Position.Z < 3000; i++)
        {
            // One pick-up every 100 frames, in the order of Kinds: frame 0 brings the magnet,
            // frame 400 the super powers, frame 500 the magnet again. At this pace the earlier
            // ones are still on when the next begins.
            if (i % 100 == 0) PickUp(Kinds[i / 100 % Kinds.Length]);
            // Looks 12 ahead, so that the key is pressed before he reaches the junction. Where he
            // could go both ways he goes left.
            Block? ahead = Level.GetBlockFromPositionZ(Runner.MyTransform.Position.Z + 12, false);
            if (ahead.Live() is { MyBlockPromise.MyJunction: not null } block)
                host.Press(block.MyBlockTemplate.BlockType == BlockType.Junction_Right ? Key.Right : Key.Left);
            else host.Frame(Track.Frame60);
            if (!Level.RotatingWithJunction) continue;
            turns++;
            // Waits until the turn is over, so that it is counted once and not in each of its
            // frames.
            host.Until(static () => !Level.RotatingWithJunction, 10, Track.Frame60);
        }
        // He would go on collecting.
        Settings.Features!.IgnoreCollectables = true;
        // Longer than the eight seconds, so whatever was picked up last has ended as well.
        host.Run(9, Track.Frame60);
        Assert.Equal(before, Look());
    }

    [Fact]
    public void Who_takes_off_with_all_of_them_lands_without()
    {
        string before = Look();
        foreach (GlobalType kind in Kinds) PickUp(kind);
        LaunchPad.Put(Lane.Middle, 12);
        host.Until(static () => Level.CurrentGameMode == GameMode.SuperHero, step: Track.Frame60);
        host.Run(0.5f);
        // A flight has cameras of its own.
        Assert.Equal((false, 4), (FirstPersonSkill.FirstPersonActive, Badges.ChildCount));
        host.Until(static () => Level.CurrentGameMode == GameMode.Default, 60, Track.Frame60);
        Settings.Features!.IgnoreCollectables = true;
        host.Run(9, Track.Frame60);
        // The comparison also shows that the flight itself has left nothing behind.
        Assert.Equal(before, Look());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_takes_goggles_and_takes_off_in_one_frame_is_seen_flying(bool hasSome)
    {
        Node pad = LaunchPad.Put(Lane.Middle, 12).Node;
        // Two ways to the same clash. Either he wears goggles already and gets another pair just
        // after take-off, or his first pair lies on the pad itself, so that he touches both
        // together.
        if (hasSome) PickUp(GlobalType.Skill_FirstPerson);
        else
        {
            PoolItem goggles = Level.DictObjectPools[LaneObjectType.Collectable_FirstPerson].Take(activate: true).GetItem()!;
            goggles.Node.Position = pad.Position;
            ThingsParade.PutInPlay(goggles, Level.GetBlockFromPositionZ(pad.Position.Z, false)!, moves: false);
        }
        host.Until(static () => Level.CurrentGameMode == GameMode.SuperHero, step: Track.Frame60);
        if (hasSome) PickUp(GlobalType.Skill_FirstPerson);
        host.Run(0.5f);
        CameraController cameras = CameraController.instance!;
        // No badge may be left, so the goggles must not merely be hidden until he lands: they are
        // over, and the flight's camera stays.
        Assert.Equal((0, false), (Badges.ChildCount, cameras.ActiveCamera == cameras.FirstPersonRunning));
    }

    [Fact]
    public void A_bonus_of_the_run_makes_its_own_power_up_last_longer()
    {
        // Has to be in place before the pick-up, which is when the duration is read.
        Main.instance!.RuntimeStatisticsValues.CurrentRunBonus = new ActiveRunBonus(RunBonusType.MagnetDuration, 2);
        PickUp(GlobalType.Skill_Magnet);
        PickUp(GlobalType.Skill_SuperPowers);
        host.Run(9);
        // The bonus doubles the magnet's 8 seconds to 16, so it is still on after 9. The super
        // powers have no part in it and are over. At 16.5 seconds the magnet has ended too.
        Assert.Equal((true, false), (MagnetSkill.MagnetActive, SuperPowersSkill.SuperPowersActive));
        host.Run(7.5f);
        Assert.False(MagnetSkill.MagnetActive);
    }

    [Fact]
    public void A_power_up_that_no_bonus_makes_longer_lasts_as_long_as_its_level()
    {
        Plain skill = new();
        ItemAsset item = SkillStage.Item(skill);
        // A real kind is needed, since the duration is looked up by it. The magnet at its present
        // level gives 8.
        item.globalType = GlobalType.Skill_Magnet;
        Collectable.ExecuteItemAssetSkills(item);
        host.Frame();
        Assert.Equal(8, skill.Duration);
    }

    /// <summary>
    /// The least a timed skill can be: it names no bonus, reads its duration and ends, which leaves
    /// the duration to be checked.
    /// </summary>
    private sealed class Plain : TimedSkill
    {
        protected override bool IsOn { get; set; }
        protected override RunBonusType LongerBy => RunBonusType.None;

        protected override IEnumerator<Wait> Work(GameSkillData activation)
        {
            // The body of an iterator runs only when it is first advanced, not when Work is
            // called.
            ReadDuration(activation);
            yield break;
        }
    }

    [Fact]
    public void Standing_time_costs_nothing_of_it()
    {
        PickUp(GlobalType.Skill_SuperPowers);
        host.Run(1);
        Main.instance!.SetTimescale(0, true);
        // Were standing time counted, 1 + 20 + 6 seconds would be far beyond the end. Without it
        // only 7 of the 8 have passed.
        host.Run(20);
        Main.instance.SetTimescale(1, true);
        host.Run(6);
        Assert.True(SuperPowersSkill.SuperPowersActive);
    }

    [Fact]
    public void Who_sees_through_the_runners_eyes_is_there_where_he_is_in_each_frame()
    {
        PickUp(GlobalType.Skill_FirstPerson);
        CameraController cameras = CameraController.instance!;
        host.Run(1);
        for (int i = 0; i < 40; i++)
        {
            // Frames of very different length would show a camera that follows one frame late.
            host.Frame(i % 2 == 0 ? 0.01f : 0.04f);
            if (i == 10) host.Press(Key.Down);
            // Neither do his eyes leap with his body.
            if (i == 30) Runner.Model.MoveBody(Runner.MyTransform.Position + new Vector3(0, 0, 4), 0.2f);
            bool slides = cameras.ActiveCamera == cameras.FirstPersonSliding;
            Vector3 eyes = Runner.MyTransform.Position + Runner.Model.Gap + (slides ? cameras.FirstPersonSlidingPos : cameras.FirstPersonRunningPos);
            Assert.Equal(eyes, cameras.ActiveCamera!.Node.Position);
            // Nor does the picture fall back while it sinks to him.
            Assert.InRange(Vector3.Distance(cameras.mainCamera.Node.Position, eyes), 0, 1);
        }
        // He gets up also when a slide ends at something beside him.
        host.Press(Key.Down);
        host.Run(0.1f, Track.Frame60);
        // Any object of the last block will do, for only the collision itself matters. It breaks
        // off the slide that has just begun.
        Runner.BasicRunner.SideCollision(Level.ActiveBlocks[^1].Block!.MyLaneObjects.First(static thing => thing != null)!);
        host.Run(0.1f, Track.Frame60);
        Assert.Equal(cameras.FirstPersonRunning, cameras.ActiveCamera);
        // Walls have cameras of their own. Behind them the player sees the road through his eyes again.
        cameras.ActivateWallRunMiddleCamera();
        // Enabling the basic runner again is what happens after a wall run. It has to choose the
        // first-person camera while the goggles last.
        Runner.BasicRunner.OnEnableController(0);
        Assert.Equal(cameras.FirstPersonRunning, cameras.ActiveCamera);
    }

    [Fact]
    public void Who_dies_while_one_sees_through_his_eyes_is_seen()
    {
        PickUp(GlobalType.Skill_FirstPerson);
        host.Run(0.5f);
        Camera picture = CameraController.instance!.mainCamera;
        // The shift binds more tightly than the &, so this tests the runner's own layer bit. His
        // body isn't drawn while one looks out of it.
        Assert.Equal(0, picture.Mask & 1 << LayerIds.layer_MainCharacter);
        // The constructor has made him immortal, and then he could not die here.
        Settings.Features!.Immortal = false;
        Level.energyController.ProcessFallingOffTrackEnergyLoss();
        Assert.True(Runner.ActiveController.CheckCollisionEnergyDeath());
        host.Run(1);
        Assert.NotEqual(0, picture.Mask & 1 << LayerIds.layer_MainCharacter);
    }

    [Fact]
    public void What_only_springs_can_reach_stays_for_who_is_still_on_his_way_up()
    {
        Block last = Level.ActiveBlocks[^1].Block!;
        LaneObject prize = new Node("Prize").Add<LaneObject>();
        (prize.MyBlock, prize.spawnGroup) = (last, PowerupSpawnGroupType.TrickyJumpHealthCollectable);
        // Entered by hand in the block's list of things that may be hidden, which is where the
        // level's check finds it.
        last.HidableCollectables.Add(prize);
        PickUp(GlobalType.Skill_Pogostick);
        host.Until(static () => PogostickSkill.PogostickActive);
        host.Until(static () => !PogostickSkill.PogostickActive, 20);
        // The end of the springs alone must not hide the prize, since he may be in the air and on
        // his way to it. The level's check hides it afterwards.
        Assert.True(prize.Node.Active);
        Level.CheckHidableCollectablesVisibility(null);
        Assert.False(prize.Node.Active);
    }

    [Fact]
    public void At_the_top_of_a_high_jump_the_runner_is_in_the_picture()
    {
        Runner.StartAutopilot();
        PickUp(GlobalType.Skill_Pogostick);
        host.Run(0.5f);
        float top = 0;
        for (int i = 0; i < 5; i++)
        {
            host.Press(Key.Up);
            for (int frame = 0; frame < 80; frame++)
            {
                host.Frame(Track.Frame60);
                // His last jump outlasts the springs.
                if (i == 4 && frame == 10) Skill(GlobalType.Skill_Pogostick).Elapsed = float.PositiveInfinity;
                Vector3 head = Runner.MyTransform.Position + new Vector3(0, 1.6f, 0), feet = Runner.MyTransform.Position;
                top = MathF.Max(top, feet.Y);
                // Head and feet are checked in every frame, each with a small margin to the edge
                // of the picture where it could leave.
                Assert.InRange(CameraController.instance!.mainCamera.ToViewport(head).Y, 0, 0.9f);
                Assert.InRange(CameraController.instance.mainCamera.ToViewport(feet).Y, 0.02f, 1);
            }
        }
        // Shows that he really jumped high. With ordinary jumps the checks above would say little.
        Assert.InRange(top, 5, 9);
    }

    /// <summary>
    /// This is the skill object inside the item's asset, the same one that a pick-up runs, so a
    /// change to Elapsed reaches the running skill.
    /// </summary>
    private static GameSkill Skill(GlobalType kind) => (GameSkill)ResLoad.instance!.FindItemAsset(kind)!.SkillGroups[0].Skills[0];
    private static void PickUp(GlobalType kind) => Collectable.ExecuteItemAssetSkills(ResLoad.instance!.FindItemAsset(kind)!);

    /// <summary>All that power-ups change.</summary>
    private static string Look()
    {
        CameraController cameras = CameraController.instance!;
        bool eyes = cameras.ActiveCamera == cameras.FirstPersonRunning;
        bool[] flags =
        [
            MagnetSkill.MagnetActive, DoubleCoinsSkill.DoubleCoinsActive, FirstPersonSkill.FirstPersonActive,
            PogostickSkill.PogostickActive, SuperPowersSkill.SuperPowersActive, SuperHeroSkill.SuperHeroActive,
        ];
        return string.Join(' ', flags.Select(static flag => flag ? 1 : 0)) + $" badges {Badges.ChildCount} eyes {eyes} " +
            $"mask {cameras.mainCamera.Mask:X} cut {cameras.mainCamera.Near > 0.5f} clear {cameras.mainCamera.Clear} coins {Level.CoinMaterial!.MainTexture!.Name} " +
            $"back {Runner.BackpackBone!.ChildCount} around {Runner.MyTransform.ChildCount} springs {Runner.ItemHighJumpLeft!.Node.Active}";
    }
}
