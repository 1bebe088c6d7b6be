namespace Game;

/// <summary>
/// The templates that a job is going to place, each in a numbered slot: asked for at once, so that their loads overlap, and taken
/// one by one as the job comes to them.
/// </summary>
public abstract class TemplateSlots(int slotCount)
{
    public Node?[] prefabs { get; } = new Node?[slotCount];
    /// <summary>The loads; none where the template was there already, and once it is taken.</summary>
    public BundleLoadRequest?[] resourceRequests { get; } = new BundleLoadRequest?[slotCount];

    /// <summary>Whether the slot's template can be taken, or will never come.</summary>
    public bool IsReady(int slot) => resourceRequests[slot] is null or { IsDone: true };

    /// <summary>Answers whether the template must be loaded.</summary>
    protected bool IsMissing(int slot, Node? cached)
    {
        prefabs[slot] = cached.Live();
        return prefabs[slot] == null;
    }

    protected void Load(int slot, string path) => resourceRequests[slot] = ResLoadBase.LoadBundleAssetAsync(path,
        ".prefab", bundleIndex: 0, 1);

    /// <summary>Takes the template out of its load. Answers whether there is one that nobody knew of yet.</summary>
    protected bool TakeLoaded(int slot)
    {
        if (resourceRequests[slot] is not { } request) return false;
        prefabs[slot] = request.AssetTransform;
        resourceRequests[slot] = null;
        return prefabs[slot] != null;
    }
}
