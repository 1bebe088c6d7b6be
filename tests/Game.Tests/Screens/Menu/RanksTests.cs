/*
 * Checks the two rankings: the timed leaderboard against eleven opponents and the ladder of the
 * free run. The tests set scores in the saved data, move the clock with SkipDate and then read
 * places from the order of the rows on the screen. The place last seen and the number of opponents
 * passed are saved too, and they decide where the player's row starts and what is still to be
 * paid. That is why several tests open a panel, leave it and open it again.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class RanksTests : IDisposable
{
    private readonly StringWriter log = new();
    private readonly TestHost host;

    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    private static int SeenRank => Player.userData.getInt(SaveItemId.Leaderboard_Previous_Seen_Rank);
    private static int PassedOpponents => Player.userData.getInt(SaveItemId.FreeRunLeaderboardOpponentsPassed);

    /// <summary>
    /// The log is a field initializer and so exists before the host that writes to it.
    /// </summary>
    public RanksTests() => host = Start(log);

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_players_row_climbs_to_its_place_and_stays_there()
    {
        // The eleven opponents get 100 to 1100, so the player with 0 is twelfth.
        SetOpponents(index => 100 * (index + 1));
        Assert.Equal(12, SeenRank);
        host.Open<UiCanvas_Leaderboards>();
        Assert.Equal(12, PlaceShown());
        host.GoBack();

        // Level with the seventh from below, whom he passes.
        Player.Leaderboard_AddUserScore(700);
        UiCanvas_Leaderboards board = OpenBoard();
        // Half a second after opening, the row still shows the place and score from before.
        Assert.Equal((12, "0"), (PlaceShown(), PlayersRow(board).UserScoreText.Text));
        // A frame can be longer than a place takes.
        host.Run(3, step: 0.25f);
        // Only 800, 900, 1000 and 1100 are above 700, so he is fifth, and the prize for that place
        // has index 4.
        Assert.Equal((5, "700", ByteOrderUtil.IntToText(Configs.leaderboardSettings.rewards[4])),
            (PlaceShown(), PlayersRow(board).UserScoreText.Text, PlayersRow(board).RewardAmountText.Text));
        host.GoBack();
        Assert.Equal((5, true), (SeenRank, Bar.CoinsHolder.Node.ActiveInTree));

        // Others have overtaken him meanwhile.
        SetOpponents(index => 690 + 10 * index);
        OpenBoard();
        Assert.Equal(5, PlaceShown());
        host.Run(3);
        Assert.Equal(10, PlaceShown());

        // Also checks at each call that the numbers read 1 to 12 from top to bottom, even while
        // the player's row is on its way. Without a player's row it would return 0.
        int PlaceShown()
        {
            LeaderboardRowTemplate[] rows = Rows(Manager.GetInstance<UiCanvas_Leaderboards>()!);
            Assert.Equal(Enumerable.Range(1, 12), rows.Select(row => int.Parse(row.RowNumberText.Text, CultureInfo.InvariantCulture)));
            return Array.FindIndex(rows, row => row.player) + 1;
        }
    }

    [Theory]
    [InlineData(0, 0, 12)]
    [InlineData(550, 200, 8)]
    [InlineData(5000, 2000, 1)]
    public void A_challenge_that_has_ended_pays_what_it_shows_once(int score, int reward, int place)
    {
        // This first visit comes before the date is moved, so that a challenge is there to run
        // out.
        host.Open<UiCanvas_Leaderboards>();
        host.GoBack();
        Player.Leaderboard_AddUserScore(score);
        // With 550 points the six from 600 to 1100 are above the player, and so is the first
        // opponent, who leads the others: place 8. With 5000 he is above them all.
        SetOpponents(index => 100 * (index + 1));
        // So that they end with these scores, all but the first one, who always leads.
        Array.Clear(Configs.leaderboardSettings.character24hBaseValues);
        int coins = Player.CurrentCoinAmount;
        TestHost.SkipDate(TimeSpan.FromHours(30));
        UiCanvas_Leaderboards board = OpenBoard();
        Assert.Equal("Finished", board.TimeLeftText.Text);
        // The coins are there as soon as the board is, before the popup tells of them.
        Assert.Equal(coins + reward, Player.CurrentCoinAmount);
        host.Run(3);
        if (reward > 0)
        {
            Assert.Equal((place, NumberText.Times(reward)), (Array.FindIndex(Rows(board), row => row.player) + 1, Addon!.BottomText!.Text));
            // The winner sees his whole row.
            if (place == 1) Assert.Equal(1, board.ScrollRect.Position, 2);
            host.Tap(Addon.OKButton!.Node);
        }
        host.Until(() => board.TimeLeftText.Text != "Finished");
        // Fits rounds of 24 hours that follow each other without a pause: 30 hours after the
        // start, 48 - 30 = 18 are left of the second, less the seconds played.
        Assert.Equal(("Time left: 17h 59m", "0"), (board.TimeLeftText.Text, PlayersRow(board).UserScoreText.Text));
        host.Run(1);
        host.GoBack();
        host.Open<UiCanvas_Leaderboards>();
        host.Run(3);
        // The second visit pays nothing more, and two panels are the home screen and the board,
        // with no prize popup.
        Assert.Equal((coins + reward, 2), (Player.CurrentCoinAmount, Manager.activePanelCount));
    }

    [Fact]
    public void Who_leaves_the_final_standings_at_once_still_sees_his_prize()
    {
        host.Open<UiCanvas_Leaderboards>();
        host.GoBack();
        Player.Leaderboard_AddUserScore(100000);
        TestHost.SkipDate(TimeSpan.FromDays(1));
        OpenBoard();
        // Leaves before the rows have moved; the prize has to appear all the same.
        host.GoBack();
        Assert.Equal(("x2000", false), (Addon!.BottomText!.Text, Manager.isPanelActive(PanelId.UiCanvas_Leaderboards)));
        host.TapOn(Addon.OKButton!.Node);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
    }

    [Fact]
    public void Each_opponent_of_the_ladder_pays_once_and_waits_for_who_leaves_too_early()
    {
        int coins = Player.CurrentCoinAmount;
        Player.userData.setInt(SaveItemId.FreeRunLeaderboardScore, 1100);
        host.Open<UiCanvas_FreeRunLeaderboard>();
        host.GoBack();
        // Leaving this early pays nothing and marks nobody as passed, so the prize is still due at
        // the next visit.
        Assert.Equal((coins, 0), (Player.CurrentCoinAmount, PassedOpponents));
        for (int i = 0; i < 2; i++)
        {
            UiCanvas_FreeRunLeaderboard ladder = host.Open<UiCanvas_FreeRunLeaderboard>();
            host.Run(2);
            // The same values hold in both rounds: the first pays 300 for three opponents, the
            // second finds them already passed.
            Assert.Equal((coins + 300, 3, 5), (Player.CurrentCoinAmount, PassedOpponents, Array.IndexOf(Rows(ladder), PlayersRow(ladder))));
            if (i == 0) host.TapOn(Addon!.OKButton!.Node);
            Assert.Null(Addon);
            host.GoBack();
        }
    }

    [Fact]
    public void After_a_run_the_ladder_comes_before_the_result_and_leaves_it_a_background()
    {
        Configs.BooleanFlags |= GeneralConfigFlags.MissionEnergyDisabled;
        Manager.GetInstance<UiCanvas_Home>()!.ButtonStartFreeRunClicked();
        host.TapOn(host.Await<UiCanvas_FreeRunLeaderboard>().StartFreeRunButton.Node);
        host.ArriveInRun();
        LevelController.instance!.MainCharacterController.ZeroEnergy(DeathCause.Collision);
        host.GiveUp();
        UiCanvas_FreeRunLeaderboard ladder = host.Await<UiCanvas_FreeRunLeaderboard>();
        // The same panel opened from the home screen had this button; after a run it only shows
        // the standing.
        Assert.False(ladder.StartFreeRunButton.Node.ActiveInTree);
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_GameOver], Manager.activePanels.Select(panel => panel.panelType));
        Assert.Equal(UIBackgroundType.UIBackground_Default, Manager.GetCurrentBackground());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_ladder_that_has_become_shorter_opens_all_the_same(int opponents)
    {
        // More opponents are saved as passed than the list still has, so the number must not be
        // used as an index unchecked.
        Player.userData.setInt(SaveItemId.FreeRunLeaderboardOpponentsPassed, 5);
        Configs.FreeRunOpponents = Configs.FreeRunOpponents[..opponents];
        UiCanvas_FreeRunLeaderboard ladder = host.Open<UiCanvas_FreeRunLeaderboard>();
        host.Run(2);
        // The player's own row is added to those of the opponents, and having passed them all he
        // is at index 0.
        Assert.Equal((opponents + 1, 0), (Rows(ladder).Length, Array.IndexOf(Rows(ladder), PlayersRow(ladder))));
        Assert.Equal(opponents == 0, log.ToString().Contains("has no opponents", StringComparison.Ordinal));
    }

    /// <summary>Before anything moves on it.</summary>
    private UiCanvas_Leaderboards OpenBoard()
    {
        // Does not use host.Open, whose full second of waiting would be too long to see the rows
        // at rest.
        Manager.ShowGuiPanelAsync(PanelId.UiCanvas_Leaderboards);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Leaderboards));
        host.Run(0.5f);
        return Manager.GetInstance<UiCanvas_Leaderboards>()!;
    }

    /// <summary>
    /// Writes to the saved data under each opponent's own key; index 0 is the first opponent.
    /// </summary>
    private static void SetOpponents(Func<int, int> score)
    {
        for (int i = 0; i < Player.opponents.Length; i++) Player.userData.setInt(Player.opponents[i].scoreSaveValue, score(i));
    }

    /// <summary>
    /// The order of the children is the order on the screen, so an index in this array is a place
    /// less one.
    /// </summary>
    private static LeaderboardRowTemplate[] Rows(RankingPanel panel)
    {
        Node list = panel.LeaderboardLayout.Node;
        return [.. Enumerable.Range(0, list.ChildCount).Select(i => list.Child(i).Get<LeaderboardRowTemplate>()!)];
    }

    /// <summary>
    /// Single throws if the player has no row or more than one.
    /// </summary>
    private static LeaderboardRowTemplate PlayersRow(RankingPanel panel) => Rows(panel).Single(row => row.player);
}
