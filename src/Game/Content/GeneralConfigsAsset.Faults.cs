/*
 * Checks a configuration for values that the game could not run with. FindFault goes through two
 * tables, the lists with their least lengths and the measures that must be positive, and then
 * makes a few checks that fit neither. A new list that is read by number belongs in NumberedLists,
 * a new measure in Measures. The tables are built anew at each access, so they show the current
 * values.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    // The opponents in a challenge; the player comes on top.
    private const int Opponents = 11;

    /// <summary>
    /// The least number of rewards on the wheel: with 3 FindFault reports a fault, with 4 it does
    /// not.
    /// </summary>
    private const int FirstSpinSegment = 4;

    /// <summary>Lists that the game reads by number, and how many entries each must have.</summary>
    internal (string Field, Array List, int Count)[] NumberedLists =>
    [
        (nameof(DefaultSpawnGroupSettings), DefaultSpawnGroupSettings, (int)PowerupSpawnGroupType.COUNT - 1),
        ("siteValues.sites", siteValues.sites, (int)Site.COUNT - 1),
        ("gameplayUiSettings.queueSettings", gameplayUiSettings.queueSettings, Enum.GetValues<GameplayUiQueueItemType>().Length),
        ("characterUnlocks.unlockValues", characterUnlocks.unlockValues, (int)CharacterType.COUNT - 1),
        ("leaderboardSettings.character24hBaseValues", leaderboardSettings.character24hBaseValues, Opponents),
        ("leaderboardSettings.rewards", leaderboardSettings.rewards, Opponents + 1),
    ];

    /// <summary>What must be above 0, and what would follow otherwise.</summary>
    internal (string Field, float Value, string Otherwise)[] Measures =>
    [
        (nameof(LayerHeight), LayerHeight, "everything would stand on the road"),
        (nameof(FullHitThreshold), FullHitThreshold, "every hit would count as one from the side"),
        ("uiSettings.MinimumPanelDisplayTime", uiSettings.MinimumPanelDisplayTime, "a tap closes panels unseen"),
        ("uiSettings.TutorialInputDisableTime", uiSettings.TutorialInputDisableTime, "a tap closes hints unseen"),
    ];

    /// <summary>
    /// Returns the first fault as a text, or null for none; later faults stay unmentioned. The
    /// nested objects must exist, since the tables read their fields.
    /// </summary>
    internal override string? FindFault()
    {
        // Longer lists pass, as additional entries do no harm to a look-up by number. With four
        // unlock records the text is "characterUnlocks.unlockValues has 4 entries of 5", as
        // CharacterType.COUNT is 6 and None has no record.
        foreach ((string field, Array list, int count) in NumberedLists)
            if (list.Length < count)
                return string.Create(CultureInfo.InvariantCulture, $"{field} has {list.Length} entries of {count}");
        // Zero counts as a fault too, so a field that was never filled in is reported along with
        // what it would lead to.
        foreach ((string field, float value, string otherwise) in Measures)
            if (value <= 0) return field + " must be above 0, or " + otherwise;
        if (LaneWidth <= 0) return "the lanes have no width";
        if (WheelOfFortune.rewards.Length < FirstSpinSegment) return "the wheel of fortune lacks segments";
        // Either a speed of 0 or less or a curve without keys is a fault. Property patterns do not
        // match null, so absent settings give no fault here.
        return BasicRunnerSettings is { MovementSpeed: <= 0 } or { LaneChangeMovementCurve.Keys.Count: 0 }
            ? "the runner could not move" : null;
    }
}
