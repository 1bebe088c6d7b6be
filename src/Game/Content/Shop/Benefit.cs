namespace Game;

public struct Benefit
{
    public TextId itemName;
    public SpriteId itemImage;
    public Structs.Value itemValue;
    public SaveFlagId benefitSaveValueFlag;
}
