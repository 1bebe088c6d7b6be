/*
 * The leaderboard panel's arguments and actions; the final result travels to it as an untyped
 * array.
 */
namespace Game;

public sealed partial class UiCanvas_Leaderboards : GUIPanel
{
    /// <summary>Old challenges have been looked for since the program started.</summary>
    public static bool leaderboardsStartUpCheckDone { get; set; }

    /// <summary>
    /// Position is the contract: score at 0, standings at 1, possibly null, flag at 2.
    /// </summary>
    public static object?[] GetArgs(int finalScore, LeaderboardEntry[]? finalStandings, bool ignored) =>
        [finalScore, finalStandings, ignored];

    public void ClaimRewardClosed() => NotYet.Say();
    public void SetValuesFromLeaderboards() => NotYet.Say();
    public void PopulateLeaderboards() => NotYet.Say();
}
