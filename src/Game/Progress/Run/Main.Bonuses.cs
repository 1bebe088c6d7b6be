/*
 * Draws bonus characters for free runs and for missions, and works out what the selected one
 * brings to a run. CheckBonusCharacters fills a set and stamps it with the player's count of runs;
 * once that count changes, the set is out of date and the next check draws again. Entries hold
 * only an index into the configured bonuses, so BonusOf looks up type and value afresh for both
 * the texts and FindRunBonus.
 */
namespace Game;

public sealed partial class Main
{
    private const int BonusCharacterCount = 3;

    /// <summary>What a bonus says, by its type.</summary>
    private static readonly TextId[] BonusTexts =
    [
        TextId.loc_none, TextId.txt_bonus_coins, TextId.txt_bonus_magnet, TextId.txt_bonus_high_jump, TextId.txt_bonus_attack,
        TextId.txt_bonus_energy, TextId.txt_bonus_stunts, TextId.txt_bonus_double_coins, TextId.txt_bonus_first_person,
        TextId.txt_bonus_super_powers,
    ];

    /// <summary>
    /// Null until the first draw, which IsCurrent treats as out of date.
    /// </summary>
    public BonusCharacterSet? CurrentFreeRunBonusCharacters { get; set; }
    public BonusCharacterSet? CurrentMissionBonusCharacters { get; set; }
    public SessionStatistics sessionStatisticsValues { get; private set; } = new();

    public void CreateOrClearSessionStatistics() => sessionStatisticsValues = new SessionStatistics();

    /// <summary>Draws new bonus characters when a run has been counted since the last ones.</summary>
    public void CheckBonusCharacters(MissionType mode)
    {
        // MissionType.None means a free run; all other types share one set, so switching between
        // them draws nothing new. Without configs the old set stays.
        if (IsCurrent(BonusSet(mode)) || Configs.Live() is not GeneralConfigsAsset configs) return;
        int completed = DataHandler.instance!.GetCompletedMissionsCount();
        List<int> bonuses = [];
        for (int i = 0; i < configs.runBonuses.runBonuses.Length; i++)
            if (IsAvailable(configs.runBonuses[i], mode, completed)) bonuses.Add(i);
        List<CharacterType> characters = [];
        for (CharacterType character = CharacterType.None + 1; character < CharacterType.COUNT; character++)
            if (UnlockValuesOf(configs, character).RunBonusAvailabilityLevel <= completed) characters.Add(character);

        // Entries that the draw does not reach keep their default and bring no bonus: with two
        // bonuses and five characters left, the third entry stays empty.
        BonusCharacterSet set = new() { BonusesRunCount = CountedRuns, BonusCharacters = new BonusCharacterEntry[BonusCharacterCount] };
        for (int i = 0; i < set.BonusCharacters.Length && bonuses.Count > 0 && characters.Count > 0; i++)
            set.BonusCharacters[i] = new BonusCharacterEntry { RunBonusIndex = Draw(bonuses), BonusCharacter = Draw(characters) };
        if (mode == MissionType.None) CurrentFreeRunBonusCharacters = set;
        else CurrentMissionBonusCharacters = set;
    }

    /// <summary>What the character of that entry would bring to a run.</summary>
    public string GetBonusText(MissionType mode, int entryIndex)
    {
        // The cast also turns away −1, which FindIndex gives for a character not drawn, as it
        // becomes 4294967295.
        if (BonusSet(mode) is not { } set || (uint)entryIndex >= set.BonusCharacters.Length) return "";
        ActiveRunBonus bonus = BonusOf(set.BonusCharacters[entryIndex]);
        int type = (int)bonus.RunBounusType;
        // The cast drops the fraction, so 2.5 is shown as 2.
        return type < BonusTexts.Length ? LocalizationTable.Format(BonusTexts[type], (int)bonus.RunBonusValue) : "";
    }

    /// <summary>What a character would bring to a run; empty when he is not among those drawn.</summary>
    public string GetBonusText(MissionType mode, CharacterType character) => GetBonusText(mode,
        Array.FindIndex(BonusSet(mode)?.BonusCharacters ?? [], entry => entry.BonusCharacter == character));

    /// <summary>The bonus that the selected character brings, if he is among those drawn.</summary>
    private ActiveRunBonus FindRunBonus(MissionType mode)
    {
        // An outdated set stays stored but brings nothing to a run.
        if (BonusSet(mode) is not { } set || !IsCurrent(set) || DataHandler.instance == null) return default;
        foreach (BonusCharacterEntry entry in set.BonusCharacters)
            if (entry.BonusCharacter == DataHandler.instance.SelectedCharacter) return BonusOf(entry);
        return default;
    }

    private static ActiveRunBonus BonusOf(BonusCharacterEntry entry)
    {
        // The configuration can have changed since the entry was drawn.
        if (entry.BonusCharacter == CharacterType.None || Configs.Live() is not GeneralConfigsAsset configs
            || entry.RunBonusIndex >= configs.runBonuses.runBonuses.Length) return default;
        RunBonus bonus = configs.runBonuses[entry.RunBonusIndex];
        bool unlocked = DataHandler.instance!.IsCharacterUnlocked(entry.BonusCharacter);
        // A character who is still locked brings ImprovedValue, an unlocked one BasicValue.
        return new ActiveRunBonus(bonus.RunBonusType, unlocked ? bonus.BasicValue : bonus.ImprovedValue);
    }

    public BonusCharacterSet? BonusSet(MissionType mode) =>
        mode == MissionType.None ? CurrentFreeRunBonusCharacters : CurrentMissionBonusCharacters;

    private static int CountedRuns => (int)UserDataInstance.getStat(StatId.CountRuns);
    /// <summary>
    /// Compares for equality, so a run taken out of the statistics again outdates the set as well.
    /// </summary>
    private static bool IsCurrent(BonusCharacterSet? set) => set is not null && set.BonusesRunCount == CountedRuns;

    private static bool IsAvailable(RunBonus bonus, MissionType mode, int completed) =>
        bonus.RunBonusType is > RunBonusType.None and <= RunBonusType.SuperPowers && bonus.AvailableAfterMission <= completed
        && (mode == MissionType.None ? bonus.AvailableInFreeRun : bonus.AvailableInMissions);

    private static CharacterUnlockValues UnlockValuesOf(GeneralConfigsAsset configs, CharacterType character)
    {
        // The table has no row for None: with five rows, character 5 reads all[4], and character 6
        // gets the default, whose level 0 makes him available from the start.
        CharacterUnlockValues[] all = configs.characterUnlocks.unlockValues;
        return (int)character <= all.Length ? all[(int)character - 1] : default;
    }

    /// <summary>
    /// Removes what it draws from the caller's list, so no bonus or character comes twice in a set.
    /// The list must not be empty.
    /// </summary>
    private T Draw<T>(List<T> from)
    {
        // Both ends belong to the range, hence the −1.
        int index = RandomGenerator.RangeInclusive(0, from.Count - 1);
        T drawn = from[index];
        from.RemoveAt(index);
        return drawn;
    }
}
