/*
 * Finds sprites by their id or by a global type and loads them at once or through a request. A
 * global type is first turned into a SpriteId by way of globalTypeInfoAsset, and the id's name
 * then gives the path. ShowAsync leaves a request to the job queue, which fills the image once the
 * sprite is there.
 */
namespace Game;

public sealed partial class ResLoad
{
    private const int SpriteIndex = 1;

    public static Sprite? GetImage(SpriteId image) =>
        image == SpriteId.None || instance == null ? null : LoadBundleAsset<Sprite>(SpritePath(image), ".png", SpriteIndex);

    public static BundleLoadRequest GetImageAsync(SpriteId image) => GetSpriteAsync(SpritePath(image), ".png", SpriteIndex);

    public static Sprite? GetImageWithGlobalType(GlobalType type) => FindImage(type) is { } image ? GetImage(image) : null;
    public static BundleLoadRequest? GetImageWithGlobalTypeAsync(GlobalType type) =>
        FindImage(type) is { } image ? GetImageAsync(image) : null;

    /// <summary>The place, or the node that is named, appears with the picture.</summary>
    public static void ShowAsync(BundleLoadRequest picture, Image place, Node? appears = null) =>
        instance!.myJobQueue.AddJob(new ApplySpriteJob(picture, place, spriteRenderer: null,
        appears.Live() ?? place.Node), afterCurrent: false);

    /// <summary>Pictures that are there before any bundle is open.</summary>
    public static Sprite? GetLoadedImage(LoadedImageId image)
    {
        Sprite?[] images = instance.Live()?.spritesLinkerAsset.Live()?.LoadedImages ?? [];
        // Entry 0 belongs to None and counts as no picture; an id beyond the array gives null as
        // well.
        return image > LoadedImageId.None && (int)image < images.Length ? images[(int)image].Live() : null;
    }

    /// <summary>
    /// Null when the type is 0 or lies beyond infos, or when there are no infos; the callers then
    /// ask for no picture.
    /// </summary>
    private static SpriteId? FindImage(GlobalType type)
    {
        GlobalTypeInfo[] infos = instance.Live()?.globalTypeInfoAsset.Live()?.infos ?? [];
        return type > 0 && (int)type < infos.Length ? infos[(int)type].image : null;
    }

    private static string SpritePath(SpriteId image) => "Sprites/" + image;
}
