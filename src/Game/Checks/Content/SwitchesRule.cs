/*
 * Tests the flags of each GeneralConfigsAsset in two ways: those in Harmful must be off, and the
 * two in Combining must be both on or both off. Each fault is reported by itself, so one
 * configuration can give several.
 */
namespace Game;

/// <summary>Switches that break the game as it is shipped.</summary>
public sealed class SwitchesRule : IContentCheck
{
    /// <summary>
    /// It serves as a mask and as a pattern in Check, and a pattern needs a constant.
    /// </summary>
    private const GeneralConfigFlags Combining = GeneralConfigFlags.ObjectBatchingEnabled | GeneralConfigFlags.ObjectBatchingCombine;

    /// <summary>
    /// Each text completes the sentence "... must stay off, or ...", so a new entry has to read
    /// well behind that.
    /// </summary>
    private static readonly Dictionary<GeneralConfigFlags, string> Harmful = new()
    {
        [GeneralConfigFlags.MissionEnergyDisabled] = "nobody would see or need energy",
        [GeneralConfigFlags.TightEnergy] = "chests would keep their energy",
        [GeneralConfigFlags.SimplifiedUIFlow] = "the journal would have nothing to claim",
        [GeneralConfigFlags.ForcedUpdate] = "a notice that nobody can close would ask for an update",
        [GeneralConfigFlags.UseOneStarMissions] = "missions would have one star in place of three",
        [GeneralConfigFlags.ShowLeaderboardOnApplicationStart] = "the final standings of a day would be thrown away",
    };

    public string Code => "C010";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            foreach ((GeneralConfigFlags flag, string reason) in Harmful)
                if (configs.IsFlagEnabled(flag))
                    check.Error(this, configs, nameof(configs.BooleanFlags), flag + " must stay off, or " + reason);
            // The mask drops all other flags. What is left is None, Combining or a single one of
            // the two, and only the last is reported.
            if ((configs.BooleanFlags & Combining) is not (GeneralConfigFlags.None or Combining))
                check.Error(this, configs, nameof(configs.BooleanFlags), "only together these two do anything: " + Combining);
        }
    }
}
