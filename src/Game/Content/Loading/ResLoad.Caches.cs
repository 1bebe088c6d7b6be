/*
 * Keeps templates in dictionaries keyed by site plus kind or index, so the same kind on two sites
 * has two entries. Callers store a template through the Add methods and ask for it through the Get
 * methods, which answer null for what was not stored and load nothing themselves. Effects have no
 * such pair: LoadEffect both fills and reads their cache.
 */
namespace Game;

// Templates that blocks were built from: they are asked for again and again until the next menu.
public sealed partial class ResLoad
{
    /// <summary>
    /// The key holds the variant in one byte, so variants must stay within 0 to 255 to be told
    /// apart.
    /// </summary>
    private readonly Dictionary<(Site, LaneObjectKey), Node> laneObjectCache = [];
    private readonly Dictionary<(Site, int), Node> siteTerrainCache = [];
    private readonly Dictionary<(Site, int), Node> lanePartCache = [];
    private readonly Dictionary<(Site, LaneObjectType), Node> propCache = [];
    private readonly Dictionary<EffectId, Node> effectTemplateCache = [];

    /// <summary>Templates of collectables by kind and variant, which the start of a run loads.</summary>
    public Dictionary<LaneObjectType, List<Node>> DictToCollectablePrefabArray { get; } = [];

    /// <summary>
    /// Storing under a key that is taken replaces the template. Without an instance this throws.
    /// </summary>
    public static void AddLaneObjectCached(Site site, LaneObjectType type, bool shared, int variant, Node template) =>
        instance!.laneObjectCache[(site, new LaneObjectKey(type, shared, variant))] = template;

    public static Node? GetLaneObjectCached(Site site, LaneObjectType type, bool shared, int variant) =>
        instance!.laneObjectCache.GetValueOrDefault((site, new LaneObjectKey(type, shared, variant)));

    public void AddSiteTerrainCached(Site site, int index, Node template) => siteTerrainCache[(site, index)] = template;
    public Node? GetSiteTerrainCached(Site site, int index) => siteTerrainCache.GetValueOrDefault((site, index));
    public void AddLanePartCached(Site site, int index, Node template) => lanePartCache[(site, index)] = template;
    public Node? GetLanePartCached(Site site, int index) => lanePartCache.GetValueOrDefault((site, index));
    public void AddPropCached(Site site, LaneObjectType type, Node template) => propCache[(site, type)] = template;
    public Node? GetPropCached(Site site, LaneObjectType type) => propCache.GetValueOrDefault((site, type));

    /// <summary>
    /// The collectables go too, so the next run has to load them again.
    /// </summary>
    public void ClearLaneObjectCache()
    {
        laneObjectCache.Clear();
        siteTerrainCache.Clear();
        lanePartCache.Clear();
        propCache.Clear();
        effectTemplateCache.Clear();
        DictToCollectablePrefabArray.Clear();
    }
}
