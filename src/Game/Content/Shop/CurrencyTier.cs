/*
 * Groups currencies under a tier id, which chest rewards name in place of a currency.
 */
namespace Game;

public struct CurrencyTier()
{
    public CurrencyTierId Tier;
    public Currency[] Currencies = [];
}
