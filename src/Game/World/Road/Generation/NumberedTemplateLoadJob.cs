namespace Game;

/// <summary>Loads the templates 01, 02 and so on of a folder until a number is missing.</summary>
/// <param name="capacity">Loads under way at a time.</param>
public sealed class NumberedTemplateLoadJob(int capacity, string prefix, List<Node> target) : JobStep
{
    private readonly Queue<BundleLoadRequest> pendingLoads = new(capacity);
    private int taken;

    public override JobStatus Step(JobQueue queue)
    {
        while (pendingLoads.Count < capacity)
            pendingLoads.Enqueue(ResLoadBase.LoadBundleAssetAsync(prefix + ThemeInfoAsset.GetFileNumber(Index++),
                ".prefab", bundleIndex: 0, 1));
        if (!pendingLoads.Peek().IsDone) return JobStatus.AsyncLoad;
        Node? template = pendingLoads.Dequeue().AssetTransform;
        if (template == null) return JobStatus.Done;
        // Two jobs may fill the same list.
        if (taken < target.Count) target[taken] = template;
        else target.Add(template);
        taken++;
        return JobStatus.CallAgain;
    }
}
