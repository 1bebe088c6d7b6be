/*
 * Finds chests by type through one linear search, IndexOf, whose -1 means that the type is no
 * chest; the other lookups build on it.
 */
namespace Game;

public sealed partial class CurrenciesAsset
{
    public bool IsChest(GlobalType type) => IndexOf(type) >= 0;

    public SpriteId GetChestClosedImageId(GlobalType chest)
    {
        int index = IndexOf(chest);
        return index < 0 ? SpriteId.None : Chests[index].ClosedImage;
    }

    private int IndexOf(GlobalType chest)
    {
        // If two chests share a type, the first one wins.
        for (int i = 0; i < Chests.Length; i++)
            if (Chests[i].ChestType == chest) return i;
        return -1;
    }
}
