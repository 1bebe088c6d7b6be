/*
 * Plays runs through the real screens: from home into a run, to its death, through the question
 * whether to go on, and to the result or back home. StartRun and Die bring a test to the point it
 * is about, and from there it mostly taps buttons, found by their node paths, or presses Escape.
 * Run statistics and bonuses are often written by hand after the death, when the runner can't
 * change them any more. Many checks depend on time: a short wait before a tap shows that it is
 * ignored, a limit on a wait shows that something comes soon enough.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>A run from its display to its result, by what a player touches.</summary>
public sealed class RunScreensTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu();

    private static LevelController Level => LevelController.instance!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_dead_runner_goes_on_for_coins_that_cost_more_each_time_and_then_runs_anew()
    {
        int coins = Player.CurrentCoinAmount;
        StartRun();
        Die();
        // Who still taps at his run has not read the question yet.
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_ContinueRun));
        // Both taps come within the first 0.4 seconds and must do nothing. Had one counted, coins
        // would be gone or the question closed, and the checks below would fail.
        foreach (string way in (string[])["Coins", "No"])
        {
            host.Run(0.2f);
            host.Tap(In(Manager.GetInstance<UiCanvas_ContinueRun>()!, "Content/Plate/Ways/" + way));
        }
        UiCanvas_ContinueRun question = host.Await<UiCanvas_ContinueRun>();
        Assert.Equal(coins, Player.CurrentCoinAmount);
        host.TapOn(In(question, "Content/Plate/Ways/Coins"));
        // The price is taken at once, but the runner gets up only later, so he is still dead in
        // this frame.
        Assert.Equal((coins - 300, PlayerState.Dead), (Player.CurrentCoinAmount, Level.MainCharacterController.State));
        host.Run(2.5f);
        Assert.Equal(PlayerState.Alive, Level.MainCharacterController.State);
        Assert.True(Bar.PauseButton.Node.Active);

        Die();
        question = host.Await<UiCanvas_ContinueRun>();
        // The first time cost 300, the second costs 800.
        Assert.Equal("800", question.ContinueWithCoinsButtonText.Text);
        // The result needs something to show: 50 coins and one reached checkpoint, which appears
        // below as one chest.
        GameStateFlags.SetRunStatistic(StatId.CoinsCollected, 50);
        Manager.GetInstance<UiCanvas_GamePlay>()!.FreeRunCheckpointReached();
        // Nobody answers.
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_GameOver), 20);
        host.Until(() => Manager.GetInstance<UiCanvas_GameOver>()!.PanelActivatedRect.Node.Active);
        // Nothing of the run comes out of the flash again.
        Assert.Equal((1f, true), (Scenes.First<UIBackground>()!.Node.Get<CanvasGroup>()!.Alpha, Scenes.First<UiCanvas_GamePlay>() == null));
        // An impatient tap does not start the next run before he can have read what this one has brought.
        Node again = In(Manager.GetInstance<UiCanvas_GameOver>()!, "Content/Panel/Free/Main");
        host.Until(() => again.ActiveInTree);
        // The button is visible but must not react yet. The three seconds after the tap would be
        // enough for the result to close if it had counted.
        host.Run(0.3f);
        host.Tap(again);
        host.Run(3);
        UiCanvas_GameOver result = host.Await<UiCanvas_GameOver>();
        Assert.Equal("+50", result.FreeRunRect_CoinsGainedText.Text);
        Assert.Equal(("+1", true, GlobalType.Chest_Good), (result.FreeRunRect_ChestsGainedText.Text,
            result.FreeRunRect_ChestsGainedText.Node.ActiveInTree, Player.GetSlotChestType(0)));
        // The first run is the best one so far.
        Assert.Equal("Best score " + result.FreeRunRect_DistanceTravelledText.Text, result.FreeRunRect_BestScoreText.Text);
        // A player without tricks is told nothing of them.
        Assert.False(result.FreeRunRect_StuntScoreGainedText.Node.ActiveInTree);
        Assert.False(Manager.isPanelActive(PanelId.UiCanvas_GamePlay));

        // The same button works now that the result has been open for a while.
        host.Tap(again);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_GamePlay), 20);
        host.Until(() => Level.InitializeDone, 30);
        // The new run must not inherit the number of continues, or its first price would not be
        // the lowest again.
        Assert.Equal((0, 0, PlayerState.Alive, 1f), (GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed),
            GameStateFlags.GetRunStatistic(StatId.CoinsCollected), Level.MainCharacterController.State, Time.Scale));
    }

    [Fact]
    public void Only_a_run_that_leads_further_than_all_before_it_is_called_the_best()
    {
        // Each distance is compared with the best so far, not with the last one: 500 beats 400
        // although 300 came between, and 100 beats nothing.
        foreach ((int distance, bool isBest) in new[] { (400, true), (300, false), (500, true), (100, false) })
        {
            StartRun();
            Die();
            // Set after the death, so that the distance he really ran doesn't count.
            GameStateFlags.SetRunStatistic(StatId.FreeRunDistanceRunned, distance);
            host.GiveUp();
            Assert.Equal(isBest, host.Await<UiCanvas_GameOver>().FreeRunRect_NewBest.Active);
            host.Run(3);
            host.GoBack();
        }
    }

    [Fact]
    public void Whoever_gets_coins_for_a_video_has_no_more_time_to_decide_than_others()
    {
        StartRun();
        Die();
        // Without coins the tap on the price opens a popup that offers a video for them.
        MainBase.UserDataInstance.setInt(SaveItemId.Coins, 0);
        host.TapOn(In(host.Await<UiCanvas_ContinueRun>(), "Content/Plate/Ways/Coins"));
        host.TapOn(host.Await<UiCanvas_Popup>().AddonHolder.Node.GetBelow<PopupAddon>()!.Node.Child("Video")!);
        Assert.True(Player.CurrentCoinAmount > 0 && Manager.GetLatestPanel() is UiCanvas_ContinueRun);
        // Nobody answers after the video, so the question has to run out by itself, and within
        // this limit.
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_GameOver), 10);
    }

    [Fact]
    public void Who_would_lose_a_bonus_is_asked_again_and_can_run_on()
    {
        StartRun();
        Die();
        // The bonus is what makes "No" open a second question instead of the result.
        Main.instance!.RuntimeStatisticsValues.CurrentRunBonus = new ActiveRunBonus(RunBonusType.Coins, 2);
        host.TapOn(In(host.Await<UiCanvas_ContinueRun>(), "Content/Plate/Ways/No"));
        host.Await<UiCanvas_Popup>();
        host.TapOn(Addon!.OKButton!.Node);
        host.Until(() => Level.MainCharacterController.State == PlayerState.Alive, 8);
    }

    [Fact]
    public void A_popup_that_is_closed_during_a_run_leaves_the_run_alone()
    {
        StartRun();
        host.Show(PopupType.RewardInfo);
        Manager.GetInstance<UiCanvas_Popup>()!.ClosePopupClicked();
        host.Run(1);
        // Closing the popup must neither change the game's state nor take the display away with
        // it.
        Assert.Equal((GameState.Game, true, false), (Program.State, Manager.isPanelActive(PanelId.UiCanvas_GamePlay),
            Manager.isPanelActive(PanelId.UiCanvas_Popup)));
    }

    [Fact]
    public void Doubled_coins_are_paid_once_and_lead_home()
    {
        StartRun();
        // He collects nothing more.
        Die();
        GameStateFlags.SetRunStatistic(StatId.CoinsCollected, 50);
        Main.instance!.RuntimeStatisticsValues.CurrentRunBonus = new ActiveRunBonus(RunBonusType.Coins, 1.2f);
        int coins = Player.CurrentCoinAmount;
        UiCanvas_GameOver result = (UiCanvas_GameOver)Manager.ShowGUIPanel(PanelId.UiCanvas_GameOver, null)!;
        // The 50 coins are worth 50 * 1.2 = 60 with the bonus. Showing the result pays only the 10
        // on top.
        Assert.Equal(coins + 10, Player.CurrentCoinAmount);
        host.Run(1.5f);
        result.DoubleCoinsWithAd_Clicked();
        // The second click must not pay again: doubling brings 60 once, which makes 70 with the 10
        // from before.
        result.DoubleCoinsWithAd_Clicked();
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home), 20);
        Assert.Equal(coins + 10 + 60, Player.CurrentCoinAmount);
    }

    [Fact]
    public void A_pause_holds_the_run_until_its_countdown_has_ended()
    {
        StartRun();
        host.Press(Key.Escape);
        UiCanvas_PauseMenu pause = host.Await<UiCanvas_PauseMenu>();
        // Something else sets time going during the pause. One frame later the pause has stopped
        // it again.
        Time.Scale = 1;
        host.Frame();
        Assert.Equal(0, Time.Scale);
        host.Tap(In(pause, "Content/Plate/Resume"));
        // The buttons fade and don't vanish.
        CanvasGroup buttons = pause.PauseLayout.Node.Get<CanvasGroup>()!;
        Assert.Equal((true, false), (buttons.Node.Active && buttons.Alpha > 0, buttons.TakesTouches));
        // It was a double click.
        host.Tap(In(pause, "Content/Plate/Resume"));
        host.Run(2);
        // After two seconds the countdown still runs, so time stands, but the buttons have faded
        // out completely.
        Assert.Equal((0, false), (Time.Scale, buttons.Node.Active));
        // He looks away, and says anew when it goes on.
        pause.ResetPanel();
        host.Run(2);
        Assert.Equal((true, 1, true), (buttons.Node.Active, buttons.Alpha, buttons.TakesTouches));
        // Two more seconds would have ended the countdown had it gone on. The reset has cancelled
        // it, and only a new request to resume starts it again.
        Assert.Equal(0, Time.Scale);
        host.Press(Key.Escape);
        host.Run(3.5f);
        Assert.Equal((1f, true), (Time.Scale, Bar.PauseButton.Node.Active));

        host.Press(Key.Escape);
        pause = host.Await<UiCanvas_PauseMenu>();
        host.Tap(In(pause, "Content/Plate/GiveUp"));
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home), 20);
        // Giving up leaves the pause without a countdown, so time has to be set going on this way
        // too.
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>He has declined to go on, or could not go on once more.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void No_pause_comes_between_a_lost_run_and_its_result(int goneOn)
    {
        StartRun();
        // This has to be set before he dies, since it decides whether he is asked at all. With 5
        // no question comes, and the test only waits.
        GameStateFlags.SetRunStatistic(StatId.KeepRunningUsed, goneOn);
        Die();
        if (goneOn == 0)
        {
            host.Await<UiCanvas_ContinueRun>();
            host.Press(Key.Escape);
        }
        else host.Run(2.7f);
        host.Run(0.5f);
        // The run is lost but its result is not there yet. Escape must not open the pause menu in
        // this gap, not even start loading it.
        host.Press(Key.Escape);
        Assert.False(Manager.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu) || Bar.PauseButton.Node.Active);

        // He looks away just now: his result still comes, and nothing covers the way out of it.
        host.Pause(true);
        host.Pause(false);
        // Losing the focus does open the pause menu, unlike Escape. The result has to come after
        // it is closed, and the pause button must stay hidden.
        host.Await<UiCanvas_PauseMenu>();
        host.Press(Key.Escape);
        host.Await<UiCanvas_GameOver>(3);
        Assert.False(Bar.PauseButton.Node.Active);
    }

    [Fact]
    public void Swipes_reach_the_runner_through_the_display()
    {
        StartRun();
        host.Run(1);
        // Shows first that the ray finds something at all. Otherwise the empty results below would
        // prove nothing.
        Assert.NotEmpty(Touched(TestHost.PixelOf(Bar.PauseButton.Node)));
        // Ten by ten points, from 0.05 to 0.95 of the screen each way. A graphic of the display
        // that takes touches would keep swipes from the runner.
        for (float y = 0.05f; y < 1; y += 0.1f)
            for (float x = 0.05f; x < 1; x += 0.1f)
                Assert.DoesNotContain(Touched(new Vector2(x * Screen.Width, y * Screen.Height)),
                    static hit => hit.Node!.GetAbove<UiCanvas_GamePlay>() != null);

        static List<UiHit> Touched(Vector2 pixel)
        {
            Tools.GraphicsRaycast(null, new Vector3(pixel, 0));
            // This is the list that Tools keeps itself, so read a result before sending the next
            // ray.
            return Tools.GraphicsRaycast_list;
        }
    }

    private void StartRun()
    {
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        // Waiting for home lets a test start several runs one after the other.
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home));
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "0");
        host.ArriveInRun();
        Assert.True(Manager.isPanelActive(PanelId.UiCanvas_GamePlay));
    }

    private static void Die()
    {
        // The energy has to go first. The check then finds none left and ends the run, and the
        // assertion stops the test here if it doesn't.
        Level.energyController.ProcessFallingOffTrackEnergyLoss();
        Assert.True(Level.MainCharacterController.ActiveController.CheckCollisionEnergyDeath());
    }
}
