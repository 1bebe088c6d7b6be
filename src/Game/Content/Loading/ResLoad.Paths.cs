/*
 * Builds paths from enumeration names and loads templates by them. The paths carry no extension;
 * the loaders are given it separately, along with the bundle index. Methods ending in Async answer
 * a request that has to be polled until it is done, while the other loading methods answer the
 * template itself.
 */
namespace Game;

// The names of enumeration values are the names of files.
public sealed partial class ResLoad
{
    /// <summary>The template's path; null for what is neither obstacle nor collectable.</summary>
    public static string? GetLaneObjectPath(Site site, LaneObjectType type, bool shared, int variant) =>
        GetLaneObjectAssetType(type, ignored: false) switch
        {
            LaneObjectAssetType.Obstacle => "Prefabs/LaneObjects/Obstacles/" + GetThemeFromSite(site) + "/"
                + (shared ? "Shared" : site.ToString()) + "/" + type + "/" + ThemeInfoAsset.GetFileNumber(variant),
            LaneObjectAssetType.Collectable => "Prefabs/LaneObjects/Collectables/" + type + "/" + ThemeInfoAsset.GetFileNumber(variant),
            _ => null,
        };

    /// <summary>
    /// No request at all when the type has no path; a request whose asset turns out to be missing
    /// is a different case.
    /// </summary>
    public static BundleLoadRequest? GetLaneObjectAsync(Site site, LaneObjectType type, bool shared, int variant) =>
        GetLaneObjectPath(site, type, shared, variant) is { } path ? LoadBundleAssetAsync(path, ".prefab", bundleIndex: 0, 1) : null;

    public static string GetSiteTemplatePath(Site site) => "RUdeza/Sites/" + site;
    public static string GetEffectPrefabPath(EffectId effect) => "Prefabs/Effects/" + effect;

    /// <summary>
    /// A template that was found is loaded once until the caches are cleared. A missing one is not
    /// remembered, so the next call tries again.
    /// </summary>
    public Node? LoadEffect(EffectId effect)
    {
        if (effectTemplateCache.TryGetValue(effect, out Node? known)) return known;
        Node? template = LoadBundleAsset<Node>(GetEffectPrefabPath(effect), ".prefab", bundleIndex: 0);
        if (template != null) effectTemplateCache.Add(effect, template);
        return template;
    }

    public static Node? GetRepairableObject(RepairableType type) => LoadBundleAsset<Node>("Prefabs/Repairables/" + type,
        ".prefab", bundleIndex: 0);
    public static BundleLoadRequest GetRepairableObjectAsync(RepairableType type) =>
        LoadBundleAssetAsync("Prefabs/Repairables/" + type, ".prefab", bundleIndex: 0, 1);

    /// <summary>
    /// Null for a clip that is missing or that the start routine has not taken in yet.
    /// </summary>
    public AudioClip? getAudioEffectClip(SoundEffectId effect) => soundEffectClips.GetValueOrDefault(effect);
}
