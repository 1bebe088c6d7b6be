/*
 * Answers what chests hold and how they look, opened and closed. Drawing gives an empty array or a
 * default value, and images may be null.
 */
namespace Game;

public sealed partial class CurrenciesAsset
{
    public bool IsChest(GlobalType type) => NotYet.Answer(false);
    public Structs.Value[] DrawChestRewards(GlobalType chest) => NotYet.Answer<Structs.Value[]>([]);
    /// <summary>
    /// Hands the caller's own list on, so the result can be used in its place.
    /// </summary>
    public List<Structs.Value> AppendChestRewards(GlobalType chest, List<Structs.Value> rewards) =>
        NotYet.Answer<List<Structs.Value>>(rewards);
    public Structs.Value DrawTierReward(CurrencyTierId tier) => NotYet.Answer<Structs.Value>(default);
    public SpriteId GetChestClosedImageId(GlobalType chest) => NotYet.Answer<SpriteId>(default);
    public Sprite? GetChestClosedImage(GlobalType chest) => NotYet.Answer<Sprite?>(null);
    public Sprite? GetChestOpenImage(GlobalType chest) => NotYet.Answer<Sprite?>(null);
}
