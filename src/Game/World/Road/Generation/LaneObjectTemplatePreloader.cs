/*
 * Fills numbered slots with lane object templates in two phases: a request takes the cached
 * template or starts a load, and the completion, given the same arguments, caches what was loaded
 * and returns it.
 */
namespace Game;

public sealed class LaneObjectTemplatePreloader(int slotCount) : TemplateSlots(slotCount)
{
    public void RequestLaneObject(int slot, Site site, LaneObjectType type, bool usesSharedAsset, int objectAssetIndex)
    {
        // Without a path no load starts and the slot stays null.
        if (IsMissing(slot, ResLoad.GetLaneObjectCached(site, type, usesSharedAsset, objectAssetIndex))
            && ResLoad.GetLaneObjectPath(site, type, usesSharedAsset, objectAssetIndex) is { } path)
            Load(slot, path);
    }

    public Node? CompleteLaneObject(int slot, Site site, LaneObjectType type, bool usesSharedAsset, int objectAssetIndex)
    {
        if (TakeLoaded(slot)) ResLoad.AddLaneObjectCached(site, type, usesSharedAsset, objectAssetIndex, prefabs[slot]!);
        return prefabs[slot];
    }
}
