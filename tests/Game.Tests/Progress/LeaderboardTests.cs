/*
 * Tests the daily leaderboard challenge: opponents, rank, payment and the start of the next one.
 * No test waits for time to pass; it writes the saved times of the start or the last check back
 * into the past and lets LeaderboardStartUpCheck catch up. That check has to run once first, so
 * that there is a running challenge whose times can be moved.
 */
namespace Game.Tests;

public sealed class LeaderboardTests
{
    private static int Now => Tools.getSecondsSinceEpochNow();

    [Fact]
    public void A_challenge_lasts_a_day_pays_the_rank_and_begins_again()
    {
        using PlayerHost game = new PlayerHost().Begin();
        Assert.All(game.Player.LeaderboardStartUpCheck(false), opponent => Assert.InRange(opponent.score, 100, 1000));
        Assert.Empty(game.Player.LeaderboardStartUpCheck(false));
        Assert.Equal(12, game.Player.GetLeaderboardRank());

        game.Player.Leaderboard_AddUserScore(100_000);
        Assert.Equal(1, game.Player.GetLeaderboardRank());
        // Three and a half days back. The next challenge begins a whole number of days later, at
        // start + 3 * 86400, so it is half a day old and still running. The value is kept because
        // Now reads the clock at each use.
        int start = Now - 3 * 86400 - 43200;
        game.Saved.setInt(SaveItemId.Time_LeaderboardStart, start);
        Assert.True(game.Player.Leaderboard_HaveChallengeEnded());
        // A score that comes after the end is dropped, so the rank to be paid can't change any
        // more.
        game.Player.Leaderboard_AddUserScore(5);
        Assert.Equal(100_000, game.Player.Leaderboard_UserScore);

        Assert.Equal(11, game.Player.LeaderboardStartUpCheck(false).Length);
        Assert.Equal((2000, 0), (game.Player.CurrentCoinAmount, game.Player.Leaderboard_UserScore));
        Assert.Equal(start + 3 * 86400, game.Int(SaveItemId.Time_LeaderboardStart));
        Assert.False(game.Player.Leaderboard_HaveChallengeEnded());
    }

    [Fact]
    public void Nobody_scores_after_the_end_of_a_challenge()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.LeaderboardStartUpCheck(false);
        // Last looked at one hour before the end.
        game.Saved.setInt(SaveItemId.Time_LeaderboardCheck, Now - 3 * 86400);
        game.Saved.setInt(SaveItemId.Time_LeaderboardStart, Now - 3 * 86400 - 23 * 3600);
        game.Saved.setInt(SaveItemId.UserLeaderboard_Score, 2000);
        Assert.Equal(1, game.Player.GetLeaderboardRank());
        game.Player.Leaderboard_AddUserScore(5);
        Assert.Equal(2000, game.Player.Leaderboard_UserScore);
        int coins = game.Player.CurrentCoinAmount;
        game.Player.LeaderboardStartUpCheck(false);
        Assert.Equal(game.Configs.leaderboardSettings.rewards[0], game.Player.CurrentCoinAmount - coins);
    }

    /// <summary>
    /// Six hours are a quarter of a day, 0.25 of the daily value give or take a fifth; 480 hours
    /// count as one day; a clock that was put back brings nothing.
    /// </summary>
    [Theory]
    [InlineData(6, 0.2f, 0.3f)]
    [InlineData(480, 0.8f, 1.2f)]
    [InlineData(-6, 0, 0)]
    public void Opponents_score_with_the_time_for_a_day_at_most(int hours, float least, float most)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.LeaderboardStartUpCheck(false);
        game.Saved.setInt(SaveItemId.Time_LeaderboardCheck, Now - hours * 3600);
        int[] before = Scores();
        game.Player.LeaderboardStartUpCheck(false);
        int[] after = Scores();
        // The first opponent is left out, as he is only held to be the best of them. The 1 on
        // either side allows for rounding.
        for (int i = 1; i < after.Length; i++)
        {
            int perDay = game.Configs.leaderboardSettings.character24hBaseValues[i];
            Assert.InRange(after[i] - before[i], (int)(perDay * least) - 1, (int)(perDay * most) + 1);
        }
        Assert.True(after[0] >= after.Max());

        int[] Scores() => [.. game.Player.ReturnInFinalScoreFormat(game.Player.opponents).Select(entry => entry.score)];
    }
}
