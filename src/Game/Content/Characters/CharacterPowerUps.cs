namespace Game;

public struct CharacterPowerUps()
{
    public GlobalType PowerUp;
    public SaveItemId PowerUpSaveValue;
    public PowerUpLevel[] PowerUpLevels = [];

    // Nothing in the game reads these yet.
    public GlobalType PriceCurrency;
    public LaneObjectType CollectableType;
}
