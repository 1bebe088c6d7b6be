/*
 * Starts runs from the menu and checks what the player sees and when he gains control. The tests
 * differ in how they leave the menu: by loadLevel, by the start button's event or by loadMenu with
 * the game state. They then step the host in frames until the level, the loading screen or the
 * runner reaches a given state. Several look at each frame on the way, because a wrong picture may
 * last for only one. AssertShadow is shared by the tests that follow a run to its road.
 */
namespace Game.Tests;

public sealed class RunStartTests
{
    [Fact]
    public void A_run_leads_out_of_the_station_onto_the_road()
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.loadLevel();
        // A first active block is enough here; the level is still starting, and the camera is
        // checked at this early moment.
        host.Until(static () => LevelController.instance.Live()?.ActiveBlocks.Exists(static block => block.IsBlockActivated) == true, 30, 1 / 60f);
        // The street's paving takes the place of the floor before him: the camera no longer looks at his face.
        Assert.InRange(CameraController.instance!.mainCamera.Node.Forward.Z, -0.8f, 1);
        host.ArriveInRun();
        // The single loading object's animation must have played to its end by the time the player
        // has arrived, as a normalized time of 1 marks one full pass.
        Assert.True(Assert.Single(Main.instance.LoadingScreenObjects).Get<Animator>()!.State().NormalizedTime >= 1, "The door still opens.");
        LevelController level = LevelController.instance!;
        Assert.Equal((1f, GameState.Game), (Time.Scale, Program.State));
        Assert.Equal("Game", AudioSystem.instance!.musicSource.Clip!.Name);
        Node player = level.MainCharacterController.MyTransform;
        // The loading objects are gone only at this later state of the start-up, so the check for
        // an empty list must wait for it.
        host.Until(() => level.InitializeState == 10020);
        Assert.Empty(Main.instance.LoadingScreenObjects);
        Assert.InRange(player.Position.Z, 10, 50);
        Assert.False(level.InitializeRoutineHandle.IsRunning);
        Assert.NotNull(level.currentBlock);
        AssertShadow();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_leads_to_a_runner_who_obeys_in_less_than_three_seconds(bool leaps)
    {
        using TestHost host = Program.StartInMenu();
        host.Run(3);
        if (leaps)
        {
            // With the sites unlocked and the super hero allowed, the run begins with a teleport
            // to its target site; the assertion on levelStartType makes sure that this case was
            // really reached.
            DataHandler.instance!.UnlockSites();
            Settings.Features!.disableSuperHero = false;
            ResLoad.instance!.SiteTemplates[(int)Site.MiniScene_MiniTown] = null;
        }
        // The wait is measured in real time, from the click to full control, because game time
        // hardly moves while the level loads.
        double clicked = Time.RealNow;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1");
        host.Until(static () => LevelController.instance.Live() is { InitializeDone: true, MainCharacterController: var runner }
            && runner.BasicRunner.ControlState == ControlFlags.FullControl, 30, 1 / 60f);
        Assert.Equal(leaps, Main.instance!.RuntimeStatisticsValues.levelStartType == LevelStartType.TeleportToTargetSite);
        // Less than two seconds fails as well, so a start that skips its transition is noticed.
        Assert.InRange(Time.RealNow - clicked, 2, leaps ? 2.9 : 3);
        // A leap may use up to two seconds of game time before the player has control, an ordinary
        // start next to none.
        Assert.InRange(Main.instance.GameTime, 0, leaps ? 2 : 0.1f);
    }

    /// <summary>Neither an empty hall nor the road that begins in it is to be seen, and no rest of the last screen.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_way_to_another_site_the_first_light_after_the_dark_is_its_own(bool again)
    {
        using TestHost host = Program.StartInMenu();
        host.Run(3);
        Main main = Main.instance!;
        // The site is set before the start so that the run does not begin in the one shown at
        // home.
        Main.RunSite = Site.Highway_MagicForest;
        if (again)
        {
            // The second way in comes from the character screen: its panels are closed at once and
            // loadMenu goes straight to the game.
            MenuScreens.Open<UiCanvas_CharacterSelect>(host);
            GUIPanels.instance!.CloseAllGUIPanels(PanelId.None, immediate: false);
            main.loadMenu("1", GameState.Game);
        }
        else EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1");
        LoadingScreenBase screen = LoadingScreenBase.instance!;
        bool isDark = false;
        host.Until(() =>
        {
            bool isBlack = screen.loadingCanvas.Active && screen.darkening.Color.A >= 1;
            bool hasRoad = LevelController.instance.Live()?.ActiveBlocks.Exists(static block => block.IsBlockActivated) == true;
            // The first frame with an active block and no loading objects is the new site's own
            // light. It ends the wait before the check for black, which it would not pass.
            if (hasRoad && main.LoadingScreenObjects.Count == 0) return true;
            // Once a frame was black, the following ones must be black too until the site is
            // ready. A road that stands while loading objects remain must be hidden even if it was
            // not dark before.
            if (isDark || hasRoad) Assert.True(isBlack);
            isDark = isBlack;
            // While the black canvas has a negative order, the background and the character screen
            // must already be gone.
            if (isBlack && screen.loadingCanvas.Get<Canvas>()!.Order < 0)
                Assert.True(Scenes.First<UIBackground>() == null && Scenes.First<UiCanvas_CharacterSelect>() == null);
            return false;
        }, 30, 1 / 60f);
        // The variable holds the state of the last frame before the light, so this fails if the
        // dark never came.
        Assert.True(isDark);
    }

    [Fact]
    public void Who_leaves_home_before_it_is_out_of_the_dark_does_not_see_it_flash_up()
    {
        using TestHost host = Program.StartInMenu();
        host.Run(3);
        Main.RunSite = Site.Highway_MagicForest;
        Main.instance!.loadMenu("", GameState.MainMenu);
        LoadingScreenBase screen = LoadingScreenBase.instance!;
        // The home screen is active but still partly covered, which is the moment at which
        // starting a run could uncover it.
        host.Until(() => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Home) && screen.darkening.Color.A < 0.8f);
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1");
        // A single frame is allowed: the canvas must have its negative order and the home screen
        // must be gone at once.
        host.Frame();
        Assert.True(screen.loadingCanvas.Get<Canvas>()!.Order < 0 && Scenes.First<UiCanvas_Home>() == null);
    }

    [Fact]
    public void A_run_that_begins_in_another_site_is_under_way_as_well()
    {
        using TestHost host = Program.StartInMenu();
        DataHandler.instance!.UnlockSites();
        // The site is drawn.
        for (int i = 0; i < 20 && Main.instance!.RuntimeStatisticsValues.levelStartingSite != Site.MiniScene_SweetTown; i++)
        {
            // Each round goes back to the menu and starts a new run until the wanted site is
            // drawn. After 20 misses the loop gives up and the site check below fails.
            Main.instance.loadMenu("", GameState.MainMenu);
            host.Arrive();
            Main.instance.loadLevel();
            host.ArriveInRun();
        }
        host.Until(() => LevelController.instance!.MainCharacterController.MyTransform.Position.Z > 20);
        Assert.Equal((Site.MiniScene_SweetTown, MoveState.Running), (LevelController.instance!.currentBlock!.MyBlockTemplate.Site,
            LevelController.instance.MainCharacterController.ActiveController.MovementState));
        AssertShadow();
    }

    /// <summary>It was made in the menu, whose scene is gone.</summary>
    private static void AssertShadow()
    {
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        Assert.True(runner.Shadow.Live()?.ActiveInTree);
        // The shadow may trail the runner by up to one unit, but must not stay where it was made.
        Assert.Equal(runner.MyTransform.Position.Z, runner.Shadow!.Position.Z, 1f);
    }
}
