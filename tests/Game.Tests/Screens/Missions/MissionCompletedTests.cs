/*
 * Plays the screen that follows a finished mission inside a running game and reads its cameras,
 * texts and layouts at set times. Open brings up a still level, fills in the run's mission,
 * rewards and stunt score, and only then shows the panel, so the panel finds them when it opens.
 * The tests of the cameras build on Open, while the one about the runner shows the panel itself
 * and watches the animator.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class MissionCompletedTests
{
    [Fact]
    public void The_rewards_appear_when_the_background_has_risen_and_the_next_tap_leads_to_the_journal()
    {
        using TestHost host = Program.StartInMenu();
        UiCanvas_MissionCompleted screen = Open(host);
        Camera main = CameraController.instance!.mainCamera;
        Vector3 place = main.Node.Position;
        Assert.Equal((place, place), (screen.PanelCamera.Node.Position, screen.CharacterCamera.Node.Position));
        host.Run(0.5f);
        Assert.False(screen.inputRaycaster.Enabled);
        // The times add up: at 0.5 s taps are still shut out, at 2.5 s they are let in while the
        // rewards are hidden, and at 3.5 s the background is opaque and the main camera is off.
        host.Run(2);
        Assert.Equal((true, false), (screen.inputRaycaster.Enabled, screen.RewardsText.Node.Active));
        host.Run(1);
        Assert.Equal((false, 1f), (main.Enabled, screen.BGImage.Color.A));
        // Farther away scooters wait on the road, in the sky by now.
        Assert.InRange(screen.CharacterCamera.Far, 5, 9);
        Assert.Equal(("250", "2", true), (screen.StuntScoreAmountText.Text, screen.StuntCoinsText.Text, screen.StuntScoresRect.Node.ActiveInTree));
        Assert.Equal(["x300"], Tiles(screen.RewardsLayout));
        Assert.Equal([""], Tiles(screen.UnlocksLayout));

        EventHandler.instance!.DefaultBehaviour(ID.Button_MissionCompleted, "");
        host.Until(() => Program.State == GameState.MainMenu && Manager.isPanelActive(PanelId.UiCanvas_MissionJournal));
        // A mask of -1 has all its bits set, so the camera must draw every layer again and not
        // merely be switched on.
        Assert.Equal((true, -1), (main.Enabled, main.Mask));
    }

    [Fact]
    public void Who_reached_a_target_before_he_fell_gets_up_and_is_glad()
    {
        using TestHost host = Program.StartInMenu();
        host.OpenStillLevel().SetupPlayer();
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        runner.ZeroEnergy(DeathCause.Collision);
        // Checked before the panel opens, so that the later gladness cannot come from the fall
        // itself.
        host.Run(0.5f);
        Assert.False(IsGlad());
        Manager.ShowGUIPanel(PanelId.UiCanvas_MissionCompleted, null);
        host.Run(1);
        Assert.True(IsGlad());

        bool IsGlad() => runner.MyAnimator.State().Is("Goal") || runner.MyAnimator.State().Is("Goal Loop");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(4)]
    public void Whenever_the_screen_goes_the_picture_comes_back(float seconds)
    {
        using TestHost host = Program.StartInMenu();
        UiCanvas_MissionCompleted screen = Open(host);
        host.Run(seconds);
        // The first one only ends the wait.
        screen.ButtonMissionCompleted();
        // At 0 and 1 s the press ends the wait and loads nothing; at 4 s the wait is already over,
        // so the same press starts loading the menu. Closing must give the camera back in either
        // state, within one frame.
        Assert.Equal(seconds > 3, Main.instance!.menuIsLoading);
        Manager.CloseGUIPanel(PanelId.UiCanvas_MissionCompleted, true, false);
        host.Frame();
        Camera main = CameraController.instance!.mainCamera;
        Assert.Equal((true, -1), (main.Enabled, main.Mask));
    }

    private static UiCanvas_MissionCompleted Open(TestHost host)
    {
        host.OpenStillLevel().SetupPlayer();
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_GamePlay));
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        run.SetMission(1);
        // The coins end up as the tile x300; the unlock goes to the other layout with an empty
        // text, although it carries a 2.
        run.MissionRewards = [new(GlobalType.Currency_Coins, 300), new(GlobalType.Reward_UnlockSite, 2)];
        GameStateFlags.AddRunStatistic(StatId.StuntScoreGained, 250);
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 2);
        Player.loadMissions();
        return (UiCanvas_MissionCompleted)Manager.ShowGUIPanel(PanelId.UiCanvas_MissionCompleted, null)!;
    }
}
