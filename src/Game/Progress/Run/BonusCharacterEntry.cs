namespace Game;

public struct BonusCharacterEntry
{
    public CharacterType BonusCharacter;
    public int RunBonusIndex;
    /// <summary>The player has opened the envelope.</summary>
    public bool Open;
    public bool CharacterUnlockedForRun;
}
