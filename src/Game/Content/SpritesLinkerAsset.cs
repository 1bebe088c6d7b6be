namespace Game;

/// <summary>Pictures that are there before any bundle is open.</summary>
public sealed class SpritesLinkerAsset : DataAsset
{
    [IndexedBy(typeof(LoadedImageId))] public Sprite?[] LoadedImages = [];
}
