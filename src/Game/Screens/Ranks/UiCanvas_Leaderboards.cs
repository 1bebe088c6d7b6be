/*
 * Shows either the final standings of an ended challenge or the running one, through the same rows
 * and the same animation. init chooses between them and may call itself once with the result of
 * the check for old challenges. AnimatePlayerRow counts the score up from the one last seen, moves
 * the row to its new place and, for final standings, goes on to the reward. ClaimRewardClosed then
 * loads the running challenge and starts the animation anew. The flag showingFinalStandings ties
 * these steps together and keeps the reward from being shown twice.
 */
namespace Game;

/// <summary>
/// The challenge of a day. When one has ended meanwhile, its final standings come first, then the player's reward, then the next challenge.
/// </summary>
public sealed class UiCanvas_Leaderboards : RankingPanel, IRewardGiver
{
    private const int ChallengeSeconds = 86400;
    /// <summary>Seconds in which the player's score counts up.</summary>
    private const float CountTime = 1;

    public UiText TimeLeftText = null!;

    /// <summary>
    /// True from init until ClaimFinalReward clears it. While it is set, finalPlayerScore and
    /// standings belong to the ended challenge.
    /// </summary>
    private bool showingFinalStandings;
    private int finalPlayerScore;
    private LeaderboardEntry[] standings = [];
    private int secondsLeft;

    /// <summary>Old challenges have been looked for since the program started.</summary>
    public static bool leaderboardsStartUpCheckDone { get; set; }

    private static int[] Rewards => Configs.leaderboardSettings.rewards;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static UiCanvas_Home? Home => GUIPanels.instance.Live()?.GetInstance<UiCanvas_Home>();

    /// <summary>The score that the player saw last.</summary>
    private static int SeenScore
    {
        get => Main.instance!.RuntimeStatisticsValues.PlayerLeaderboardScoreBeforeRun;
        set => Main.instance!.RuntimeStatisticsValues.PlayerLeaderboardScoreBeforeRun = value;
    }

    public static object?[] GetArgs(int finalScore, LeaderboardEntry[]? finalStandings, bool ignored) =>
        [finalScore, finalStandings, ignored];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        // Missing or empty final standings fail this pattern, so such arguments lead to the
        // running challenge.
        if (args is [int score, LeaderboardEntry[] { Length: > 0 } final, ..])
        {
            (showingFinalStandings, finalPlayerScore, standings) = (true, score, final);
            TimeLeftText.Text = LocalizationTable.Get(TextId.txt_finished);
        }
        else
        {
            SetValuesFromLeaderboards();
            // Only a call without arguments looks for an ended challenge. The call below passes
            // some, so it cannot come here again, even when the check finds nothing.
            if (args is null && (secondsLeft < 1 || !leaderboardsStartUpCheckDone))
            {
                // Read before the check, so that the score belongs to the challenge that is being
                // checked, whatever the check does to the stored one.
                score = Data.Leaderboard_UserScore;
                final = Data.LeaderboardStartUpCheck(false);
                leaderboardsStartUpCheckDone = true;
                init(GetArgs(score, final, ignored: false), linkedLoads: null);
                return;
            }
        }
        PopulateLeaderboards();
    }

    public override void show()
    {
        Home.Live()?.LeaderboardShown();
        Data.userData.addInt(SaveItemId.Hint_Leaderboard_Seen_Count, 1);
        ShowAdverts("Leaderboards");
    }

    public void SetValuesFromLeaderboards()
    {
        standings = Data.ReturnInFinalScoreFormat(Data.opponents);
        int now = MainBase.SecondsSinceEpochNow, start = Data.userData.getInt(SaveItemId.Time_LeaderboardStart);
        // A start of 0 means that no start is stored, and the full day is shown. Otherwise, a
        // challenge that began 80000 seconds ago has 6400 left, and one that began 90000 seconds
        // ago has 0 instead of -3600.
        secondsLeft = Math.Max(0, (start == 0 ? now : start) + ChallengeSeconds - now);
        TimeLeftText.Text = secondsLeft < 1 ? LocalizationTable.Get(TextId.txt_finished)
            : LocalizationTable.Get(TextId.txt_time_left) + " " + Tools.returnTimeInHoursMinutesSecondsFormat(secondsLeft);
    }

    public void PopulateLeaderboards()
    {
        ClearRows();
        foreach (LeaderboardEntry entry in standings) AddOpponent(entry.name, entry.icon, entry.score);
        // The row begins with the score and the place that the player saw last, so that the
        // animation has something to catch up on. The stored rank counts from 1, the place from 0.
        AddPlayer(SeenScore, Data.userData.getInt(SaveItemId.Leaderboard_Previous_Seen_Rank) - 1);
        ShowRows();
        routineHandle = Routines.Shared.Run(AnimatePlayerRow());
    }

    /// <summary>Shows the next challenge.</summary>
    public void ClaimRewardClosed()
    {
        // Replaces the final standings before the rows are rebuilt from them. The flag has been
        // cleared by then, so the new animation uses the running score.
        SetValuesFromLeaderboards();
        PopulateLeaderboards();
    }

    void IRewardGiver.RewardPopupClosed() => ClaimRewardClosed();

    public override void closeButton_Clicked()
    {
        bool overGameOver = Panels.isPanelActive(PanelId.UiCanvas_GameOver);
        Close(immediate: false, !overGameOver);
        UIController.instance!.UpdateUI(UIUpdateReason.GUIPanelActivation,
            overGameOver ? PanelId.UiCanvas_GameOver : PanelId.UiCanvas_Home, "");
    }

    public override void OnCloseStarted()
    {
        KeldaSdk.Instance.HideBanner();
        // Who leaves early still learns what he has won. After a run a popup would lead past the result.
        if (showingFinalStandings && Main.instance!.RuntimeStatisticsValues.GameState == GameState.MainMenu)
            ClaimFinalReward(PlaceOf(finalPlayerScore));
        base.OnCloseStarted();
    }

    public override void OnPanelDestroyed()
    {
        if (MainBase.quitting || Home.Live() is not { } home) return;
        home.CheckHints();
        if (!UiCanvas_Home.LoginCalendarShowed) home.ShowLoginCalendarAutomatically(false);
    }

    protected override void SetRowPlace(LeaderboardRowTemplate row, int index)
    {
        base.SetRowPlace(row, index);
        // A reward belongs to the place and not to the one who holds it, so the text is set again
        // whenever a row is given a place.
        row.RewardAmountText.Text = ByteOrderUtil.IntToText(RewardFor(index));
    }

    private IEnumerator<Wait> AnimatePlayerRow()
    {
        yield return Wait.Seconds(FirstLook);
        UiText shown = rows[playerRowIndex].UserScoreText;
        // The old score must be read before the next line overwrites it. Storing the new one at
        // once means that a visit cut short does not count up again.
        int before = SeenScore, score = showingFinalStandings ? finalPlayerScore : Data.Leaderboard_UserScore;
        SeenScore = score;
        for (float time = 0; time < CountTime && score > before; time += Time.Delta)
        {
            // From 100 to 300, half of CountTime shows 200. The result is rounded up and is at
            // least 1, so a count from 0 starts with 1. A score that has not grown skips the loop
            // and is written below.
            shown.Text = ByteOrderUtil.IntToText(Math.Max(1, (int)MathF.Ceiling(time / CountTime * (score - before) + before)));
            yield return Wait.NextFrame;
        }
        shown.Text = ByteOrderUtil.IntToText(score);

        // From row 7 with three better opponents, the place is 3 and climbs is 4, so the row moves
        // up. Upwards it passes equal scores and downwards it stops at them, which agrees with
        // PlaceOf.
        int climbs = playerRowIndex - PlaceOf(score), direction = climbs > 0 ? -1 : 1;
        IEnumerator<Wait> move = MovePlayerRow(direction, StepTime(Math.Abs(climbs)),
            passed => direction < 0 ? score >= passed.UserScore : score < passed.UserScore,
            direction < 0 ? SoundEffectId.RankUp : SoundEffectId.None);
        while (move.MoveNext()) yield return move.Current;
        // With a reward, the popup's closing brings the next challenge through RewardPopupClosed;
        // without one, nothing would, so it is called here.
        if (showingFinalStandings && !ClaimFinalReward(PlaceOf(score))) ClaimRewardClosed();
    }

    /// <summary>The coins are the player's since the challenge was looked for; this shows them. False when there are none.</summary>
    private bool ClaimFinalReward(int place)
    {
        int reward = RewardFor(place);
        if (reward > 0)
        {
            Panels.RewardType = "LeaderBoardsdouble";
            Panels.ShowRewardAsync(reward, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
        }
        // These three steps are needed without a reward too: they move the seen rank and score
        // over to the running challenge and clear the flag, so that closing the panel does not
        // claim again.
        Data.userData.setInt(SaveItemId.Leaderboard_Previous_Seen_Rank, Data.GetLeaderboardRank());
        showingFinalStandings = false;
        SeenScore = Data.Leaderboard_UserScore;
        return reward > 0;
    }

    /// <summary>The player's place, from 0. Of equal scores his is better.</summary>
    private int PlaceOf(int score) => standings.Count(entry => entry.score > score);

    /// <summary>
    /// Places beyond the list earn nothing: with three rewards, place 2 gets the last one and place
    /// 3 gets 0.
    /// </summary>
    private static int RewardFor(int place) => place < Rewards.Length ? Rewards[place] : 0;
}
