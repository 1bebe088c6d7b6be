namespace Game;

public struct CharacterPowerUps()
{
    public GlobalType PowerUp;
    public GlobalType PriceCurrency;
    public LaneObjectType CollectableType;
    public SaveItemId PowerUpSaveValue;
    public PowerUpLevel[] PowerUpLevels = [];
}
