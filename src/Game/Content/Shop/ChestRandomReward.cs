/*
 * Bounds the number of random rewards and lists the chance of each currency tier.
 */
namespace Game;

public struct ChestRandomReward()
{
    public int RandomMinCount;
    public int RandomMaxCount;
    /// <summary>
    /// Places start at Tier_1, since First = 1 leaves out None.
    /// </summary>
    [IndexedBy(typeof(CurrencyTierId), First = 1)] public RandomReward[] RandomRewards = [];
}
