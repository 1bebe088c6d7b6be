namespace Game;

/// <summary>The characters that bring a bonus until the next run has been counted.</summary>
public sealed class BonusCharacterSet
{
    public int BonusesRunCount;
    public BonusCharacterEntry[] BonusCharacters = [];
}
