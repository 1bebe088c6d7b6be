/*
 * Plays one long story through the screens: the age question and the comic, a first mission, its
 * reward, another character, a free run, and then a second start on the same folder. The private
 * steps work only in the order in which the test calls them, because each begins on the screen
 * where the one before has ended. The host is replaced halfway, while the folder stays and carries
 * the saved data over. Expected balances are sums of the constants and of what was collected in
 * the run.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>The game as a new player meets it, by nothing but his own keys and taps.</summary>
public sealed class FirstLoopTests : IDisposable
{
    /// <summary>
    /// These amounts are written down here and not read from the configuration, so a change of the
    /// prizes or prices there has to be followed here.
    /// </summary>
    private const int StartingPresent = 3000, FirstPrize = 300, StarReward = 200, ReachedReward = 200, FirstContinue = 300, DaysPresent = 500;

    private readonly TempFolder folder = new();
    private TestHost host;

    private static UserData Saved => MainBase.UserDataInstance;
    private static RunStatistics Run => Main.instance!.RuntimeStatisticsValues;
    private static MainCharacterController Runner => LevelController.instance!.MainCharacterController;
    /// <summary>
    /// Read anew at each use, so it follows the count of the run that is going on.
    /// </summary>
    private static int Collected => GameStateFlags.GetRunStatistic(StatId.CoinsCollected);

    public FirstLoopTests() => host = Program.Start(folder.Path, newPlayer: true);

    public void Dispose()
    {
        // The host works on the folder's path, so it has to end before the folder is removed.
        host.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void A_new_player_comes_through_two_runs_and_finds_everything_kept_the_next_time()
    {
        IntroduceHimself();
        WinFirstMission();
        ClaimReward();
        ChooseYandle();
        int distance = RunFreely();
        int coins = Player.CurrentCoinAmount;

        // Ending the first host before the second one starts makes this a real restart: whatever
        // is checked below must have come from the folder. The field takes the new host, so that
        // Dispose closes that one.
        host.Dispose();
        host = Program.Start(folder.Path, newPlayer: true);
        // The day's present waits for him, once.
        host.Await<UiCanvas_LoginCalendar>();
        host.TapOn(host.Await<UiCanvas_Popup>().AddonHolder.Node.GetBelow<PopupAddon>()!.OKButton!.Node);
        // The whole list is compared, so neither the age question nor the comic may have come
        // back.
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        // The second start adds the starting present again beside the one for the day: 4000 coins
        // before it become 4000 + 3000 + 500 = 7500.
        Assert.Equal((coins + StartingPresent + DaysPresent, 1, 1, 1), (Player.CurrentCoinAmount, MissionsAsset.Find(0)!.completion,
            Player.GetCompletedMissionsCount(), Player.GetClaimedMissionsCount()));
        // Two runs are the mission and the free run. Going on for coins does not count as a run of
        // its own.
        Assert.Equal((CharacterType.Yandle, distance, 2),
            (Player.SelectedCharacter, Saved.getInt(SaveItemId.BestScore_FreeRun), (int)Saved.getStat(StatId.CountRuns)));
    }

    private void IntroduceHimself()
    {
        UiCanvas_AgeGate gate = host.Await<UiCanvas_AgeGate>();
        // The tap on the slider picks an age. It has to be one at which the question for his data
        // follows, because Accept is tapped two lines below.
        host.Tap(gate.ageSlider.Node);
        host.TapOn(gate.PlayButton.Node);
        host.TapOn(gate.UserDataView.Node.Child("Accept")!);
        UiCanvas_IntroComic comic = host.Await<UiCanvas_IntroComic>();
        // The first picture shows without a tap, so the last of these taps is the one that closes
        // the comic.
        for (int left = comic.ComicImages.Length; left > 0; left--) host.TapOn(comic.Node);
    }

    /// <summary>It begins by itself.</summary>
    private void WinFirstMission()
    {
        // The moves are explained in this order. Each round waits until its explanation has gone,
        // or the next one would take the old panel for its own.
        foreach (Key move in (ReadOnlySpan<Key>)[Key.Left, Key.Right, Key.Up, Key.Down])
        {
            host.Await<UiCanvas_Tutorial>();
            host.Press(move);
            host.Until(() => !Manager.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial));
        }
        // From here on he runs into everything. The first hit is explained.
        host.TapOn(host.Await<UiCanvas_Tutorial>().GloveInfo.Node.Child("OK")!);
        host.GiveUp();
        UiCanvas_GameOver result = host.Await<UiCanvas_GameOver>();
        host.Run(3);
        // With 40 coins collected the text reads +40 and the balance is 3000 + 40 + 300 = 3340.
        Assert.Equal((1, "+" + ByteOrderUtil.IntToText(Collected), StartingPresent + Collected + FirstPrize),
            (MissionsAsset.Find(0)!.completion, result.MissionCompleted_CoinsGainedText.Text, Player.CurrentCoinAmount));
        host.TapOn(result.MissionCompleted_PrizeButton.Node);
    }

    private void ClaimReward()
    {
        UiCanvas_MissionCompleted prize = host.Await<UiCanvas_MissionCompleted>();
        host.Run(3);
        // Taken after the prize of the mission has been paid, so the sum below covers just the two
        // rewards of 200 that the journal brings.
        int coins = Player.CurrentCoinAmount;
        host.TapOn(In(prize, "Content/Go"));
        host.Await<UiCanvas_MissionJournal>();
        host.Await<UiCanvas_Popup>();
        host.TapOn(Addon!.OKButton!.Node);
        host.TapOn(Bar.CloseButton.Node);
        // There is nothing more when he looks again.
        host.TapOn(host.Await<UiCanvas_Home>().MissionJournalButton.Node);
        host.Await<UiCanvas_MissionJournal>();
        host.Run(2);
        Assert.Null(Addon);
        Assert.Equal((1, coins + StarReward + ReachedReward), (Player.GetClaimedMissionsCount(), Player.CurrentCoinAmount));
        host.TapOn(Bar.CloseButton.Node);
    }

    /// <summary>She asks for a video.</summary>
    private void ChooseYandle()
    {
        host.TapOn(host.Await<UiCanvas_Home>().CharacterButton.Node);
        UiCanvas_CharacterUpgrade screen = host.Await<UiCanvas_CharacterUpgrade>();
        host.TapOn(In(screen, "Content/Next"));
        // She is not chosen by a button of her own: the unlocking has to select her as well, and
        // closing the screen must not undo it.
        host.TapOn(screen.VideoCharacterUnlockButton.Node);
        host.TapOn(screen.closeButton!.Node);
        Assert.Equal(CharacterType.Yandle, Player.SelectedCharacter);
    }

    /// <summary>Pauses, dies, goes on for coins and dies again. Answers how far he came.</summary>
    private int RunFreely()
    {
        int coins = Player.CurrentCoinAmount;
        host.TapOn(host.Await<UiCanvas_Home>().FreeRunButton.Node);
        host.Await<UiCanvas_MissionTargetInfo>();
        host.Until(() => !Manager.isPanelActive(PanelId.UiCanvas_MissionTargetInfo));
        Assert.Equal((PlayMode.free_run, CharacterType.Yandle), (Run.PlayMode, Runner.currentCharacter));
        host.Press(Key.Escape);
        UiCanvas_PauseMenu pause = host.Await<UiCanvas_PauseMenu>();
        // The exact comparison below is meant: neither the pause nor the tap that ends it may move
        // him at all.
        float place = Runner.MyTransform.Position.Z;
        host.TapOn(pause.closeButton!.Node);
        Assert.Equal(place, Runner.MyTransform.Position.Z);

        UiCanvas_ContinueRun question = host.Await<UiCanvas_ContinueRun>();
        // From here on this is the place of his first death, against which both the way after it
        // and the final distance are measured.
        place = Runner.MyTransform.Position.Z;
        host.TapOn(question.ContinueWithCoinsButton.Node);
        // What he has collected counts at once, before the run is over: 4000 coins and 25
        // collected leave 4025 - 300 = 3725.
        Assert.Equal(coins + Collected - FirstContinue, Player.CurrentCoinAmount);
        // He has to get well past the place of the first death, or the distance could not be
        // greater than it at the end.
        host.Until(() => Runner.MyTransform.Position.Z > place + 20);
        host.GiveUp();
        UiCanvas_GameOver result = host.Await<UiCanvas_GameOver>();
        host.Run(3);
        // Read from the screen and compared with the saved best score further down, so the text
        // and the saved value check each other.
        int distance = int.Parse(result.FreeRunRect_DistanceTravelledText.Text, CultureInfo.InvariantCulture);
        Assert.True(distance > place);
        // Taken while the result still shows, because leaving that screen must not pay him a
        // second time.
        coins = Player.CurrentCoinAmount;
        host.TapOn(result.CloseButton.Node);
        host.Await<UiCanvas_Home>();
        Assert.Equal((distance, coins), (Saved.getInt(SaveItemId.BestScore_FreeRun), Player.CurrentCoinAmount));
        return distance;
    }
}
