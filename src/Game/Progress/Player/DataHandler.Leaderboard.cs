/*
 * Scores and times live in the save, and opponents only ties each name and icon to its save value.
 * LeaderboardStartUpCheck drives the challenge: it starts the first one, lets the opponents gain
 * for the time since the last check, and after the end pays the player and begins anew.
 * Leaderboard_HaveChallengeEnded sets a flag that stops the player's score until that check clears
 * it. A start time of 0 means that no challenge has begun.
 */
namespace Game;

// A challenge of one day against made-up opponents, whose scores grow with the time.
public sealed partial class DataHandler
{
    private const int ChallengeSeconds = SecondsPerDay;
    private const int LowestFirstScore = 100, HighestFirstScore = 1000;

    private static readonly string[] OpponentNames =
        ["Hazel", "Brindle", "Oona", "Pip_9", "Tuula", "Rusty", "Zofia", "Nilo", "Mr. Fig", "Jorun", "Wren"];

    private static readonly SpriteId[] OpponentIcons =
    [
        SpriteId.Mini_Face_11, SpriteId.Mini_Face_1, SpriteId.Mini_Face_2, SpriteId.Mini_Face_3, SpriteId.Mini_Face_4,
        SpriteId.Mini_Face_5, SpriteId.Mini_Face_6, SpriteId.Mini_Face_7, SpriteId.Mini_Face_8, SpriteId.Mini_Face_9,
        SpriteId.Mini_Face_10,
    ];

    private static MTRandom Random => Main.instance!.RandomGenerator;

    /// <summary>
    /// Score values are found by position, so OpponentNames, OpponentIcons and the consecutive save
    /// ids must stay in step. Reordering the names would hand saved scores to other opponents.
    /// </summary>
    public LeaderboardOpponent[] opponents { get; } = [.. OpponentNames.Select(static (name, i) =>
        new LeaderboardOpponent(name, OpponentIcons[i], SaveItemId.Leaderboards_OpponentScore_1 + i))];

    public int Leaderboard_UserScore => userData.getInt(SaveItemId.UserLeaderboard_Score);

    public void Leaderboard_AddUserScore(int score)
    {
        if (!Leaderboard_HaveChallengeEnded()) userData.addInt(SaveItemId.UserLeaderboard_Score, score);
    }

    /// <summary>The player's rank from 1. Of equal scores his is better.</summary>
    public int GetLeaderboardRank()
    {
        // Only higher scores push the player down: with 300 against 500, 300 and 200 he is second.
        // Behind all opponents his rank is opponents.Length + 1.
        int rank = 1;
        foreach (LeaderboardOpponent opponent in opponents)
            if (userData.getInt(opponent.scoreSaveValue) > Leaderboard_UserScore) rank++;
        return rank;
    }

    /// <summary>
    /// The scores are read from the save now, so the entries keep them when BeginChallenge draws
    /// new ones.
    /// </summary>
    public LeaderboardEntry[] ReturnInFinalScoreFormat(LeaderboardOpponent[] opponents) => Array.ConvertAll(opponents,
        opponent => new LeaderboardEntry { name = opponent.name, icon = opponent.icon, score = userData.getInt(opponent.scoreSaveValue) });

    /// <summary>Once the challenge is over, nothing more counts until the next one begins.</summary>
    public bool Leaderboard_HaveChallengeEnded()
    {
        if (userData.getFlag(SaveFlagId.Leaderboard_ChallengeEnded)) return true;
        int start = userData.getInt(SaveItemId.Time_LeaderboardStart);
        // A clock set back makes the difference negative, which counts as still running.
        if (start == 0 || MainBase.SecondsSinceEpochNow - start < ChallengeSeconds) return false;
        userData.setFlag(SaveFlagId.Leaderboard_ChallengeEnded, true);
        return true;
    }

    /// <summary>
    /// Brings the scores up to now. When a challenge is over it is paid and the next one begins; then this answers the opponents' last
    /// scores, at the very first time their first ones, otherwise nothing.
    /// </summary>
    public LeaderboardEntry[] LeaderboardStartUpCheck(bool ignored)
    {
        int now = MainBase.SecondsSinceEpochNow, start = userData.getInt(SaveItemId.Time_LeaderboardStart);
        LeaderboardEntry[] scores = [];
        if (start == 0)
        {
            userData.setInt(SaveItemId.Time_LeaderboardStart, now);
            BeginChallenge();
            scores = ReturnInFinalScoreFormat(opponents);
            // This is the lowest possible rank, 12 with 11 opponents.
            userData.setInt(SaveItemId.Leaderboard_Previous_Seen_Rank, opponents.Length + 1);
        }
        else
        {
            // Who comes back later finds the scores of the end.
            LetOpponentsScore(start + Math.Min(now - start, ChallengeSeconds));
            if (now - start >= ChallengeSeconds)
            {
                // The last scores and the reward must be taken before BeginChallenge overwrites
                // the opponents' scores and sets the player's to 0.
                scores = ReturnInFinalScoreFormat(opponents);
                // The start moves by whole days and keeps its time of day: after 200000 seconds it
                // moves by 172800, and 27200 of the new challenge are already gone. However many
                // days were missed, one reward is paid.
                userData.addInt(SaveItemId.Time_LeaderboardStart, (now - start) / ChallengeSeconds * ChallengeSeconds);
                GiveLeaderboardReward(ignored);
                BeginChallenge();
                userData.setFlag(SaveFlagId.Leaderboard_ChallengeEnded, false);
            }
        }
        // The next gain of the opponents counts from here.
        userData.setInt(SaveItemId.Time_LeaderboardCheck, now);
        return scores;
    }

    /// <summary>Coins for the player's rank.</summary>
    public void GiveLeaderboardReward(bool ignored)
    {
        int[] rewards = Configs.leaderboardSettings.rewards;
        int rank = GetLeaderboardRank();
        // Rank 1 takes rewards[0]; ranks past the end of the list get nothing.
        if (rank <= rewards.Length) CoinsGiven(rewards[rank - 1], CurrencyGainReason.leaderboard, ignored: true);
    }

    private void BeginChallenge()
    {
        foreach (LeaderboardOpponent opponent in opponents)
            userData.setInt(opponent.scoreSaveValue, Random.RangeInclusive(LowestFirstScore, HighestFirstScore));
        userData.setInt(SaveItemId.UserLeaderboard_Score, 0);
    }

    private void LetOpponentsScore(int now)
    {
        LeaderboardSettings settings = Configs.leaderboardSettings;
        // The caller has already limited now to the end of the challenge. Hours turn negative when
        // the clock was set back, and the Math.Max on the gain then makes it 0.
        float hours = Math.Min((now - userData.getInt(SaveItemId.Time_LeaderboardCheck)) / 3600f, 24);
        // Own daily values are used only when there is exactly one for each opponent; otherwise
        // all share base24HScore.
        bool hasOwn = settings.character24hBaseValues.Length == opponents.Length;
        int highest = 0;
        for (int i = 0; i < opponents.Length; i++)
        {
            int perDay = hasOwn ? settings.character24hBaseValues[i] : settings.base24HScore;
            // With 6 hours, a factor of 1.5 and 2000 per day the gain is 6 / 24 * 3000 = 750.
            int gain = (int)(hours / 24 * (DrawFactor() * perDay));
            highest = Math.Max(highest, userData.addInt(opponents[i].scoreSaveValue, Math.Max(gain, 0)));
        }
        // The first opponent always leads.
        userData.setInt(opponents[0].scoreSaveValue, highest + (int)(DrawFactor() * 10));

        // The draw is made in whole numbers, so the limits are scaled up by 100000 and the result
        // back down, which keeps five decimals.
        float DrawFactor() => Random.RangeInclusive((int)(settings.varMin * 100000), (int)(settings.varMax * 100000)) / 100000f;
    }
}
