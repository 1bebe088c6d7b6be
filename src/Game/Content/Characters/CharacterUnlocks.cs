namespace Game;

public sealed class CharacterUnlocks
{
    [IndexedBy(typeof(CharacterType), First = 1)] public CharacterUnlockValues[] unlockValues = [];
    /// <summary>Replaces all prices unless it is negative.</summary>
    public int allCharacterOverridePrice = -1;
}
