/*
 * Carries a complete ShopItem, not single changed fields, for a list and index.
 */
namespace Game;

public sealed class AbTestValue_ShopItem
{
    public ShopProductList productType;
    public int index;
    public ShopItem shopItem = new();
}
