/*
 * Checks that rules report a fault at the right line of an asset. The assets in Faulty carry their
 * own expectations: a comment with a code stands directly above the line at fault. The test runs
 * the whole check once for each file, reads file, line and code out of every message with the
 * Fault pattern, and compares the line above with the code. A new case needs the marked asset text
 * and an InlineData row with its codes.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

public sealed partial class RuleTests
{
    /// <summary>Each comment names the rules that find a fault in the line below it.</summary>
    private static readonly MemorySource Faulty = new()
    {
        ["resources/Infos.asset"] = """
            { "type": "MissionsInfoAsset", "infos": {
                // C001
                "Run_Catch_Paper": { "MissionType": "Run", "MissionIcon": "Icon_Star" },
                "Run_Distance": { "MissionType": "Run", "MissionIcon": "Icon_Star" },
                "Collect_Letters": { "MissionType": "Collect_Letters" } } }
            """,
        ["resources/Groups.asset"] = """
            { "type": "GeneralConfigsAsset", "AbTestGroups": [
                { "percentageOfUsers": 50 },
                // C014
                { "groupName": "half of all players" } ] }
            """,
        ["resources/Missions.asset"] = """
            { "type": "MissionsAsset", "Missions": [
                { "MissionGoal": "Run_Distance", "SiteRestrictions": "FossilMuseum",
                  "MissionReachedRewards": [{ "TargetRewards": [{ "RewardType": "Reward_UnlockSite", "RewardValue": 3 }] }] },
                // C024
                { "MissionGoal": "Run_Distance", "SiteRestrictions": "SweetTown, Plante" },
                { "MissionGoal": "Collect_Letters", "SiteRestrictions": "Any",
                  "TargetSpacing1": 1, "TargetSpacing2": 1, "TargetSpacing3": 1,
                  "TargetString1": "SUN", "TargetString2": "KITE", "TargetString3": "CLOUD",
                  // C023
                  "targetMax": [3, 4, 6],
                  // C015
                  "MissionReachedRewards": [{ "TargetRewards": [{ "RewardType": "Reward_UnlockCharacter", "RewardValue": 4 }] }] }] }
            """,
        ["resources/Currencies.asset"] = """
            { "type": "CurrenciesAsset",
              "CurrencyTiers": [{ "Tier": "Tier_1", "Currencies": [{ "CurrencyType": "Currency_Coins" }] }],
              "Chests": [
                { "ChestRandomRewards": { "RandomMaxCount": 1, "RandomRewards": [{ "Propability": 1 }, {}] } },
                // C019
                { "ChestRandomRewards": { "RandomMaxCount": 1, "RandomRewards": [{ "Propability": 1 }, { "Propability": 1 }] } }] }
            """,
        ["resources/Fixes.asset"] = """
            { "type": "MissionFixesAsset", "RepairableLevels": [
                { "missionsRequired": 1, "LevelActions": [{ "RepairableType": "Stage_2_House_Base", "RepairAction": "Show" }] },
                { "missionsRequired": 2, "LevelActions": [{ "RepairableType": "Stage_4_House_Walls", "RepairAction": "Show" }] },
                // C028
                { "missionsRequired": 3, "LevelActions": [{ "RepairableType": "Stage_2_House_Base", "RepairAction": "Show" }] }] }
            """,
    };

    /// <summary>
    /// Unmarked neighbours show what is right, so a rule that reports them too fails the test. For
    /// C023 the words SUN, KITE and CLOUD have 3, 4 and 5 letters, but targetMax ends with 6. List
    /// the codes in ascending order, as they are compared with a sorted set.
    /// </summary>
    [Theory]
    [InlineData("Infos", "C001")]
    [InlineData("Groups", "C014")]
    [InlineData("Missions", "C015", "C023", "C024")]
    [InlineData("Currencies", "C019")]
    [InlineData("Fixes", "C028")]
    public void Rules_lead_to_the_line_of_the_fault_and_to_no_other(string file, params string[] codes)
    {
        using TestHost host = new(Faulty, typeof(ResLoad).Assembly);
        string[] lines = System.Text.Encoding.UTF8.GetString(Faulty.Read("resources/" + file + ".asset")!).Split('\n');
        HashSet<string> found = [];
        foreach (Match fault in TestHost.CheckContent().Select(text => Fault().Match(text)))
        {
            // The check runs without a code, so faults of other files and rules turn up as well
            // and are passed over. A message that does not fit the pattern has empty groups and is
            // dropped here too, before its line would be parsed.
            if (fault.Groups["file"].Value != file || !codes.Contains(fault.Groups["code"].Value)) continue;
            int line = int.Parse(fault.Groups["line"].Value, CultureInfo.InvariantCulture);
            Assert.Contains(fault.Groups["code"].Value, lines[line - 2], StringComparison.Ordinal);
            found.Add(fault.Groups["code"].Value);
        }
        // The loop alone would pass if a rule found nothing; this demands that each listed code
        // was met at least once. Repeated faults of one code count once.
        Assert.Equal(codes, found.Order());
    }

    /// <summary>
    /// Matches messages such as "Infos.asset(3,5): error C001". The file is caught without folder
    /// and ending, which is the form the InlineData rows use.
    /// </summary>
    [GeneratedRegex(@"(?<file>\w+)\.asset\((?<line>\d+),\d+\): \w+ (?<code>C\d+)")]
    private static partial Regex Fault();
}
