/*
 * Keeps a template and a load request for each slot in two arrays of equal length, so one slot
 * number serves both.
 */
namespace Game;

/// <summary>The same as <see cref="TemplatePreloader"/> for lane objects.</summary>
public sealed partial class LaneObjectTemplatePreloader(int slotCount)
{
    /// <summary>
    /// With a slotCount of 3 the valid slots are 0 to 2; each is null at first.
    /// </summary>
    public Node?[] prefabs { get; } = new Node?[slotCount];
    public BundleLoadRequest?[] resourceRequests { get; } = new BundleLoadRequest?[slotCount];
    /// <summary>By <see cref="LaneObjectKey"/>.</summary>
    public IntDict<BundleLoadRequest> ongoingLoads { get; } = new(slotCount);

    public void RequestLaneObject(int slot, Site site, LaneObjectType type, bool usesSharedAsset, int objectAssetIndex) => NotYet.Say();
    public Node? CompleteLaneObject(int slot, Site site, LaneObjectType type, bool usesSharedAsset, int objectAssetIndex) =>
        NotYet.Answer<Node?>(null);
}
