/*
 * Gives one currency tier its chance among the random rewards of a chest.
 */
namespace Game;

public struct RandomReward
{
    public CurrencyTierId CurrencyTier;
    public int Propability;
}
