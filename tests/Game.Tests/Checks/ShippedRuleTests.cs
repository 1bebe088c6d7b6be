/*
 * Proves that the content rules notice faults by breaking one spot of the shipped configuration
 * per row. The files are copied into memory, one piece of text is exchanged, and a host on the
 * changed copy runs the check of a single rule. A row passes when some reported fault contains the
 * expected words. Since the rows quote the shipped files literally, a change to those files can
 * call for a change here.
 */
using System.Text;

namespace Game.Tests;

/// <summary>One wrong value in the shipped configuration, and the rule that notices it.</summary>
public sealed class ShippedRuleTests
{
    private const string Folder = "resources/RUdeza/";

    /// <summary>
    /// A row names the rule, the file below Folder, the text to look for, its replacement and a
    /// part of the expected message. An empty replacement cuts the text out, which is why the
    /// quoted ObjectBatchingCombine takes its comma along. Rules such as C010 and C012 have two
    /// rows to reach different messages.
    /// </summary>
    [Theory]
    [InlineData("C003", "Parts/Mission.json", "Chest_Good", "Currency_PowerUpToken", "Currency_PowerUpToken is of no use")]
    [InlineData("C003", "GeneralConfigs", "\"type\": \"Resource_Wood\"", "\"type\": \"Currency_TokenMagnet\"", "is of no use")]
    [InlineData("C003", "CurrenciesAsset", "\"Resource_Wood\"", "\"Currency_CharacterToken\"", "is of no use")]
    [InlineData("C007", "GeneralConfigs", "\"LaneWidth\": 2.5", "\"LaneWidth\": 2", "lanes must be wider")]
    [InlineData("C007", "GeneralConfigs", "\"LayerHeight\": 1.5", "\"LayerHeight\": 0", "this must be above 0")]
    [InlineData("C008", "GeneralConfigs", "\"LaneChangeMovementCurve\": \"ease\"", "\"LaneChangeMovementCurve\": [[0, 0], [1, 0.9]]",
        "to exactly 1")]
    [InlineData("C008", "GeneralConfigs", "\"JumpCurve\": \"arc\"", "\"JumpCurve\": []", "moves nothing")]
    [InlineData("C009", "SpritesLinkerAsset", "\"YellowIndicator\": \"builtin/YellowIndicator.png\"", "", "there must be 3 entries")]
    [InlineData("C010", "GeneralConfigs", "\"ObjectBatchingCombine\", ", "", "only together")]
    [InlineData("C010", "GeneralConfigs", "\"ObjectBatchingCombine\", ", "\"ObjectBatchingCombine\", \"ForcedUpdate\", ",
        "ForcedUpdate must stay off")]
    [InlineData("C011", "GeneralConfigs", "\"RunSpeedIncreaseDistance\"", "\"SpeedIncreaseSteps\": 1, \"RunSpeedIncreaseDistance\"",
        "two steps at least")]
    [InlineData("C012", "GeneralConfigs", "\"JumpHeight\": 1.9", "\"JumpHeight\": 2.3", "clears obstacles that one has to go round")]
    [InlineData("C012", "GeneralConfigs", "\"JumpHeight\": 1.9", "\"JumpHeight\": 1", "hardly clears a low obstacle")]
    [InlineData("C013", "GeneralConfigs", "\"type\": \"Resource_Wood\", \"amount\": 10", "\"type\": \"Chest_Good\", \"amount\": 10",
        "players cannot hold Chest_Good")]
    [InlineData("C016", "GeneralConfigs", "\"StuntType\": \"Korvel_Stunt_2\"", "\"StuntType\": \"None\"",
        "say nothing about Korvel_Stunt_2")]
    [InlineData("C017", "Parts/PowerUpLevels.json", "\"Duration\": 8", "\"Duration\": 0", "needs a first level with a duration")]
    [InlineData("C018", "GeneralConfigs", "\"itemImages\": [\"Icon_Coins\"]", "\"itemImages\": []", "one value and one image")]
    [InlineData("C020", "MissionsAsset", "\"Reward_UnlockPowerUp\", \"RewardValue\": 101", "\"Reward_UnlockSite\", \"RewardValue\": 9",
        "this opens Highway_Reserved_3")]
    [InlineData("C021", "GlobalTypeInfos", "\"Icon_Xitieshi\", \"flags\": 2", "\"Icon_Xitieshi\", \"flags\": 0",
        "is never loaded")]
    [InlineData("C022", "MissionsAsset", "\"SaveValueInt\": \"Mission_Progress_2\"", "\"SaveValueInt\": \"Mission_Progress_1\"",
        "another mission saves its progress here")]
    [InlineData("C022", "MissionsAsset", "\"targetMax\": [150, 300, 500]", "\"targetMax\": [150, 300, 300]",
        "each higher than the one before")]
    [InlineData("C025", "MissionsInfoAsset", "\"Collect_Sledgehammer\"", "\"Collect_Matches\"", "says nothing about Collect_Sledgehammer")]
    [InlineData("C026", "MissionsAsset", "\"RewardValue\": 101 },", "\"RewardValue\": 100 },", "must open Skill_Magnet")]
    [InlineData("C027", "MissionsAsset", "\"RewardValue\": 400 }] }, {}, {}]", "\"RewardValue\": 400 }] }]", "each star needs an entry")]
    [InlineData("C027", "MissionsAsset", "\"RewardValue\": 101 } ]", "\"RewardValue\": 100 } ]", "does not tell of Reward_UnlockPowerUp 101")]
    [InlineData("C029", "TutorialAsset", ", \"tutorialEnd\": true", "", "must end with TutorialDoneTriggerStage0")]
    [InlineData("C030", "Items/Skill_Magnet", "\"SkillIcon\": \"Icon_Xitieshi\"", "\"SkillIcon\": \"Icon_Jingbi\"", "another power-up has the icon")]
    [InlineData("C030", "Items/Skill_Magnet", "OnActivate", "OnAttack", "which OnActivate starts")]
    public void Finds(string code, string file, string written, string instead, string text)
    {
        MemorySource content = new();
        // The copy keeps the full paths, prefix included, so the rules find the content at its
        // usual place while the shipped files stay untouched.
        foreach (string path in TestHost.Content.List(Folder)) content[path] = Encoding.UTF8.GetString(TestHost.Content.Read(path)!);
        // A name without .json is an asset: GeneralConfigs becomes
        // resources/RUdeza/GeneralConfigs.asset, while Parts/Mission.json stays as it is.
        string changed = Folder + (file.EndsWith(".json", StringComparison.Ordinal) ? file : file + ".asset");
        string before = Encoding.UTF8.GetString(content.Read(changed)!);
        // Only the first occurrence is exchanged, so a row has to quote enough text to hit the
        // entry it means.
        int place = before.IndexOf(written, StringComparison.Ordinal);
        // A quote that is gone gives -1, and the slicing below would then throw without saying
        // which text is missing from which file.
        Assert.True(place >= 0, written + " stands no longer in " + changed);
        // The quoted JumpHeight entry with its value 1.9 has 17 characters, so the old text goes
        // on at place + 17, right behind the new entry.
        content[changed] = before[..place] + instead + before[(place + written.Length)..];
        using TestHost host = new(content, typeof(ResLoad).Assembly);
        // One matching fault is enough; the change may cause others under the same rule.
        Assert.Contains(TestHost.CheckContent(code), fault => fault.Contains(text, StringComparison.Ordinal));
    }
}
