/*
 * Groups the ways to get at templates, images and sounds by site, type or id. Direct lookups can
 * give null for the asset, while the asynchronous ones hand out a request whose IsDone and asset
 * the caller has to look at.
 */
namespace Game;

public sealed partial class ResLoad
{
    public static string? GetLaneObjectPath(Site site, LaneObjectType type, bool shared, int variant) => NotYet.Answer<string?>(null);
    public static Node? GetLaneObject(Site site, LaneObjectType type, bool shared, int variant) => NotYet.Answer<Node?>(null);
    /// <summary>
    /// The request itself can be null here, so test it before asking IsDone.
    /// </summary>
    public static BundleLoadRequest? GetLaneObjectAsync(Site site, LaneObjectType type, bool shared, int variant) =>
        NotYet.Answer<BundleLoadRequest?>(null);
    public static string GetSiteTemplatePath(Site site) => NotYet.Answer("");
    public static string GetEffectPrefabPath(EffectId effect) => NotYet.Answer("");
    public Node? LoadEffect(EffectId effect) => NotYet.Answer<Node?>(null);
    public static Node? GetRepairableObject(RepairableType type) => NotYet.Answer<Node?>(null);
    public static Sprite? GetImage(SpriteId image) => NotYet.Answer<Sprite?>(null);
    /// <summary>
    /// The request is not nullable, but its asset is: one made with started = 2 has IsDone true
    /// from the start while asset is still null.
    /// </summary>
    public static BundleLoadRequest GetImageAsync(SpriteId image) => NotYet.Answer<BundleLoadRequest>(new(null, 0) { started = 2 });
    public static Sprite? GetImageWithGlobalType(GlobalType type) => NotYet.Answer<Sprite?>(null);
    /// <summary>
    /// Unlike GetImageAsync, this can give null in place of a request.
    /// </summary>
    public static BundleLoadRequest? GetImageWithGlobalTypeAsync(GlobalType type) => NotYet.Answer<BundleLoadRequest?>(null);
    public static Sprite? GetLoadedImage(LoadedImageId image) => NotYet.Answer<Sprite?>(null);
    public static Sprite? GetLoadedImage(string name) => NotYet.Answer<Sprite?>(null);
    public AudioClip? getAudioEffectClip(SoundEffectId effect) => NotYet.Answer<AudioClip?>(null);
    public AudioClip? getAudioMusicClip(MusicTrack music) => NotYet.Answer<AudioClip?>(null);
}
