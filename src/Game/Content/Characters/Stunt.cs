namespace Game;

public struct Stunt
{
    public StuntType StuntType;
    public TextId StuntName;
    public SpriteId StuntImage;
    public SaveItemId StuntSaveValue;
    /// <summary>Set when the configuration is loaded.</summary>
    [NotStored] public CharacterStuntLevel? StuntLevels;

    // Nothing in the game reads these yet.
    public GlobalType PriceCurrency;
}
