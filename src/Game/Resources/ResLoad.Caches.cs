/*
 * Groups the cache entry points for templates, keyed by site together with an index or a lane
 * object type; lane objects also need the shared flag and the variant.
 */
namespace Game;

public sealed partial class ResLoad
{
    public static void AddLaneObjectCached(Site site, LaneObjectType type, bool shared, int variant, Node template) => NotYet.Say();
    /// <summary>
    /// Null is a possible answer, as with the other lookups here, so check it before use.
    /// </summary>
    public static Node? GetLaneObjectCached(Site site, LaneObjectType type, bool shared, int variant) => NotYet.Answer<Node?>(null);
    public void AddSiteTerrainCached(Site site, int index, Node template) => NotYet.Say();
    public Node? GetSiteTerrainCached(Site site, int index) => NotYet.Answer<Node?>(null);
    public void AddLanePartCached(Site site, int index, Node template) => NotYet.Say();
    public Node? GetLanePartCached(Site site, int index) => NotYet.Answer<Node?>(null);
    public void AddPropCached(Site site, LaneObjectType type, Node template) => NotYet.Say();
    public Node? GetPropCached(Site site, LaneObjectType type) => NotYet.Answer<Node?>(null);
    /// <summary>
    /// Needs an instance, although the lane object pair above is static.
    /// </summary>
    public void ClearLaneObjectCache() => NotYet.Say();
}
