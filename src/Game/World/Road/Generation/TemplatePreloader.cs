/*
 * Pairs a request with a completion for lane parts, terrain and props, each kind with its own
 * cache in ResLoad. All share the same slots, so a slot belongs to one template at a time, and its
 * completion needs the site and id or type of its request.
 */
namespace Game;

/// <summary>Templates that a site has under numbers, and its props.</summary>
public sealed class TemplatePreloader(int slotCount) : TemplateSlots(slotCount)
{
    public void RequestLanePart(int slot, int id, Site site)
    {
        if (IsMissing(slot, ResLoad.instance!.GetLanePartCached(site, id))) Load(slot, ThemeInfoAsset.GetLanePartPath(site, id));
    }

    public Node? CompleteLanePart(int slot, int id, Site site)
    {
        // True just once for each load that brought a template, so neither a cached template nor a
        // failed load is added.
        if (TakeLoaded(slot)) ResLoad.instance!.AddLanePartCached(site, id, prefabs[slot]!);
        return prefabs[slot];
    }

    public void RequestTerrain(int slot, int id, Site site)
    {
        if (IsMissing(slot, ResLoad.instance!.GetSiteTerrainCached(site, id))) Load(slot, ThemeInfoAsset.GetTerrainPath(site, id));
    }

    public Node? CompleteTerrain(int slot, int id, Site site)
    {
        if (TakeLoaded(slot)) ResLoad.instance!.AddSiteTerrainCached(site, id, prefabs[slot]!);
        return prefabs[slot];
    }

    public void RequestProp(int slot, Site site, LaneObjectType type)
    {
        if (IsMissing(slot, ResLoad.instance!.GetPropCached(site, type))) Load(slot, ThemeInfoAsset.GetPropPath(site, type));
    }

    /// <summary>
    /// Gives null if the load failed; a repeated call returns the same slot without caching again.
    /// </summary>
    public Node? CompleteProp(int slot, Site site, LaneObjectType type)
    {
        if (TakeLoaded(slot)) ResLoad.instance!.AddPropCached(site, type, prefabs[slot]!);
        return prefabs[slot];
    }
}
