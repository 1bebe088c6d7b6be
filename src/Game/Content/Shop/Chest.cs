namespace Game;

public struct Chest()
{
    public GlobalType ChestType;
    public SpriteId ClosedImage;
    public SpriteId OpenImage;
    public bool OpensInstantly;
    public Structs.Value[] ChestPredefinedRewards = [];
    public ChestGuaranteedReward[] ChestGuaranteedRewards = [];
    public ChestRandomReward ChestRandomRewards = new();
}
