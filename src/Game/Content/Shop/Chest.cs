/*
 * Describes a chest: its type, by which CurrenciesAsset finds it, its closed image, and its
 * predefined, guaranteed and random rewards.
 */
namespace Game;

/// <summary>
/// The parentheses make new Chest() run the initializers; default(Chest) skips them and leaves the
/// arrays null.
/// </summary>
public struct Chest()
{
    public GlobalType ChestType;
    public SpriteId ClosedImage;
    public Structs.Value[] ChestPredefinedRewards = [];
    public ChestGuaranteedReward[] ChestGuaranteedRewards = [];
    public ChestRandomReward ChestRandomRewards = new();

    // Nothing in the game reads these yet.
    public SpriteId OpenImage;
    public bool OpensInstantly;
}
