// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CurrenciesAsset
{
    /// <summary>
    /// An unknown chest becomes SpriteId.None here, and ResLoad is still asked for it.
    /// </summary>
    public Sprite? GetChestClosedImage(GlobalType chest) => ResLoad.GetImage(GetChestClosedImageId(chest));

    public Sprite? GetChestOpenImage(GlobalType chest)
    {
        int index = IndexOf(chest);
        // Unlike the closed image, an unknown chest gives null without asking ResLoad.
        return index < 0 ? null : ResLoad.GetImage(Chests[index].OpenImage);
    }
}
