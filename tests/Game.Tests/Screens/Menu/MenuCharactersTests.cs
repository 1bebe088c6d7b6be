/*
 * Checks the row of characters in the main menu: they arrive, change places, leave for a run and
 * stand again afterwards. Each test has a host of its own, already started in the menu, and
 * Dispose ends it. All but the first test use Arrive to wait until the menu is loaded and takes
 * input. Menu, Player and Standing read the running game anew at each access, so whatever is to be
 * compared later has to be kept in a local before the game moves on.
 */
namespace Game.Tests;

public sealed class MenuCharactersTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu(content: ChangedContent.Offline);

    private static MenuCharController Menu => MainMenuCamera.instance!.MenuCharacterController;
    private static Node Player => LayerIds.PlayerTransform!;
    /// <summary>
    /// Comes from the controller's own list and not from the scene, so a comparison with Standing
    /// shows whether the two agree.
    /// </summary>
    private static CharacterType[] Shown => [.. Menu.charModels!.Select(static model => model.currentCharacter)];

    /// <summary>Who is seen in each slot.</summary>
    private static CharacterType[] Standing =>
        [.. Menu.characterTeleportSlots.Select(static slot =>
            slot.Node.ChildCount > 0 && slot.Node.Child(0).ActiveInTree && slot.Node.Child(0).WorldScale.Length() > 0.5f
                ? slot.Node.Child(0).Get<MainCharacterController>()!.currentCharacter : CharacterType.None)];

    public void Dispose() => host.Dispose();

    [Fact]
    public void All_arrive_one_after_another_the_players_character_first()
    {
        Assert.False(Menu.AllowInput);
        List<int> seen = [];
        host.Until(() =>
        {
            // Sampled each time the condition is asked. A character counts once his world scale is
            // longer than 0.5, which with equal axes is about 0.29 on each.
            seen.Add(Standing.Count(static character => character != CharacterType.None));
            return Menu.AllowInput;
        });
        // Distinct keeps the order of first appearance, so two who arrive in the same sample would
        // leave a gap, as in 0, 1, 3.
        Assert.Equal([0, 1, 2, 3, 4, 5], seen.Distinct());
        Assert.Equal(CharacterType.Korvel, Standing[0]);
        // Sorted, the numbers must be 1 to 5, so nobody is missing and nobody stands there twice.
        Assert.Equal(Enumerable.Range(1, 5), Standing.Select(static character => (int)character).Order());
        Assert.Equal(Standing, Shown);
    }

    [Fact]
    public void Two_change_places_and_the_new_front_one_runs()
    {
        Arrive();
        CharacterType chosen = Standing[3];
        Node before = Player;
        GUIPanels.instance!.GetInstance<UiCanvas_Home>()!.PerformCharacterSwap(chosen, CharacterType.Korvel, startRunAfterSwap: false);
        Assert.Equal((chosen, false), (DataHandler.instance!.SelectedCharacter, Menu.AllowInput));
        // Asked for while the first swap still runs and input is off. It must change nothing: the
        // places checked below are those of the first swap alone.
        Menu.SwapPositions(Standing[1], chosen, startRunAfterSwap: false);
        Arrive();
        Assert.Equal((chosen, CharacterType.Korvel), (Standing[0], Standing[3]));
        Assert.Equal(Standing, Shown);
        // The player is now another node, not the old one with a new look.
        Assert.NotSame(before, Player);
        StartRun();
        Assert.Equal(chosen, LevelController.instance!.MainCharacterController.currentCharacter);
    }

    [Fact]
    public void A_run_takes_the_player_along_and_back_from_it_all_stand_again()
    {
        List<AudioSource> effects = [];
        AudioSystem.instance!.effectSourcesParent.GetAllBelow(effects);
        // The second visit repeats it all after a return from a run, so anything the first one
        // left behind would show.
        for (int visit = 0; visit < 2; visit++)
        {
            Arrive();
            Assert.DoesNotContain(CharacterType.None, Standing);
            // Both are kept from before the run, to prove below that the same node runs, at full
            // scale and with its shadow.
            Node player = Player, shadow = player.Get<MainCharacterController>()!.Shadow!;
            host.Run(1);
            EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1");
            // Of those who leave, the first one is heard.
            host.Run(0.5f);
            Assert.Single(effects, static source => source.IsPlaying);
            host.ArriveInRun();
            Assert.Same(player, Player);
            Assert.True(shadow != null && player.WorldScale == Vector3.One);
            Assert.All(Standing, static character => Assert.Equal(CharacterType.None, character));
            Main.instance!.loadMenu("", GameState.MainMenu);
            host.Until(() => !Main.instance.menuIsLoading);
            // The view does not travel here from where the run has ended.
            host.Frame();
            Assert.False(CameraController.instance!.rigBrain.IsBlending);
        }
    }

    [Fact]
    public void A_run_that_begins_in_the_middle_of_a_swap_has_one_runner()
    {
        Arrive();
        CharacterType chosen = Standing[1];
        GUIPanels.instance!.GetInstance<UiCanvas_Home>()!.PerformCharacterSwap(chosen, CharacterType.Korvel, startRunAfterSwap: false);
        // Stops partway: Arrive is left out on purpose, since it would wait for the swap to end.
        host.Run(0.3f);
        StartRun();
        Assert.Equal(chosen, Player.Get<MainCharacterController>()!.currentCharacter);
        Assert.All(Standing, static character => Assert.Equal(CharacterType.None, character));
    }

    [Fact]
    public void A_character_lent_for_one_run_runs_alone_and_is_given_back()
    {
        Arrive();
        UiCanvas_SingleRunUnlock lender = (UiCanvas_SingleRunUnlock)GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_SingleRunUnlock,
            UiCanvas_SingleRunUnlock.GetArgs(1, 0, (int)CharacterType.Glimber), null)!;
        host.Run(1);
        lender.GetForOneRunClicked();
        host.ArriveInRun();
        Assert.Equal(CharacterType.Glimber, Player.Get<MainCharacterController>()!.currentCharacter);
        Assert.All(Standing, static character => Assert.Equal(CharacterType.None, character));
        Main.instance!.loadMenu("", GameState.MainMenu);
        Arrive();
        // The loan must not touch the saved choice: Korvel is selected and in front again.
        Assert.Equal((CharacterType.Korvel, CharacterType.Korvel), (DataHandler.instance!.SelectedCharacter, Standing[0]));
    }

    [Fact]
    public void Who_runs_from_another_screen_stands_in_front_before()
    {
        Arrive();
        GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_SingleRunUnlock,
            UiCanvas_SingleRunUnlock.GetArgs(1, 0, (int)CharacterType.Glimber), null);
        host.Run(1);
        GUIPanels.instance.GetInstance<UiCanvas_SingleRunUnlock>()!.RunButton_Clicked();
        // Looked at with no frame in between, so the change of places has to happen within the
        // click itself.
        Assert.Equal(CharacterType.Glimber, Standing[0]);
        host.ArriveInRun();
        Assert.Equal((CharacterType.Glimber, Vector3.One), (Player.Get<MainCharacterController>()!.currentCharacter, Player.WorldScale));
        Assert.All(Standing, static character => Assert.Equal(CharacterType.None, character));
    }

    [Fact]
    public void Some_join_only_after_a_few_missions()
    {
        Arrive();
        // The table has no entry for None, so a character's index is his number less one.
        ResLoad.instance!.generalConfigsAsset.characterUnlocks.unlockValues[(int)CharacterType.Dobbo - 1].RunsToGetIntoPool = 2;
        Menu.ResetCharacters();
        // Not even for a frame does anybody stand there before he arrives.
        Assert.All(Standing, static character => Assert.Equal(CharacterType.None, character));
        Arrive();
        Assert.Equal(4, Shown.Length);
        Assert.DoesNotContain(CharacterType.Dobbo, Standing);
        // Exactly the number required, which shows that the limit itself is enough.
        DataHandler.instance!.userData.setInt(SaveItemId.MissionsCompletedCount, 2);
        Menu.ResetCharacters();
        Arrive();
        Assert.Contains(CharacterType.Dobbo, Standing);
    }

    [Fact]
    public void The_menu_at_rest_allocates_nothing()
    {
        Arrive();
        // It writes the time to the next energy, once a second.
        UIController.instance!.StopMissionTimer();
        // Each round has a gesture of the front character, and looks for news.
        host.Run(10);
        // What the ten seconds before have allocated is not counted; only these nine must stay at
        // zero.
        Assert.Equal(0, Garbage.Of(() => host.Run(9)));
    }

    /// <summary>
    /// The order of the two conditions matters: while the menu loads, Menu is not read, as its
    /// camera may not be there yet.
    /// </summary>
    private void Arrive() => host.Until(() => !Main.instance!.menuIsLoading && Menu.AllowInput, 20);

    /// <summary>
    /// Raises the start button's event directly instead of tapping it, so it also works while a
    /// swap is going on.
    /// </summary>
    private void StartRun()
    {
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1");
        host.ArriveInRun();
    }
}
