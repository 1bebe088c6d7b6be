/*
 * Reads unlock values from the shared configs and power-ups from the character's own entry. The
 * unlock lookups go through Unlocks and count from character number 1, while the power-up lookups
 * search the list that Of returns and answer None when nothing matches.
 */
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// ResLoad.instance must be set before any unlock lookup; the ! only quiets the compiler, and a
    /// null instance throws.
    /// </summary>
    private static CharacterUnlocks Unlocks => ResLoad.instance!.GeneralConfigs.characterUnlocks;

    /// <summary>
    /// Character 1 has entry 0, so number 0 would give index −1 and throw. ListLengthsRule checks
    /// that the list has an entry for each character.
    /// </summary>
    public UnlockType GetUnlockType(CharacterType character) => Unlocks.unlockValues[(int)character - 1].UnlockType;
    public SaveItemId GetPoolTimerSaveValue(CharacterType character) => Unlocks.unlockValues[(int)character - 1].GetIntoPoolTimerSaveValue;
    public int GetPoolAfterHours(CharacterType character) => Unlocks.unlockValues[(int)character - 1].GetIntoPoolAfterHours;

    /// <summary>What the unlock type counts. Characters that missions give are never for sale, so no common price touches them.</summary>
    public int GetUnlockPrice(CharacterType character)
    {
        CharacterUnlocks unlocks = Unlocks;
        ref readonly CharacterUnlockValues values = ref unlocks.unlockValues[(int)character - 1];
        if (values.UnlockType == UnlockType.CompleteMissions) return values.UnlockPriceRuntime;
        // An override of 0 makes these characters free, so only a negative one, such as −1, leaves
        // each its own price.
        return unlocks.allCharacterOverridePrice >= 0 ? unlocks.allCharacterOverridePrice : values.UnlockPrice;
    }

    /// <summary>−1 for a power-up that the character lacks.</summary>
    public int GetPowerUpIndex(CharacterType character, GlobalType powerUp)
    {
        CharacterPowerUps[] powerUps = Of(character).PowerUps;
        for (int i = 0; i < powerUps.Length; i++)
            if (powerUps[i].PowerUp == powerUp) return i;
        return -1;
    }

    public SaveItemId GetPowerUpSaveValue(CharacterType character, GlobalType powerUp)
    {
        int index = GetPowerUpIndex(character, powerUp);
        // The index must be tested first, since −1 cannot be read from the array.
        return index < 0 ? SaveItemId.None : Of(character).PowerUps[index].PowerUpSaveValue;
    }

    public SaveItemId GetPowerUpSaveValue(CharacterType character, LaneObjectType collectable)
    {
        // Searches by what is collected and not by the power-up; the first match wins.
        foreach (ref readonly CharacterPowerUps entry in Of(character).PowerUps.AsSpan())
            if (entry.CollectableType == collectable) return entry.PowerUpSaveValue;
        return SaveItemId.None;
    }
}
