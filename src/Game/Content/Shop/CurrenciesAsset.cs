/*
 * Holds currency tiers and chests; both start empty, and until they are filled no type counts as a
 * chest.
 */
namespace Game;

public sealed partial class CurrenciesAsset : DataAsset
{
    public CurrencyTier[] CurrencyTiers = [];
    public Chest[] Chests = [];
}
