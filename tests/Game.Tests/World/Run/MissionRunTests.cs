/*
 * Plays missions from the menu to the result screen and checks stars, pay and whom the runner
 * chases. Start prepares the save and the seed, and RunToResult then plays for the runner,
 * answering lessons and gathering targets until the result appears. Tests that need a certain
 * moment wait for it themselves and keep him invulnerable. Targets in a Mission have to be changed
 * before Start, so that the run begins with them.
 */
namespace Game.Tests;

/// <summary>Missions from the menu to their result, with what their roads offer.</summary>
public sealed class MissionRunTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu();
    /// <summary>They fly to the display for a while, where they must not be met again.</summary>
    private readonly HashSet<int> collected = [];

    private static GUIPanels Panels => GUIPanels.instance!;
    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Player => Level.MainCharacterController;

    public void Dispose() => host.Dispose();

    /// <summary>Short targets; what the missions look for has to lie on their roads as it does in the game.</summary>
    [Theory]
    [MemberData(nameof(Story))]
    public void Every_mission_can_be_won(int index)
    {
        Mission mission = MissionsAsset.Find(index)!;
        MissionType type = ResLoad.instance!.missionsInfoAsset.GetMissionType(mission.MissionGoal);
        // One value per star. Letters need just one each, as the target strings are set to single
        // letters below.
        mission.targetMax = type is MissionType.Run ? [50, 100, 150] : type is MissionType.Collect_Letters ? [1, 1, 1] : [1, 2, 3];
        (mission.TargetString1, mission.TargetString2, mission.TargetString3) = ("A", "B", "C");
        Start(index);
        Assert.Equal(mission.IsChase, Level.missionObject != null);
        RunToResult(120);
        Assert.Equal(3, mission.completion);
        // Whoever was chased must be out of sight by the time the result is shown.
        Assert.True(Level.missionObject == null || !Level.missionObject.Node.Active);
    }

    public static TheoryData<int> Story => [.. Enumerable.Range(0, 30)];

    /// <summary>With the targets that players get, and the road that leads to them.</summary>
    [Theory]
    [InlineData(14)]
    [InlineData(21)]
    [InlineData(25)]
    [InlineData(27)]
    public void The_third_star_is_within_reach_and_pays(int index)
    {
        Start(index);
        RunToResult(240);
        Assert.Equal(3, MissionsAsset.Find(index)!.completion);
        UserValueStore saved = MainBase.UserDataInstance;
        // Read after the result, so that only the pay for the claim is measured.
        int coins = saved.getInt(SaveItemId.Coins);
        Assert.True(DataHandler.instance!.TryClaimMission(index, silent: true));
        Assert.True(saved.getInt(SaveItemId.Coins) >= coins + 500);
    }

    [Fact]
    public void A_lost_chase_begins_anew_with_its_whole_lead()
    {
        // The first target is far beyond the 200 at which he falls, so the chase is lost without a
        // star.
        MissionsAsset.Find(9)!.targetMax = [400, 700, 1000];
        Start(9);
        MissionObject balloon = Level.missionObject!;
        float lead = Lead(balloon);
        Player.SetInvulnerable(1000);
        host.Until(() => balloon.distanceRun > 200, 40);
        // He has gained at least 10 by now, but has not caught up. Otherwise the whole lead at the
        // end would prove nothing.
        Assert.InRange(Lead(balloon), 2, lead - 10);
        // Takes the energy only. The check below is what makes him die of it.
        Level.energyController.ProcessFallingOffTrackEnergyLoss();
        Assert.True(Player.ActiveController.CheckCollisionEnergyDeath());
        host.Until(() => Panels.isPanelActive(PanelId.UiCanvas_GameOver), 30);
        host.Run(3);
        UiCanvas_GameOver result = Panels.GetInstance<UiCanvas_GameOver>()!;
        Assert.True(result.TryAgainRect.Node.Active);
        // He fell soon after 200, which is held against the first target.
        Assert.Matches("^2[0-9][0-9]/400$", result.TryAgainRect_ProgressText.Text);
        Assert.EndsWith("_Lost", result.Figure.Sprite!.Name, StringComparison.Ordinal);
        result.RunClicked();
        // The new run has another level, so the instance is looked up on every frame until it is
        // ready.
        host.Until(() => Panels.isPanelActive(PanelId.UiCanvas_GamePlay) && LevelController.instance.Live()?.InitializeDone == true, 60);
        Assert.Equal(0, MissionsAsset.Find(9)!.completion);
        Assert.Equal(lead, Lead(Level.missionObject!), 1f);
    }

    [Fact]
    public void After_a_star_the_chase_goes_on()
    {
        // The first target comes early and the next ones far behind it, so the run goes on after
        // one star.
        MissionsAsset.Find(9)!.targetMax = [100, 400, 700];
        Start(9);
        Player.SetInvulnerable(1000);
        host.Until(() => MissionsAsset.Find(9)!.completion == 1, 20);
        float caughtUp = Lead(Level.missionObject!);
        host.Run(3);
        // In three seconds the chased one must have drawn ahead again by at least 8, though not
        // out of reach.
        Assert.InRange(Lead(Level.missionObject!), caughtUp + 8, 30);
    }

    [Theory]
    [InlineData(6)]
    [InlineData(19)]
    public void A_ferret_looks_where_it_runs(int index)
    {
        Start(index);
        Player.SetInvulnerable(1000);
        MissionObject ferret = Level.missionObject!;
        // Room for one collider, so a frame adds at most 1 and the sum counts frames, not
        // obstacles.
        Collider?[] met = new Collider?[1];
        int framesInside = 0;
        while (ferret.distanceRun < 500)
        {
            host.Frame(1 / 60f);
            // Once on his way he must have finished the act with the sack.
            Assert.False(ferret.distanceRun > 1 && ferret.animator!.State().Is("MoneySack"));
            // A small ball at the height of his body, which touches only what he really runs into.
            framesInside += Physics.OverlapSphere(ferret.Node.Position + new Vector3(0, 0.9f, 0), 0.3f, LayerIds.LayerMask_Obstacle, met);
        }
        // He may graze a stand. One who doesn't look spends more than eighty frames in them.
        Assert.InRange(framesInside, 0, 25);
    }

    [Fact]
    public void The_thief_takes_his_sack_before_the_open_door_and_no_coins_hide_him()
    {
        // Starts the mission by hand instead of through Start, because the moment of arrival,
        // before he runs, is what counts here.
        DataHandler.instance!.SelectedMissionIndex = 6;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)PlayMode.mission));
        host.Until(() => LevelController.instance.Live()?.HasArrived == true, 20);
        MissionObject thief = Level.missionObject!;
        AnimatorState act = thief.animator!.State();
        Assert.True(act.Is("MoneySack") && act.NormalizedTime < 0.1f);
        // Coins may lie beyond the thief, but none between him and the start.
        Assert.DoesNotContain(Level.DictObjectPools[LaneObjectType.Collectable_Coin].AliveObjects,
            coin => coin.Node.Position.Z < thief.Node.Position.Z);
        host.ArriveInRun();
        Assert.True(thief.animator.State().Is("Run"));
    }

    [Fact]
    public void Each_target_of_a_timed_mission_brings_one_star()
    {
        Mission mission = MissionsAsset.Find(5)!;
        mission.targetMax = [3, 6, 9];
        Start(5);
        Player.SetInvulnerable(1000);
        for (int star = 1; star < 3; star++)
        {
            // Looks one second after each target: at 4 seconds for the first star and at 7 for the
            // second, both before the next one is due at 6 or 9.
            host.Until(() => mission.completion > 0 && GameStateFlags.GetRunStatistic(StatId.SecondsRunned) >= 3 * star + 1, 20);
            Assert.Equal(star, mission.completion);
        }
    }

    [Fact]
    public void Who_finds_no_water_does_not_get_far()
    {
        Start(5);
        Player.SetInvulnerable(1000);
        // He runs past the water without getting any, so the battery alone sets how long he lasts.
        Settings.Features!.IgnoreCollectables = true;
        host.Until(() => Player.State == PlayerState.Dead, 30);
        Assert.InRange(GameStateFlags.GetRunStatistic(StatId.SecondsRunned), 18, 21);
        Assert.Equal(0, MissionsAsset.Find(5)!.completion);
    }

    private void Start(int index)
    {
        // Marks the first collision and the tutorial as done, so that neither lesson breaks into
        // the run.
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        TutorialSystem.instance!.Done();
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        // A road on which he need not crouch, and on which ramps stand in his lane.
        Main.instance!.LevelGenerationSeed = 9;
        host.StartMission(index);
    }

    /// <summary>
    /// The condition given to Until also plays the game, once per check. Lessons that wait for a
    /// swipe come first, since Escape would not answer them. Targets are gathered only when no
    /// lesson is open and the run is not already ending.
    /// </summary>
    private void RunToResult(float limit)
    {
        host.Until(() =>
        {
            // Nobody steers him past the obstacles, and he has long arms. Stunts end his protection.
            if (!Player.IsInvulnerable) Player.SetInvulnerable(1000);
            // What he sees for the first time is explained to him, and his first flight asks for moves.
            if (TutorialSystem.instance.Live() is { waitForSwipe: SwipeType.Left or SwipeType.Right } lesson)
                host.Press(lesson.waitForSwipe == SwipeType.Left ? Key.Left : Key.Right);
            else if (Panels.isPanelActive(PanelId.UiCanvas_Tutorial)) host.Press(Key.Escape);
            else if (!Level.RunEnding) CollectTargets();
            return Panels.isPanelActive(PanelId.UiCanvas_GameOver);
        }, limit);
    }

    /// <summary>
    /// Positive as long as the chased one is ahead of the runner.
    /// </summary>
    private static float Lead(MissionObject chased) => chased.Node.Position.Z - Player.MyTransform.Position.Z;

    /// <summary>
    /// Takes the targets beside the runner, whatever their lane or height, since only the distance
    /// along the road is compared. Missions without such a target, or whose target has no pool, are
    /// left to the running alone.
    /// </summary>
    private void CollectTargets()
    {
        LaneObjectType type = ResLoad.instance!.GetCurrentMissionTargetType();
        if (type == LaneObjectType.None || !Level.DictObjectPools.TryGetValue(type, out ObjectPool? pool)) return;
        // Works on a copy, because collecting can change the pool's list during the loop. Add
        // returns false for an id that was taken before, so a target still flying to the display
        // is not counted twice.
        foreach (PoolItem item in pool.AliveObjects.ToArray())
            if (item.Node.ActiveInTree && MathF.Abs(item.Node.Position.Z - Player.MyTransform.Position.Z) < 1 && collected.Add(item.InstanceId))
                item.Node.Get<Collectable>()!.CollectedByPlayer();
    }
}
