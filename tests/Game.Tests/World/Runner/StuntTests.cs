/*
 * Drives the scooter ride frame by frame in a hosted game and checks its phases, its picture, its
 * lessons and what is left of it afterwards. Some tests ride on a Track, an endless road with a
 * ramp put on it by PutRamp; others start a mission and meet its ramps there. Player and Camera go
 * through the running level, so a Track or a TestHost has to be started before they are read.
 * Several tests take State before a ride and compare it with the same text when the ride is over.
 */
namespace Game.Tests;

/// <summary>Rides on the scooter, from the ramp of the small town to the ground.</summary>
public sealed class StuntTests
{
    /// <summary>
    /// Where the first ramp stands along the road. Track sets him down at z 0, so he has 20 units
    /// to run before he reaches it.
    /// </summary>
    private const float Foot = 20;

    /// <summary>
    /// Looked up anew at each use, because each test opens a level of its own and a kept reference
    /// would point into an earlier one.
    /// </summary>
    private static MainCharacterController Player => LevelController.instance!.MainCharacterController;
    private static TargetFollower Camera => LevelController.instance!.RunningCameraDolly;

    /// <summary>
    /// The speed is the number of speed increases already counted, not a velocity. With 4 of them
    /// the same ride has to carry him 100 to 155 units from the foot instead of 60 to 110.
    /// </summary>
    [Theory]
    [InlineData(0, 60, 110)]
    [InlineData(4, 100, 155)]
    public void A_ride_leads_up_through_a_trick_and_a_flight_and_down_again(int speed, float nearest, float farthest)
    {
        using Track track = WithRamp(speed);
        string before = State(track);
        List<StuntPhase> phases = [];
        float last = 0, highest = 0;
        // Riding alone will not do as a condition: at z 0 he is not riding yet, and the loop would
        // end before its first frame.
        while (track.Position.Z < Foot || track.Runner.IsRiding)
        {
            track.Frame();
            // Only a change of phase is noted, so a hundred frames of None give one entry. It is
            // read before the loop looks at IsRiding again, which brings the closing None into the
            // list.
            if (phases.Count == 0 || phases[^1] != track.Runner.StuntState) phases.Add(track.Runner.StuntState);
            // Bounds the change of height in one frame of 1/60 second, so a sudden leap of his
            // position fails even if the ride ends well. A fall of 0.6 a frame is 36 units a
            // second.
            Assert.InRange(track.Position.Y - last, -0.6f, 0.4f);
            last = track.Position.Y;
            highest = MathF.Max(highest, last);
            // He is never far from the middle of the picture.
            Assert.InRange(last - Camera.Node.Position.Y, -2, 4.5f);
        }
        Assert.Equal([StuntPhase.None, StuntPhase.OnStuntRamp, StuntPhase.PerformingStunt, StuntPhase.StuntFly, StuntPhase.None], phases);
        Assert.InRange(highest, 8, 9);
        Assert.InRange(track.Position.Z - Foot, nearest, farthest);
        Assert.Equal(1, GameStateFlags.GetRunStatistic(StatId.StuntsPerformed));
        // He is still invulnerable right after landing, and State records that. Hence the
        // comparison waits another 1.5 seconds.
        Assert.True(Player.IsInvulnerable);
        track.Run(1.5f);
        Assert.Equal(before, State(track));
    }

    [Theory]
    [InlineData("left", Foot - 2)]
    [InlineData("left", Foot - 0.7f)]
    [InlineData("right", Foot - 1)]
    public void Who_changes_his_mind_at_the_foot_of_the_ramp_rides_or_runs_but_not_both(string move, float where)
    {
        using Track track = WithRamp(0);
        // Stops at the first frame at or beyond the place, so he may be a little nearer to the
        // ramp than the number says.
        track.RunTo(where);
        track.Do(move);
        track.Run(0.5f);
        float x = track.Position.X;
        // On the ramp he has to be in its middle lane, at x 0; on foot, in the middle of the lane
        // he counts as his own. A place between two lanes fails either way.
        Assert.Equal(track.Runner.IsRiding ? 0 : LevelController.GetLaneXPos(track.Runner.CurrentLane, 1), x, 0.01f);
    }

    /// <summary>The camera comes down through the height at which he has missed them.</summary>
    [Fact]
    public void Coins_of_a_flight_stay_out_of_the_cameras_way()
    {
        using TestHost host = Program.StartInMenu();
        // This test answers no lessons, so the tutorial has to count as done before the mission
        // starts.
        MainBase.UserDataInstance.setFlag(SaveFlagId.StuntTutorialDone, true);
        // A long flight gives time for many changes of lane among the coins.
        LaneObject.General.stuntVehicleSettings.stuntFlyDuration = 4;
        Main.instance!.LevelGenerationSeed = 1;
        host.StartMission(4);
        BasicRunnerController runner = Player.BasicRunner;
        host.Until(() => runner.IsRiding, 10, Track.Frame60);
        ObjectPool coins = LevelController.instance!.DictObjectPools[LaneObjectType.Collectable_Coin];
        for (int frame = 0; runner.IsRiding; frame++)
        {
            // Left at frames 0, 40 and 80, right at 20, 60 and 100: he crosses over every third of
            // a second and draws the camera along.
            if (frame % 40 == 0) runner.MoveLeft(1);
            else if (frame % 40 == 20) runner.MoveRight(1);
            host.Frame(Track.Frame60);
            Vector3 camera = MainBase.ActiveCamera!.Node.Position;
            // Coins that are alive but not active in the tree are let through, however near they
            // are.
            Assert.All(coins.AliveObjects, coin => Assert.False(coin.Node.ActiveInTree && Vector3.Distance(coin.Node.Position, camera) < 1.5f));
        }
        // The check above also passes when there are no coins. Some must have been collected, or
        // the flight has shown nothing.
        Assert.NotEqual(0, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
    }

    [Fact]
    public void Who_has_learnt_all_tricks_shows_each_of_them()
    {
        using Track track = WithRamp(0);
        // Keeps the rides short, as up to 40 of them may be needed.
        LaneObject.General.stuntVehicleSettings.stuntFlyDuration = 0.1f;
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        Stunt[] tricks = characters.GetStunts(Player.currentCharacter);
        foreach (Stunt trick in tricks)
            MainBase.UserDataInstance.setInt(characters.GetStuntSaveValue(Player.currentCharacter, trick.StuntType), 1);
        HashSet<int> shown = [];
        // Which trick comes is not set here, so he rides until as many different ones have been
        // seen as there are, or 40 rides are over. Repeats vanish in the set.
        for (int ride = 0; ride < 40 && shown.Count < tricks.Length; ride++)
        {
            track.Hands.Until(() => track.Runner.StuntState == StuntPhase.StuntFly, 20, Track.Frame60);
            // Read while he flies, before the end of the ride can change the animator's value.
            shown.Add(Player.MyAnimator.GetInt("StuntType"));
            track.Hands.Until(() => !track.Runner.IsRiding, 20, Track.Frame60);
            PutRamp(track.Position.Z + 5, track.Runner.CurrentLane);
        }
        // The loop only counts values, so a wrong number would end it too. Here they have to be
        // exactly 0, 1, 2 and so on, without a gap.
        Assert.Equal(Enumerable.Range(0, tricks.Length), shown.Order());
    }

    [Fact]
    public void The_first_flight_of_all_leaves_time_to_learn()
    {
        using TestHost host = StartFirstRide();
        float first = Fly();
        PutRamp(Player.MyTransform.Position.Z + 5, Player.BasicRunner.CurrentLane);
        // The second flight may last half as long as the first at most: after one of 4 seconds,
        // between 0.5 and 2.
        Assert.InRange(Fly(), 0.5f, first / 2);

        // He does what the hand shows him.
        float Fly()
        {
            float seconds = 0;
            host.Until(() =>
            {
                // Lessons that wait for another stroke than left or right are left unanswered.
                if (TutorialSystem.instance.Live() is { waitForSwipe: SwipeType.Left or SwipeType.Right } lesson)
                {
                    UiCanvas_Tutorial hint = host.Await<UiCanvas_Tutorial>();
                    // Not before his face.
                    Vector3 feet = MainBase.ActiveCamera!.ToViewport(Player.MyTransform.Position);
                    // ToViewport gives a share of the screen, so it is multiplied up to pixels:
                    // feet at 0.25 of a screen 1000 high let the hand stand no higher than 250.
                    Assert.InRange((lesson.waitForSwipe == SwipeType.Left ? hint.SwipeLeft : hint.SwipeRight).Node.Child(1).Position.Y,
                        0, feet.Y * Screen.Height);
                    host.Press(lesson.waitForSwipe == SwipeType.Left ? Key.Left : Key.Right);
                }
                if (Player.BasicRunner.StuntState == StuntPhase.StuntFly) seconds += Time.Delta;
                // Before the ramp he is not riding either. Only time already spent flying tells
                // the end of the ride from the wait for it.
                return seconds > 0 && !Player.BasicRunner.IsRiding;
            }, 60, Track.Frame60);
            return seconds;
        }
    }

    [Fact]
    public void The_sign_at_a_ramp_goes_when_he_has_passed_it()
    {
        using TestHost host = StartFirstRide();
        LevelController level = LevelController.instance!;
        Block ahead = level.ActiveBlocks.Find(static promise => promise.Block.Live() is { stuntAreas.Count: > 0 })!.Block!;
        level.ShowStuntJumpTip(ahead);
        host.Until(() => Sign().Live() is { Active: true }, 10, Track.Frame60);
        // Kept now, because the sign can no longer be asked once it is gone.
        float place = Sign()!.Position.Z;
        Lane ramp = LevelController.GetClosestLane(ahead.stuntAreas![0].Node.Position.X);
        // Takes him out of the ramp's lane, so that he passes beside it on foot: from a middle
        // ramp to the left, from one at the side to the middle.
        Player.BasicRunner.ChangeLane(ramp == Lane.Middle ? Lane.Left : Lane.Middle, false);
        host.Until(() => Player.MyTransform.Position.Z > place, 20, Track.Frame60);
        host.Run(1);
        Assert.Null(Sign());

        // Searches the scene's roots afresh at each call. A null therefore means that no such root
        // is left, not merely that it is hidden.
        static Node? Sign() => Scenes.Roots.FirstOrDefault(static root => root.Name.StartsWith("Stunt_Jump_Tip", StringComparison.Ordinal));
    }

    /// <summary>Whatever comes between at whatever moment: afterwards he runs as if he had never ridden.</summary>
    [Theory]
    [InlineData("slide")]
    [InlineData("death")]
    [InlineData("end of his time")]
    [InlineData("other way of moving")]
    [InlineData("pause")]
    [InlineData("jumps and lanes")]
    public void A_ride_can_be_cut_short_at_any_moment(string by)
    {
        using Track track = WithRamp(2);
        string before = State(track);
        // A fixed seed, so a failing ride comes again with the same lanes and moments.
        Rng chance = new(7);
        for (int ride = 0; ride < 12; ride++)
        {
            float foot = track.Position.Z + 5;
            // The last ride is cut short while he comes down from his flight.
            bool atItsEnd = ride == 11;
            // A lane drawn by chance may not be his, and then he is interrupted on foot. The last
            // ride needs his own lane, since the wait below would run out if he never got on.
            PutRamp(foot, atItsEnd ? track.Runner.CurrentLane : (Lane)chance.Range(-1, 2));
            track.Hands.Until(() => track.Position.Z > foot - 1, 20, Track.Frame60);
            if (atItsEnd) track.Hands.Until(() => track.Runner.IsRiding && !track.Runner.StuntInProgress, 20, Track.Frame60);
            else track.Run(chance.Range(0.05f, 4));
            Interrupt(track, by);
            track.Run(8);
            // Compared with the state before the first ride, not the previous one, so small
            // remains that add up are found too.
            Assert.Equal(before, State(track));
        }
    }

    /// <summary>The stroke comes while his model still leaps onto the ramp.</summary>
    [Fact]
    public void A_finger_can_end_a_ride_that_he_has_just_begun()
    {
        using Track track = new();
        MainBase.UserDataInstance.setFlag(SaveFlagId.StuntTutorialDone, true);
        Main.instance!.RuntimeStatisticsValues.GameState = GameState.Game;
        string before = State(track);
        PutRamp(Foot, Lane.Left);
        // The ramp is in the left lane and he runs in the middle one. He passes its foot and gets
        // on from the side, 14 units further along.
        track.RunTo(Foot + 14);
        track.Do("left");
        Vector2 middle = new Vector2(Screen.Width, Screen.Height) / 2;
        // The finger is already down when the trick begins, so the stroke to the lower edge falls
        // into its first moments.
        track.Hands.Hold(middle);
        track.Hands.Until(() => track.Runner.StuntState == StuntPhase.PerformingStunt, 1, Track.Frame60);
        track.Hands.Hold(middle with { Y = 0 });
        track.Hands.Release();
        Assert.False(track.Runner.IsRiding);
        track.Run(3);
        Assert.Equal(before, State(track));
    }

    /// <summary>
    /// Cuts in at whatever point he has reached, even if he is not riding. The caller then gives
    /// him 8 seconds to settle.
    /// </summary>
    private static void Interrupt(Track track, string by)
    {
        switch (by)
        {
            case "slide": track.Do("slide"); break;
            case "death":
                track.Runner.ChangeMovementState(MoveState.Dead);
                track.Run(1);
                Player.ContinueRun();
                break;
            case "end of his time":
                track.Run(0.1f);
                // Ends the ride directly instead of waiting for its time, and no landing impact
                // may be left to come.
                track.Runner.EndStunt(false);
                Assert.False(track.Runner.LandingImpactPending);
                break;
            case "other way of moving":
                track.Runner.DisableController();
                track.Run(0.5f);
                track.Runner.EnableController(0);
                break;
            case "pause":
                Main.instance!.SetTimescale(0, true);
                // The ride's area runs out while time stands still. The scale has to go back to 1
                // afterwards, or he would get no further in the seconds that follow.
                track.Runner.StuntAreaExpired(true, true);
                track.Run(0.5f);
                Main.instance.SetTimescale(1, true);
                break;
            default:
                foreach (string move in new[] { "left", "jump", "right", "right", "jump" })
                {
                    track.Do(move);
                    track.Run(0.2f);
                }
                break;
        }
    }

    /// <summary>The mission in which players meet their first ramp.</summary>
    private static TestHost StartFirstRide()
    {
        // The tutorial's flag is not set here, unlike in WithRamp, so the lessons of the first
        // ride can appear. The fixed seed gives the same blocks each time.
        TestHost host = Program.StartInMenu();
        Settings.Features!.Immortal = true;
        Main.instance!.LevelGenerationSeed = 1;
        host.StartMission(4);
        return host;
    }

    private static Track WithRamp(int speed)
    {
        // The Track has to come first: it starts the game whose user data and lanes the next two
        // lines use. The caller disposes of it.
        Track track = new(speed);
        MainBase.UserDataInstance.setFlag(SaveFlagId.StuntTutorialDone, true);
        PutRamp(Foot, Lane.Middle);
        return track;
    }

    internal static void PutRamp(float z, Lane lane)
    {
        // A copy is moved into place, so the loaded asset keeps its own position for the next
        // ramp.
        Node part = ResLoad.LoadNeededAsset<Node>("Prefabs/LaneParts/MiniScene_MiniTown/09", ".prefab", 0)!.Copy();
        part.Position = new Vector3(LevelController.GetLaneXPos(lane, 1), LevelController.GetGroundYPos(), z);
    }

    /// <summary>All that a ride changes about him, but for his place.</summary>
    private static string State(Track track)
    {
        // Written as text, so that a failed comparison shows which value differs. Height is
        // included, but x and z are not, as he runs on meanwhile. Rounding hides tiny differences:
        // 1.0004 and 1 read alike.
        BasicRunnerController runner = track.Runner;
        Axis height = Camera.Settings.Y;
        Node model = Player.MyAnimator.Node;
        return string.Create(CultureInfo.InvariantCulture, $"""
            {runner.StuntState} {runner.InStuntArea} {runner.MovementState} {runner.ControlState} speed {runner.SpeedUpModifier:0.###} y {track.Position.Y:0.###}
            {Player.State} vulnerable {!Player.IsInvulnerable} vehicle {Player.currentVehicleType} {Player.VehicleAnimator != null}
            model {model.LocalPosition:0.##} {model.Euler:0.#} {Player.MyAnimator.Controller!.Name}
            camera {height.AxisInterval} {height.Offset} {height.Smoothening} {height.CurrentValue:0.##}
            effects {runner.StuntFireEffect != null} {runner.StuntSpeedLinesEffect != null} {runner.StuntIndicator != null} boom {runner.LandingImpactPending}
            """);
    }
}
