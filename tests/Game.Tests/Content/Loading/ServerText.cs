/*
 * Puts together a JSON object from a table of ready-made entries and returns it as UTF-8 bytes.
 * Callers can put values of their own in front or drop one entry.
 */
using System.Text;

namespace Game.Tests;

/// <summary>A configuration as the server sends it, with the least that the game can be played with.</summary>
internal static class ServerText
{
    /// <param name="values">More of its values, each with a comma behind it.</param>
    public static byte[] Configs(string values = "", string? without = null)
    {
        // Most list lengths come from the enums, so a new member makes its list longer by itself.
        // COUNT - 1 leaves one member without an entry.
        Dictionary<string, string> parts = new()
        {
            ["LaneWidth"] = "3", ["FullHitThreshold"] = "1",
            ["uiSettings"] = """{ "MinimumPanelDisplayTime": 1, "TutorialInputDisableTime": 1 }""",
            ["DefaultSpawnGroupSettings"] = List((int)PowerupSpawnGroupType.COUNT - 1, "{}"),
            ["siteValues"] = $$"""{ "sites": {{List((int)Site.COUNT - 1, "{}")}} }""",
            ["gameplayUiSettings"] = $$"""{ "queueSettings": {{List(Enum.GetValues<GameplayUiQueueItemType>().Length, "{}")}} }""",
            ["characterUnlocks"] = $$"""{ "unlockValues": {{List((int)CharacterType.COUNT - 1, "{}")}} }""",
            ["leaderboardSettings"] = $$"""{ "character24hBaseValues": {{List(11, "1")}}, "rewards": {{List(12, "1")}} }""",
            ["WheelOfFortune"] = $$"""{ "rewards": {{List(4, "{}")}} }""",
            ["BasicRunnerSettings"] = """{ "MovementSpeed": 7, "LaneChangeMovementCurve": [[0, 0], [1, 1]] }""",
        };
        // A name that is not in the table fails the test here, so a misspelt key can't pass as one
        // left out.
        if (without is not null) Assert.True(parts.Remove(without));
        // The caller's values run straight into the first entry, which is why they need their
        // trailing comma.
        return Encoding.UTF8.GetBytes("{ " + values + string.Join(", ", parts.Select(part => $"\"{part.Key}\": {part.Value}")) + " }");
    }

    /// <summary>
    /// List(3, "{}") gives [{}, {}, {}], and a count of 0 gives [].
    /// </summary>
    private static string List(int count, string entry) => "[" + string.Join(", ", Enumerable.Repeat(entry, count)) + "]";
}
