/*
 * Lists the amounts in which one currency type can come, each with its own chance.
 */
namespace Game;

public struct Currency()
{
    public GlobalType CurrencyType;
    public CurrencyAmount[] CurrencyAmounts = [];
}
