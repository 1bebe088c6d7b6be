namespace Game;

public sealed partial class DataHandler
{
    /// <summary>The stunt that the player wanted to upgrade last, which a video may still do: its place in the list below.</summary>
    public int StuntLevelIndex { get; private set; }
    public Stunt[] CharacterStunt { get; private set; } = [];

    public int GetCharacterStuntLevel(CharacterType character, StuntType stunt) =>
        userData.getInt(Characters.GetStuntSaveValue(Loader.GetCharacterOriginalType(character), stunt));

    public bool IsCharacterStuntUnlocked(CharacterType character, StuntType stunt) => GetCharacterStuntLevel(character, stunt) > 0;

    /// <summary>Buys the next level. A video that the player watches instead may bring it later.</summary>
    public bool TryUpgradeStunt(CharacterType character, StuntType stunt)
    {
        Stunt[] stunts = Characters.GetStunts(character);
        int index = Array.FindIndex(stunts, entry => entry.StuntType == stunt);
        if (index < 0 || !HasNextLevel(stunts[index])) return false;
        (CharacterStunt, StuntLevelIndex) = (stunts, index);
        SaveItemId key = stunts[index].StuntSaveValue;
        int level = Math.Max(userData.getInt(key), 0);
        if (!TrySpendCoins(stunts[index].StuntLevels![level].UpgradePrice, CurrencySpendReason.upgrade_stunt)) return false;
        // After a video that was over at once the level stands there already.
        userData.setInt(key, level + 1);
        return true;
    }

    /// <summary>Unlocks the stunts that cost nothing, and answers how many that were.</summary>
    public int UnlockAllFreeStunts()
    {
        int count = 0;
        foreach (CharacterInfo info in Characters.Characters) count += UnlockAllFreeStuntsForCharacter(info.Character);
        return count;
    }

    /// <inheritdoc cref="UnlockAllFreeStunts"/>
    public int UnlockAllFreeStuntsForCharacter(CharacterType character)
    {
        int count = 0;
        foreach (Stunt stunt in Characters.GetStunts(character))
            if (userData.getInt(stunt.StuntSaveValue) < 1 && stunt.StuntLevels is { Length: > 0 } levels && levels[0].UpgradePrice < 1
                && TryUpgradeStunt(character, stunt.StuntType)) count++;
        return count;
    }

    /// <summary>A save can be older than a stunt that costs nothing.</summary>
    public void SafetyCheckStuntUnlocks()
    {
        if (ResLoad.instance != null) UnlockAllFreeStunts();
    }

    public bool IsStuntsAvailable => HasReachedStunts || userData.getStat(StatId.StuntsPerformed) > 0;
    public bool IsStuntsUnlocked => HasReachedStunts || SelectedMissionIndex >= Configs.FirstStuntMission - 1;

    /// <summary>The coins are enough to raise one of the character's stunts.</summary>
    public bool CanPayForStunt(CharacterType character)
    {
        foreach (Stunt stunt in Characters.GetStunts(character))
            if (HasNextLevel(stunt) && CurrentCoinAmount
                >= Characters.GetStuntUpgradePrice(character, stunt.StuntType, userData.getInt(stunt.StuntSaveValue))) return true;
        return false;
    }

    private bool HasReachedStunts => GetCompletedMissionsCount() >= Configs.FirstStuntMission;

    private bool HasNextLevel(Stunt stunt) => userData.getInt(stunt.StuntSaveValue) < stunt.StuntLevels?.Length - 1;
}
