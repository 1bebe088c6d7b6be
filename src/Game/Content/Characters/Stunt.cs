namespace Game;

public struct Stunt
{
    public StuntType StuntType;
    public TextId StuntName;
    public SpriteId StuntImage;
    public GlobalType PriceCurrency;
    public SaveItemId StuntSaveValue;
    /// <summary>Set when the configuration is loaded.</summary>
    [NotStored] public CharacterStuntLevel? StuntLevels;
}
