/*
 * Turns the counters of the finished run into rewards and into the texts of the result screen.
 * GiveResults must run first: it copies the counters into fields, works out the run bonus and
 * books it. WriteResults then fills the texts that the three layouts have in common through Shown,
 * and hands over to WriteFreeRun, WriteMission or WriteLost for the rest. CountUp later replaces
 * the coins and the stunt score with numbers that climb to the same amounts.
 */
namespace Game;

// What the run has brought. A free run, a mission that was won and one that was lost have a layout each.
public sealed partial class UiCanvas_GameOver
{
    private const float CountTime = 0.6f;

    public UiRect MissionCompletedRect = null!;
    public UiText MissionCompleted_StuntScoreGainedText = null!;
    public UiText MissionCompleted_StuntRankText = null!;
    public UiText MissionCompleted_CoinsGainedText = null!;
    public UiRect MissionCompleted_RunBonusStuntRect = null!;
    public UiText MissionCompleted_RunBonusStuntText = null!;
    public UiRect MissionCompleted_RunBonusCoinsRect = null!;
    public UiText MissionCompleted_RunBonusCoinsText = null!;
    public UiText MissionCompleted_RestartissionButtonText = null!;
    public UiText MissionCompleted_NextMissionButtonText = null!;
    /// <summary>Leads to what the mission has brought, if that is anything.</summary>
    public UiRect MissionCompleted_PrizeButton = null!;
    /// <summary>
    /// Pairs with MissionCompleted_Stars by index: position i shows either its empty or its full
    /// star. The full stars must therefore reach as far as the number of stars that can be won.
    /// </summary>
    public UiRect[] MissionCompleted_EmptyStars = [];
    public UiRect[] MissionCompleted_Stars = [];

    public UiRect FreeRunRect = null!;
    /// <summary>Either the rank or the energy is shown, as free runs bring energy or not.</summary>
    public UiRect FreeRunLeaderboardLayout = null!;
    public UiRect FreeRunEnergyLayout = null!;
    public UiText FreeRunRect_DistanceTravelledText = null!;
    public UiText FreeRunRect_BestScoreText = null!;
    /// <summary>Shines behind a distance that is the best so far.</summary>
    public Node FreeRunRect_NewBest = null!;
    public UiText FreeRunRect_FreeRunRankText = null!;
    public UiText FreeRunRect_EnergyGainedText = null!;
    /// <summary>Each checkpoint brings a chest, beside its energy.</summary>
    public UiText FreeRunRect_ChestsGainedText = null!;
    public UiText FreeRunRect_StuntScoreGainedText = null!;
    public UiText FreeRunRect_StuntRankText = null!;
    public UiText FreeRunRect_CoinsGainedText = null!;
    public UiText FreeRunRect_NextMissionButtonText = null!;
    public UiRect FreeRunRect_RunBonusStuntRect = null!;
    public UiText FreeRunRect_RunBonusStuntText = null!;
    public UiRect FreeRunRect_RunBonusCoinsRect = null!;
    public UiText FreeRunRect_RunBonusCoinsText = null!;
    public Image FreeRunRect_RestartButton = null!;
    public Image FreeRunRect_NextMissionButton = null!;
    /// <summary>On the restart button of free runs that bring energy.</summary>
    public Sprite OrangeButtonSprite = null!;

    public UiRect TryAgainRect = null!;
    /// <summary>How near the next star was.</summary>
    public UiText TryAgainRect_ProgressText = null!;
    public Image TryAgainRect_GoalImage = null!;
    public Image TryAgainRect_ProgressFill = null!;
    public UiText TryAgainRect_GoalText = null!;
    public UiText TryAgainRect_StoryText = null!;
    public UiText TryAgainRect_StuntScoreGainedText = null!;
    public UiText TryAgainRect_StuntRankText = null!;
    public UiText TryAgainRect_CoinsGainedText = null!;
    public UiRect TryAgainRect_RunBonusStuntRect = null!;
    public UiText TryAgainRect_RunBonusStuntText = null!;
    public UiRect TryAgainRect_RunBonusCoinsRect = null!;
    public UiText TryAgainRect_RunBonusCoinsText = null!;
    public UiText TryAgainRect_DoubleCoinsButtonMultiplyText = null!;

    // Kept from the run, whose counters are empty once the menu loads.
    private int coins;
    private int energy;
    private int stuntScore;
    /// <summary>
    /// Only the extra part that the bonus adds, not the total. It stays 0 if the run had no bonus
    /// of this kind.
    /// </summary>
    private int runBonusCoins;
    private int runBonusStuntScore;

    /// <summary>
    /// The texts and rectangles that the three results share, so that code which writes them need
    /// not know which one is open.
    /// </summary>
    private readonly record struct Layout(UiRect Root, UiText StuntScore, UiText StuntRank, UiText Coins, UiRect BonusStunt,
        UiText BonusStuntText, UiRect BonusCoins, UiText BonusCoinsText);

    /// <summary>
    /// Chosen anew at each reading from playMode and HasWon, so playMode has to be set before the
    /// first use. Whatever is neither a free run nor won gets the layout for trying again.
    /// </summary>
    private Layout Shown => playMode == PlayMode.free_run
        ? new Layout(FreeRunRect, FreeRunRect_StuntScoreGainedText, FreeRunRect_StuntRankText, FreeRunRect_CoinsGainedText,
            FreeRunRect_RunBonusStuntRect, FreeRunRect_RunBonusStuntText, FreeRunRect_RunBonusCoinsRect, FreeRunRect_RunBonusCoinsText)
        : HasWon
            ? new Layout(MissionCompletedRect, MissionCompleted_StuntScoreGainedText, MissionCompleted_StuntRankText,
                MissionCompleted_CoinsGainedText, MissionCompleted_RunBonusStuntRect, MissionCompleted_RunBonusStuntText,
                MissionCompleted_RunBonusCoinsRect, MissionCompleted_RunBonusCoinsText)
            : new Layout(TryAgainRect, TryAgainRect_StuntScoreGainedText, TryAgainRect_StuntRankText, TryAgainRect_CoinsGainedText,
                TryAgainRect_RunBonusStuntRect, TryAgainRect_RunBonusStuntText, TryAgainRect_RunBonusCoinsRect,
                TryAgainRect_RunBonusCoinsText);

    /// <summary>
    /// Books the score and the bonus, so a second call would give them twice. It has to come before
    /// WriteResults, which reads these fields and asks for the rank that includes the new score.
    /// </summary>
    private void GiveResults()
    {
        coins = GameStateFlags.GetRunStatistic(StatId.CoinsCollected);
        energy = GameStateFlags.GetRunStatistic(StatId.CountEnergyCollected);
        stuntScore = GameStateFlags.GetRunStatistic(StatId.StuntScoreGained);
        ActiveRunBonus bonus = RunValues.CurrentRunBonus;
        // The bonus value multiplies the whole score, and only the gain is kept. A value of 1.5 on
        // a score of 101 gives 151.5, cut to 151, so the bonus is 50.
        if (bonus.RunBounusType == RunBonusType.StuntScore) runBonusStuntScore = (int)(bonus.RunBonusValue * stuntScore) - stuntScore;
        if (bonus.RunBounusType == RunBonusType.Coins) runBonusCoins = (int)(bonus.RunBonusValue * coins) - coins;
        Data.Leaderboard_AddUserScore(stuntScore + runBonusStuntScore);
        // Only the bonus is paid here; the run's own coins are left out of the amount.
        if (runBonusCoins > 0) Data.CoinsGiven(runBonusCoins, CurrencyGainReason.run_bonus, ignored: true);
    }

    private void WriteResults()
    {
        Layout shown = Shown;
        shown.StuntScore.Text = NumberText.Plus(stuntScore);
        // The parent is switched, so whatever stands beside the number vanishes with it while
        // stunts are not available.
        shown.StuntScore.Node.Parent!.Active = Data.IsStuntsAvailable;
        shown.StuntRank.Text = Rank(Data.GetLeaderboardRank());
        shown.Coins.Text = NumberText.Plus(coins);
        shown.BonusStunt.Node.Active = runBonusStuntScore > 0;
        shown.BonusStuntText.Text = Bonus(runBonusStuntScore);
        shown.BonusCoins.Node.Active = runBonusCoins > 0;
        shown.BonusCoinsText.Text = Bonus(runBonusCoins);
        if (playMode == PlayMode.free_run) WriteFreeRun();
        else if (HasWon) WriteMission();
        else WriteLost();
    }

    private void WriteLost()
    {
        TryAgainRect_DoubleCoinsButtonMultiplyText.Text = NumberText.Times(Configs.gameEndAdMultiplier);
        // Replaces the picture that init has set, which is the character's usual one. This and the
        // multiplier do not depend on the mission, so they are written before the search that may
        // end the method.
        Figure.Sprite = ResLoad.instance!.characterInfoAsset.GetCharacterIconLost(RunnerType);
        if (MissionsAsset.Find(RunValues.CurrentMissionIndex) is not { } mission) return;
        TryAgainRect_GoalText.Text = ResLoad.instance.missionsInfoAsset.GetObjectiveText(mission.MissionGoal);
        TryAgainRect_StoryText.Text = LocalizationTable.Translate(mission.MissionDesc);
        TryAgainRect_GoalImage.Sprite = ResLoad.GetImage(ResLoad.instance!.missionsInfoAsset.GetMissionIcon(mission.MissionGoal));
        // Who has all stars runs for the last one again.
        int target = RunValues.GetMissionTarget(-1, mission.isMissionCompleted);
        // Progress from before this run counts too. With 8 at the start and 5 from the run against
        // a target of 10, done is 13, but the text and the bar stop at 10.
        int done = RunValues.GrindProgressAtStart + RunValues.GetMissionProgress(-1, mission.isMissionCompleted);
        TryAgainRect_ProgressText.Text = NumberText.Of(Math.Min(done, target), target);
        // The cast comes before the division: 7 of 10 would be 0 in whole numbers instead of 0.7.
        // A target of 0 leaves the bar empty rather than dividing by it.
        BarFill.Setup(TryAgainRect_ProgressFill, target > 0 ? (float)Math.Min(done, target) / target : 0);
        // The numbers are seconds, not the bottles that the picture shows.
        if (RunValues.CurrentMissionType == MissionType.Refill_Timed)
            TryAgainRect_ProgressText.Text += LocalizationTable.Get(TextId.txt_seconds_short);
    }

    private void WriteFreeRun()
    {
        // The flag is worded the other way round: energy exists as long as it is not set. It
        // decides between two looks, with the energy, the best score and the mission button on one
        // side and the rank on the other.
        bool hasEnergy = !Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled);
        WriteFreeRunRank();
        FreeRunRect_DistanceTravelledText.Text = ByteOrderUtil.IntToText(GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned));
        FreeRunRect_BestScoreText.Text = LocalizationTable.Get(TextId.txt_best_score) + " "
            + ByteOrderUtil.IntToText(Data.userData.getInt(SaveItemId.BestScore_FreeRun));
        FreeRunRect_NewBest.Active = RunValues.HasNewBestDistance;
        FreeRunRect_EnergyGainedText.Text = NumberText.Plus(energy);
        FreeRunRect_ChestsGainedText.Text = NumberText.Plus(RunValues.FreeRunDistanceTargetsCompleted);
        FreeRunLeaderboardLayout.Node.Active = !hasEnergy;
        FreeRunRect_BestScoreText.Node.Active = hasEnergy;
        // A player whose energy was full could not find any.
        FreeRunEnergyLayout.Node.Active = hasEnergy && energy > 0;
        FreeRunRect_NextMissionButton.Node.Active = hasEnergy;
        if (hasEnergy) FreeRunRect_RestartButton.Sprite = OrangeButtonSprite;
        // Stops at the last mission: with 12 missions, 9 completed ones name number 10, and 12
        // completed ones name 12 again, not 13.
        FreeRunRect_NextMissionButtonText.Text = MissionName(Math.Min(Data.GetCompletedMissionsCount() + 1, MissionCount));
    }

    /// <summary>
    /// Also called by Flash once the ranks have been closed, because the saved number of passed
    /// opponents may have grown by then.
    /// </summary>
    private void WriteFreeRunRank()
    {
        int opponents = Configs.FreeRunOpponents.Length;
        int passed = Math.Clamp(Data.userData.getInt(SaveItemId.FreeRunLeaderboardOpponentsPassed), 0, opponents);
        // Nobody passed means the last place, behind all opponents. With 10 opponents, 3 passed
        // give rank 8 and 10 passed give rank 1. The clamp keeps the rank in this range if the
        // saved number is larger than the list.
        FreeRunRect_FreeRunRankText.Text = Rank(opponents + 1 - passed);
    }

    private void WriteMission()
    {
        // No way is lost with this button: after a win CloseClicked only calls RunClicked.
        CloseButton.Node.Active = false;
        // With one-star missions a win fills all three stars. Otherwise the mission's own
        // completion counts, or 0 if the mission is not found.
        int stars = Configs.IsFlagEnabled(GeneralConfigFlags.UseOneStarMissions) ? 3
            : MissionsAsset.Find(RunValues.CurrentMissionIndex)?.completion ?? 0;
        // Each turn switches on one of the two stars at its place. With 3 places and 2 stars these
        // are full, full, empty. Nothing is switched off here, so the stars must be hidden
        // beforehand.
        for (int i = 0; i < MissionCompleted_EmptyStars.Length; i++)
            (i < stars ? MissionCompleted_Stars : MissionCompleted_EmptyStars)[i].Node.Active = true;
        // The index counts from 0 and the shown number from 1, so index 4 is mission 5.
        MissionCompleted_RestartissionButtonText.Text = MissionName(Data.SelectedMissionIndex + 1);
        MissionCompleted_PrizeButton.Node.Active = RunValues.MissionRewards.Length > 0;
        int completed = Data.GetCompletedMissionsCount();
        // After the last mission the whole button goes, as there is no number left to put on it.
        bool hasNext = completed < MissionCount;
        MissionCompleted_NextMissionButtonText.Text = hasNext ? MissionName(completed + 1) : "";
        MissionCompleted_NextMissionButtonText.Node.Parent!.Active = hasNext;
    }

    /// <summary>
    /// Writes a growing share of the amount each frame: 100 coins stand at 50 after 0.3 of the 0.6
    /// seconds.
    /// </summary>
    private static IEnumerator<Wait> CountUp(UiText text, int amount)
    {
        for (float elapsed = 0; elapsed < CountTime; elapsed += Time.Delta)
        {
            text.Text = NumberText.Plus((int)(amount * elapsed / CountTime));
            yield return Wait.NextFrame;
        }
        // The loop ends before it ever writes the full share, so the exact amount has to be set
        // here.
        text.Text = NumberText.Plus(amount);
    }

    private static int MissionCount => ResLoad.instance!.missionsAsset.Missions.Length;
    private static string MissionName(int number) => LocalizationTable.Format(TextId.txt_mission_arg, number);
    private static string Rank(int rank) => LocalizationTable.Get(TextId.txt_your_rank) + " " + ByteOrderUtil.IntToText(rank);
    /// <summary>
    /// Joined without a space, unlike in Rank, so any gap or sign before the number must come from
    /// the translated text.
    /// </summary>
    private static string Bonus(int amount) => LocalizationTable.Get(TextId.txt_run_bonus) + ByteOrderUtil.IntToText(amount);
}
