/*
 * Ties an amount to its Propability, so that one Currency can offer several.
 */
namespace Game;

public struct CurrencyAmount
{
    public int Propability;
    public int Amount;
}
