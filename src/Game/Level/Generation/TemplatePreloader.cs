namespace Game;

/// <summary>
/// The templates that a job is going to place, each in a numbered slot: asked for at once, completed one by one as the job comes to them.
/// </summary>
public sealed partial class TemplatePreloader(int slotCount)
{
    public Node?[] prefabs { get; } = new Node?[slotCount];
    /// <summary>Empty where the template was there already.</summary>
    public BundleLoadRequest?[] resourceRequests { get; } = new BundleLoadRequest?[slotCount];
    /// <summary>By number of the template: slots that need the same one share its load.</summary>
    public ShortDict<BundleLoadRequest> ongoingLoads { get; } = new(slotCount);

    public void RequestLanePart(int slot, short id, Site site) => NotYet.Say();
    public void RequestTerrain(int slot, short id, Site site) => NotYet.Say();
    public void RequestProp(int slot, Site site, LaneObjectType type) => NotYet.Say();
    public Node? CompleteLanePart(int slot, short id, Site site) => NotYet.Answer<Node?>(null);
    public Node? CompleteTerrain(int slot, short id, Site site) => NotYet.Answer<Node?>(null);
}
