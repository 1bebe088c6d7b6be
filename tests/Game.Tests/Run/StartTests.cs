/*
 * Loads a level from the menu and checks that the run really gets going. The first test waits for
 * the level to finish its setup and looks at what it leaves behind; the second repeats the way
 * through menu and level until another starting site comes up.
 */
namespace Game.Tests.Run;

public sealed class StartTests
{
    [Fact]
    public void A_run_leads_out_of_the_station_onto_the_road()
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.loadLevel();
        host.ArriveInRun();
        LevelController level = LevelController.instance!;
        Assert.Equal((1f, GameState.Game), (Time.Scale, Program.State));
        Node player = level.MainCharacterController.MyTransform;
        // The checks below hold only once setup has reached this state, with the loading screen
        // gone and the routine ended.
        host.Until(() => level.InitializeState == 10020);
        Assert.Empty(Main.instance.LoadingScreenObjects);
        Assert.InRange(player.Position.Z, 10, 50);
        Assert.False(level.InitializeRoutineHandle.IsRunning);
        Assert.NotNull(level.currentBlock);
    }

    [Fact]
    public void A_run_that_begins_in_another_site_is_under_way_as_well()
    {
        using TestHost host = Program.StartInMenu();
        // A new player does not have Sweet Town, so it could not be drawn without this.
        DataHandler.instance!.UnlockSites();
        // The site is drawn.
        for (int i = 0; i < 20 && Main.instance!.RuntimeStatisticsValues.levelStartingSite != Site.MiniScene_SweetTown; i++)
        {
            Main.instance.loadMenu("", GameState.MainMenu);
            host.Arrive();
            Main.instance.loadLevel();
            host.ArriveInRun();
        }
        // Being beyond 20 shows that he moves. If 20 draws did not bring the site, the comparison
        // below fails.
        host.Until(() => LevelController.instance!.MainCharacterController.MyTransform.Position.Z > 20);
        Assert.Equal((Site.MiniScene_SweetTown, MoveState.Running), (LevelController.instance!.currentBlock!.MyBlockTemplate.Site,
            LevelController.instance.MainCharacterController.ActiveController.MovementState));
    }
}
