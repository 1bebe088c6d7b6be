// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// UnlockValues looks at the character's number less one, so a character numbered 0 throws
    /// instead of giving a default.
    /// </summary>
    public SaveItemId GetPoolTimerSaveValue(CharacterType character) => UnlockValues(character).GetIntoPoolTimerSaveValue;
    public int GetPoolAfterHours(CharacterType character) => UnlockValues(character).GetIntoPoolAfterHours;

    public SaveItemId GetPowerUpSaveValue(CharacterType character, GlobalType powerUp)
    {
        int index = GetPowerUpIndex(character, powerUp);
        // The index is −1 when the character lacks the power-up, and must be caught before it
        // reaches the array.
        return index < 0 ? SaveItemId.None : Of(character).PowerUps[index].PowerUpSaveValue;
    }

    public SaveItemId GetPowerUpSaveValue(CharacterType character, LaneObjectType collectable)
    {
        // The first entry with this collectable decides.
        foreach (ref readonly CharacterPowerUps entry in Of(character).PowerUps.AsSpan())
            if (entry.CollectableType == collectable) return entry.PowerUpSaveValue;
        return SaveItemId.None;
    }
}
