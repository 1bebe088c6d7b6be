/*
 * Pairs a currency tier with a count, where RandomReward pairs it with a chance.
 */
namespace Game;

public struct ChestGuaranteedReward
{
    public CurrencyTierId CurrencyTier;
    public int Count;
}
