namespace Game;

/// <summary>Something that a subscription brings. Nothing in the game gives it yet.</summary>
public struct Benefit
{
    public TextId itemName;
    public SpriteId itemImage;
    public Structs.Value itemValue;
    public SaveFlagId benefitSaveValueFlag;
}
