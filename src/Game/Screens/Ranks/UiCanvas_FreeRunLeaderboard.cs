/*
 * Starts the player's row where his last visit left it and lets it climb past the opponents whom
 * his best score has reached since. init builds the rows, then counts those opponents and adds up
 * their coins; AnimatePlayerRow, started while the rows are built, uses both numbers after its
 * first wait. The climb comes first, then the stored count of passed opponents grows, and only
 * then are coins given and shown. Closing leads back to the result if that lies underneath,
 * otherwise to the home screen.
 */
namespace Game;

/// <summary>The player's best free run on a ladder of opponents. Each of them pays when he is passed for the first time.</summary>
public sealed class UiCanvas_FreeRunLeaderboard : RankingPanel
{
    private const float HopHeight = 10, HopTime = 1;
    private static readonly Curve HopEase = new(new CurveKey(0, 0, 2, 2), new CurveKey(1, 1, 0, 0));

    /// <summary>Hidden after a run: the result's own buttons lead on.</summary>
    public UiRect StartFreeRunButton = null!;
    public UiRect BottomArea = null!;

    private long hopTween;
    /// <summary>
    /// Sum over the opponents passed in this visit, filled by init and paid by AnimatePlayerRow
    /// after the climb.
    /// </summary>
    private int passedReward;

    /// <summary>Opponents whom the player's row passes in this visit.</summary>
    public int opponentsPassed { get; private set; }

    private static FreeRunOpponent[] Opponents => Configs.FreeRunOpponents;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static bool IsAfterRun => Main.instance!.RuntimeStatisticsValues.GameState == GameState.Game;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (Opponents.Length == 0) Log.Warn("The ladder of free runs has no opponents.");
        if (IsAfterRun) StartFreeRunButton.Node.Active = BottomArea.Node.Active = false;
        // Has to come before the count, which needs playerRowIndex and the rows. The routine
        // started in here is not too early: it waits for FirstLook before it reads opponentsPassed
        // or passedReward.
        PopulateLeaderboards();
        int best = rows[playerRowIndex].UserScore;
        // Only opponents above the player's old place are looked at, so those paid for earlier are
        // left out. An equal score counts as passed. With 10 opponents, 3 of them passed before,
        // the row starts at 7 and the loop checks 6 down to 0.
        for (int i = playerRowIndex - 1; i >= 0; i--)
        {
            if (Opponents[i].OpponentScore > best) continue;
            passedReward += Opponents[i].RewardWhenPassed;
            opponentsPassed++;
        }
    }

    public override void show()
    {
        ShowOpeningAdvert("FreeRunLeaderboard");
        KeldaSdk.Instance.HideBanner();
    }

    public void PopulateLeaderboards()
    {
        ClearRows();
        // The order of the configuration becomes the order of the rows; init relies on it when it
        // uses the index of a row above the player for Opponents as well.
        foreach (FreeRunOpponent opponent in Opponents)
            ShowReward(AddOpponent(opponent.OpponentName, opponent.OpponentIcon, opponent.OpponentScore), opponent.RewardWhenPassed);
        // The list may have become shorter since the player passed his opponents.
        ShowReward(AddPlayer(Data.userData.getInt(SaveItemId.FreeRunLeaderboardScore),
            Opponents.Length - Data.userData.getInt(SaveItemId.FreeRunLeaderboardOpponentsPassed)), coins: 0);
        ShowRows();
        routineHandle = Routines.Shared.Run(AnimatePlayerRow());
    }

    public override void closeButton_Clicked()
    {
        bool overGameOver = Panels.isPanelActive(PanelId.UiCanvas_GameOver);
        // The end of this panel would take the result's background along.
        Close(immediate: false, !overGameOver);
        if (overGameOver) Panels.SetupBackground(UIBackgroundType.UIBackground_Default, existing: null);
        UIController.instance!.UpdateUI(UIUpdateReason.GUIPanelActivation,
            overGameOver ? PanelId.UiCanvas_GameOver : PanelId.UiCanvas_Home, "");
    }

    public override void OnCloseStarted()
    {
        Tween.Cancel(hopTween);
        base.OnCloseStarted();
    }

    /// <summary>
    /// An amount of 0 empties the text and hides the coin, which is how the player's own row goes
    /// without a reward.
    /// </summary>
    private static void ShowReward(LeaderboardRowTemplate row, int coins)
    {
        row.RewardAmountText.Text = coins > 0 ? ByteOrderUtil.IntToText(coins) : "";
        row.RewardImage.Node.Active = coins > 0;
    }

    private IEnumerator<Wait> AnimatePlayerRow()
    {
        yield return Wait.Seconds(FirstLook);
        if (opponentsPassed == 0 && IsAfterRun)
        {
            Hop();
            yield return Wait.Seconds(HopTime);
        }
        // A copy is counted down, because opponentsPassed is still needed below. With 2 passed,
        // the condition answers true twice and then false, which ends the climb.
        int left = opponentsPassed;
        IEnumerator<Wait> move = MovePlayerRow(-1, StepTime(opponentsPassed), _ => left-- > 0, SoundEffectId.None);
        while (move.MoveNext()) yield return move.Current;

        // Adds this visit's number to the stored total, from which the next visit takes the
        // starting place. Until this has run, a new visit would count the same opponents again.
        Data.userData.addInt(SaveItemId.FreeRunLeaderboardOpponentsPassed, opponentsPassed);
        if (passedReward < 1) yield break;
        Data.GiveCurrency(GlobalType.Currency_Coins, passedReward, CurrencyGainReason.free_run_leaderboard, updateUi: false);
        Panels.RewardType = "FreeRunLeaderBoardsdouble";
        Panels.ShowRewardAsync(passedReward, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
    }

    /// <summary>The player has passed nobody: his row falls back into its place.</summary>
    private void Hop()
    {
        Tween.Cancel(hopTween);
        Node row = rows[playerRowIndex].Node;
        SwitchLayout(false);
        Lift(row);
        // The path starts and ends at the row's own place, so nothing has to be put back. A row at
        // height -200 goes to -190, -200, -190 and -200 within HopTime, the same second that
        // AnimatePlayerRow waits.
        Vector3 place = row.LocalPosition with { Z = 0 }, above = place + new Vector3(0, HopHeight, 0);
        hopTween = Tween.Path(row, [above, place, above, place], HopTime, new TweenOptions(Ease: HopEase));
    }
}
