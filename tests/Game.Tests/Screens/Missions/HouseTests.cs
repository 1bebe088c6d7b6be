/*
 * Plays the mission area, from the button on the home screen through the repairs to the last
 * level, and compares what stands on the lawn with what the player has paid for. Tests first write
 * progress and resources into the save data with Have, then open UiCanvas_MissionArea and tap its
 * buttons, letting time run for the shows. A repair is counted at once, while its show hides the
 * screen, so many checks look at the moment in between. The properties at the top look up the
 * current area and screen at each use, and most of them only work while the area is open.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>The clockmaker's house, from the heap of rubble to the machine below the lawn.</summary>
public sealed class HouseTests
{
    /// <summary>
    /// Have sets these five to one common amount, so a price in one of them is covered whenever
    /// that amount is high enough.
    /// </summary>
    private static readonly SaveItemId[] Resources =
    [
        SaveItemId.Resource_Wood, SaveItemId.Resource_Wire, SaveItemId.Resource_Bricks, SaveItemId.Resource_Metal,
        SaveItemId.Resource_Electronics,
    ];

    /// <summary>
    /// This is the loaded asset itself: a test that replaces the costs of a level here changes the
    /// prices the screen shows.
    /// </summary>
    private static RepairableLevel[] Levels => ResLoad.instance!.MissionFixesAsset.RepairableLevels;
    /// <summary>
    /// Null outside the mission area; tests use that to see whether the area has been torn down
    /// after leaving.
    /// </summary>
    private static MissionFixes Area => MissionFixes.instance!;
    private static UiCanvas_MissionArea Screen => Manager.GetInstance<UiCanvas_MissionArea>()!;
    private static Node Back => Screen.ResizableContent!.Node.Child("Plate")!.Child("Back")!;

    /// <summary>What the player sees of the house.</summary>
    private static string Standing => string.Join(' ', Area.Repairs.Values.Where(piece => piece.Instance.Node.ActiveInTree)
        .Select(piece => (int)piece.RepairableType).Order());

    [Fact]
    public void After_the_second_mission_the_player_finds_the_house_and_sees_its_first_piece_grow()
    {
        using TestHost host = Start();
        // One mission is not enough for the house button to appear; the second one brings it, as
        // the next part shows.
        Have(missions: 1, resources: 0);
        UiCanvas_Home home = Manager.GetInstance<UiCanvas_Home>()!;
        host.Run(3);
        Assert.False(home.HouseButton.Node.Active);
        // It starts no slower for the house.
        Assert.True(MissionFixes.instance == null);

        // Twenty of each resource is more than the first repair costs. Wood falls from 20 to 5
        // below, so the price is 15.
        Have(missions: 2, resources: 20);
        host.Run(3);
        Assert.True(home.HouseNotificationImage.Node.ActiveInTree);
        // A hand points there.
        Assert.Equal(1, home.HouseHintPositioner.Node.ChildCount);
        host.TapOn(home.HouseButton.Node);
        host.Await<UiCanvas_MissionArea>();
        Assert.Equal((GameState.MissionArea, "1", "LEVEL 1 HOUSE"), (Program.State, Standing, Screen.LevelText.Text));

        // The repair hides the whole screen for its show, and the screen coming back is the sign
        // that the show is over.
        host.TapOn(Screen.FixButton.Node);
        Assert.False(Screen.Node.Active);
        host.Until(() => Screen.Node.Active);
        // Piece 2 has taken the place of piece 1: Standing lists active pieces alone, so a
        // leftover piece 1 would give "1 2".
        Assert.Equal(("2", "LEVEL 2 HOUSE", 5), (Standing, Screen.LevelText.Text, Player.GetResourceAmount(GlobalType.Resource_Wood)));
        host.TapOn(Back);
        host.Await<UiCanvas_Home>();
        Assert.Equal((GameState.MainMenu, true, true), (Program.State, MissionFixes.instance == null,
            CameraController.instance!.ActiveCamera == CameraController.instance.menuCameras.MainMenuCamera));
    }

    /// <summary>Every second show is left in its middle, each a little later than the last one.</summary>
    [Fact]
    public void The_house_is_always_as_it_was_paid_for()
    {
        using TestHost host = Start();
        // Enough of everything for all levels in a row. If the prices in the asset rise, these
        // amounts must still cover their sum or the loop stops repairing.
        Have(missions: 30, resources: 900);
        MenuCameras views = CameraController.instance!.menuCameras;
        (Vector3 basement, Vector3 generator) = (views.MetaBasement.Node.Position, views.MetaGenerator.Node.Position);
        host.Open<UiCanvas_MissionArea>();
        // The variable done is the number of repairs paid after this round's tap, so it starts at
        // 1.
        for (int done = 1; done <= Levels.Length; done++)
        {
            host.Tap(Screen.FixButton.Node);
            host.Run(0.3f);
            // Shortly after the tap the repair is already counted, although its show is still
            // running and the screen is hidden.
            Assert.Equal((done, false), (Player.GetMissionFixedDoneCount(), Screen.Node.Active));
            // Even rounds watch the show to its end; odd rounds leave in the middle and come back.
            if (done % 2 == 0) host.Until(() => Screen.Node.Active, 30);
            else
            {
                // The moment of leaving moves on with each round: round 1 leaves 0.7 after the tap
                // (0.3 + 0.4), round 7 leaves 3.1 after it (0.3 + 2.8).
                host.Run(0.4f * done);
                host.GoBack();
                host.Await<UiCanvas_Home>();
                // Time runs on at home so that a show still going after the area was left would be
                // noticed, for example by taking the camera away from the menu.
                host.Run(3);
                Assert.Equal(views.MainMenuCamera, CameraController.instance.ActiveCamera);
                host.Open<UiCanvas_MissionArea>();
            }
            // Levels[done] describes the house after that many repairs. After the last one there
            // is no further entry, so the index stops at the last level.
            RepairTarget[] expected = Levels[Math.Min(done, Levels.Length - 1)].LevelActions;
            // Both sides are sorted numbers joined by blanks, so the order of the pieces does not
            // matter, but a missing or surplus piece does.
            Assert.Equal(string.Join(' ', expected.Select(target => (int)target.RepairableType).Order()), Standing);
            // After repairs 8 to 13 the view rests in the basement, before and after that on the
            // surface.
            Assert.Equal(done is >= 8 and < 14 ? views.MetaBasement : views.MetaSurface, CameraController.instance.ActiveCamera);
        }
        // Shows broken off halfway must not leave these cameras displaced: both have to be where
        // they were before the area was first opened.
        Assert.Equal(0, Vector3.Distance(basement, views.MetaBasement.Node.Position), 0.001f);
        Assert.Equal(0, Vector3.Distance(generator, views.MetaGenerator.Node.Position), 0.001f);
        Assert.True(Area.Repairs.Values.Where(piece => piece.Instance.HasIdleLoopAnim).All(piece => piece.Instance.IsPlayingIdleLoop));
        // With all levels done there is nothing left to buy: the button is hidden and asking for a
        // repair directly is refused.
        Assert.Equal((false, false), (Screen.FixButton.Node.Active, Area.TryToDoRepairs()));
    }

    [Fact]
    public void Hasty_fingers_buy_one_repair_and_leave_once()
    {
        using TestHost host = Start();
        Have(missions: 30, resources: 900);
        host.Open<UiCanvas_MissionArea>();
        // Both points are worked out before the first tap, because the later taps have to hit the
        // same spots even while the screen is hidden.
        Vector2 button = TestHost.PixelOf(Screen.FixButton.Node), back = TestHost.PixelOf(Back);
        // The resources would pay for many repairs, so only the hidden screen and the running show
        // keep this at one.
        for (int i = 0; i < 20; i++) host.Tap(button);
        Assert.Equal(1, Player.GetMissionFixedDoneCount());
        host.Until(() => Screen.Node.Active);
        host.Run(0.5f);
        // Repeated taps must start a single way home, which ends with the area gone and the home
        // screen as the latest panel.
        for (int i = 0; i < 5; i++) host.Tap(back);
        host.Run(3);
        Assert.Equal((GameState.MainMenu, true, true),
            (Program.State, MissionFixes.instance == null, Manager.GetLatestPanel() == Manager.GetInstance<UiCanvas_Home>()));
    }

    [Fact]
    public void A_repair_is_kept_when_the_game_is_killed_during_its_show()
    {
        using TempFolder folder = new(), killed = new();
        // The game is started on a folder of the test's own, because its save files are needed
        // while it runs.
        using (TestHost host = Program.Start(folder.Path))
        {
            host.Until(() => GUIPanels.instance != null && Manager.isPanelActive(PanelId.UiCanvas_Home));
            // Fifteen wood is exactly the price of the first repair, so a repair that was saved
            // together with its payment leaves 0.
            Have(missions: 2, resources: 15);
            host.Open<UiCanvas_MissionArea>();
            host.Tap(Screen.FixButton.Node);
            host.Run(0.5f);
            // The copy is taken while the game is still running. Whatever it writes when it is
            // disposed of at the end of this block is therefore not in it, just as after a kill.
            foreach (string file in Directory.GetFiles(folder.Path)) File.Copy(file, Path.Combine(killed.Path, Path.GetFileName(file)));
        }
        using (TestHost host = Program.Start(killed.Path))
        {
            host.Until(() => GUIPanels.instance != null && Manager.isPanelActive(PanelId.UiCanvas_Home));
            host.Open<UiCanvas_MissionArea>();
            // Count, payment and standing piece must agree after the restart: one repair, 15 - 15
            // = 0 wood, and piece 2 in place.
            Assert.Equal((1, 0, "2"), (Player.GetMissionFixedDoneCount(), Player.GetResourceAmount(GlobalType.Resource_Wood), Standing));
        }
    }

    /// <summary>
    /// A row reads "owned/needed", then "v" if that is enough, or else the price in coins of the
    /// rest. With 2 of 5 wire, 3 are missing at 20 coins each, which makes 60. The owned amount is
    /// red when too small, and the price is red when the coins do not reach it, as with 50. Having
    /// exactly the needed amount is enough, and with no mission done the way on is the next
    /// mission, even with all resources there.
    /// </summary>
    [Theory]
    [InlineData(1, 12, 2, 50, "12/10 v|<color=#FF0000>2</color>/5 <color=#FF0000>60</color>", "COLLECT RESOURCES")]
    [InlineData(1, 12, 2, 60, "12/10 v|<color=#FF0000>2</color>/5 60", "COLLECT RESOURCES")]
    [InlineData(0, 12, 9, 0, "12/10 v|9/5 v", "NEXT MISSION")]
    [InlineData(1, 10, 5, 0, "10/10 v|5/5 v", "")]
    public void The_screen_says_what_is_missing(int missions, int wood, int wire, int coins, string rows, string wayOn)
    {
        using TestHost host = Start();
        // Costs and base price are replaced before the area opens, so the rows are built from
        // these numbers.
        Levels[0].Costs = [new(GlobalType.Resource_Wood, 10), new(GlobalType.Resource_Wire, 5)];
        ResLoad.instance!.generalConfigsAsset.ResourceBaseCost = 20;
        // Have overwrites all resources with 0, so it must come before the single amounts are set.
        Have(missions, 0);
        Player.userData.setInt(SaveItemId.Resource_Wood, wood);
        Player.userData.setInt(SaveItemId.Resource_Wire, wire);
        Player.userData.setInt(SaveItemId.Coins, coins);
        host.Open<UiCanvas_MissionArea>();
        // In a row, child 1 holds the amount, child 2 the checkmark and child 3 the buy button
        // with its price.
        Assert.Equal(rows, string.Join('|', Rows().Select(row => row.Child(1).Get<UiText>()!.Text + " "
            + (row.Child(2).Active ? "v" : row.Child(3).GetBelow<UiText>()!.Text))));
        Assert.Equal(wayOn, Screen.CollectMoreButton.Node.GetBelow<UiText>().Live()?.Text ?? "");
        // The next mission's story can be read beside the repair, too.
        Assert.Equal((wayOn.Length == 0, wayOn.Length == 0, missions > 0),
            (Screen.FixButton.Node.Active, Screen.BriefingButton.Node.Active, Screen.MissionCheckmark.Node.Active));
        // Only the two cases with wire missing have something to buy; the others end here.
        if (coins is not (50 or 60)) return;
        host.TapOn(Rows().Last().Child(3));
        // Fifty coins do not cover 60: a popup opens instead of a purchase, and coins and wire
        // stay as they were.
        if (coins < 60)
        {
            host.Await<UiCanvas_Popup>();
            host.GoBack();
            Assert.Equal((GameState.MissionArea, coins, wire),
                (Program.State, Player.CurrentCoinAmount, Player.GetResourceAmount(GlobalType.Resource_Wire)));
            host.TapOn(Back);
            host.Await<UiCanvas_Home>();
            return;
        }
        // Sixty coins pay exactly: 60 - 60 leaves 0, the repair button appears, and both rows are
        // still listed.
        Assert.Equal((0, true, 2), (Player.CurrentCoinAmount, Screen.FixButton.Node.Active, Rows().Count()));

        // Inactive children are left out because the holder also contains the model from which the
        // rows are made.
        static IEnumerable<Node> Rows() => Enumerable.Range(0, Screen.ResourcesHolder.ChildCount).Select(Screen.ResourcesHolder.Child)
            .Where(row => row.Active);
    }

    [Fact]
    public void Coins_for_a_video_make_a_price_one_that_can_be_paid()
    {
        using TestHost host = Start();
        Have(missions: 1, resources: 0);
        Player.userData.setInt(SaveItemId.Coins, 0);
        // A price of 1 coin per missing piece keeps the sum small enough for the coins of a single
        // video.
        ResLoad.instance!.generalConfigsAsset.ResourceBaseCost = 1;
        host.Open<UiCanvas_MissionArea>();
        // The model of the rows stands before them.
        Node buy = Screen.ResourcesHolder.Child(1).Child(3);
        // A price that cannot be paid starts with a colour tag. After the video the tag must be
        // gone from the same button, without the screen being opened again.
        Assert.StartsWith("<color", buy.GetBelow<UiText>()!.Text, StringComparison.Ordinal);
        host.TapOn(buy);
        host.TapOn(Addon!.Node.Child("Video")!);
        Assert.Equal(Player.CurrentCoinAmount, int.Parse(Bar.CoinCountText.Text, CultureInfo.InvariantCulture));
        Assert.DoesNotContain("<", buy.GetBelow<UiText>()!.Text, StringComparison.Ordinal);
    }

    /// <summary>The next mission brings resources: from its story there is a way into its run.</summary>
    [Fact]
    public void A_mission_can_begin_in_the_mission_area()
    {
        using TestHost host = Start();
        Have(missions: 3, resources: 0);
        // Three missions are done, so the next one has index 3 and is called "Mission 4" on
        // screen.
        Player.SelectNextMission();
        int energy = Player.GetEnergyAmount();
        host.Open<UiCanvas_MissionArea>();
        host.TapOn(Screen.CollectMoreButton.Node);
        Assert.Equal((true, "Mission 4"), (Screen.Briefing.Node.ActiveInTree, Screen.Briefing.missionText.Text));
        // Going back closes only the story; the mission area behind it stays and its button works
        // again.
        host.GoBack();
        Assert.False(Screen.Briefing.Node.ActiveInTree);
        host.TapOn(Screen.CollectMoreButton.Node);
        // The story has now been opened twice, and there must still be three letters, not a second
        // set.
        Assert.Equal(3, Screen.Briefing.LettersLayout.Node.ChildCount);

        host.TapOn(In(Screen.Briefing, "Plate/Start"));
        host.ArriveInRun();
        // A mission run takes one energy, keeps the index chosen before, and removes the mission
        // area.
        Assert.Equal((PlayMode.mission, 3, energy - 1, true), (Main.instance!.RuntimeStatisticsValues.PlayMode,
            Main.instance.RuntimeStatisticsValues.CurrentMissionIndex, Player.GetEnergyAmount(), MissionFixes.instance == null));
    }

    /// <summary>A free run costs nothing: the player chooses who runs it. The home screen on the way there stays in the dark.</summary>
    [Fact]
    public void Without_energy_the_way_into_a_run_leads_to_the_characters()
    {
        using TestHost host = Start();
        Have(missions: 3, resources: 0);
        Player.userData.setInt(SaveItemId.Mission_Energy, 0);
        host.Open<UiCanvas_MissionArea>();
        host.TapOn(Screen.CollectMoreButton.Node);
        host.TapOn(In(Screen.Briefing, "Plate/Start"));
        host.Tap(Addon!.OKButton!.Node);
        // The check inside the condition runs at each poll: as long as the home screen is active
        // on the way, the darkening must be fully opaque.
        host.Until(() =>
        {
            if (Manager.isPanelActive(PanelId.UiCanvas_Home)) Assert.Equal(1, LoadingScreenBase.instance!.darkening.Color.A);
            return Manager.isPanelActive(PanelId.UiCanvas_CharacterSelect);
        });
    }

    [Fact]
    public void Every_mission_tells_its_story_in_each_language()
    {
        using TestHost host = Start();
        host.Open<UiCanvas_MissionArea>();
        // One set for all languages and missions, so a story left untranslated in one language is
        // found as a repetition.
        HashSet<string> told = [];
        LocalizationTable texts = LocalizationTable.instance!;
        Mission[] missions = ResLoad.instance!.missionsAsset.Missions;
        // Languages are numbered from 1, so the count itself is a valid number.
        for (int language = 1; language <= texts.listLanguages.Count; language++)
        {
            texts.LoadLanguage(language);
            for (int i = 0; i < missions.Length; i++)
            {
                // Their goals change with the scooter's tricks, and their stories with them.
                if (i is 4 or 12 or 22 or 28 && missions[i].MissionGoal != MissionGoal.Get_StuntPoints) continue;
                // The panel is filled directly, without tapping through the area, since only its
                // texts matter here.
                Screen.Briefing.SetupPanel(i);
                string story = Screen.Briefing.missionDescriptionText.Text;
                // A text that begins with "txt_" is a key shown in place of its translation. The
                // index and the story are printed on failure to find the entry.
                Assert.False(story.Length < 5 || story.StartsWith("txt_", StringComparison.Ordinal) || !told.Add(story), $"{i}: {story}");
                Assert.DoesNotContain("txt_", Screen.Briefing.missionObjectiveDescText.Text, StringComparison.Ordinal);
            }
        }
    }

    /// <summary>
    /// Completed and claimed are set to the same count, so no reward is left waiting. The missions
    /// are loaded again after both are written, and resources are set, not added, so a second call
    /// in one test starts afresh.
    /// </summary>
    private static void Have(int missions, int resources)
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, missions);
        Player.userData.setInt(SaveItemId.MissionsClaimedCount, missions);
        Player.loadMissions();
        foreach (SaveItemId resource in Resources) Player.userData.setInt(resource, resources);
    }
}
