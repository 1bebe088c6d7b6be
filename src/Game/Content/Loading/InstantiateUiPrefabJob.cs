/*
 * Polls the request in each step and, once it is done, copies, scales and hands over the template
 * within that same step.
 */
namespace Varnel.Base;

/// <summary>Hangs a copy of an interface template below its parent, unless that has gone before the template was loaded.</summary>
public sealed class InstantiateUiPrefabJob(BundleLoadRequest asyncLoad, Node? parentGameObject, Vector3 localScale,
    UiPrefabReadyCallback? onReady) : JobStep
{
    /// <summary>
    /// Noted at construction: in Step a null parent alone would not tell one that has gone from one
    /// that was never given.
    /// </summary>
    private readonly bool hadParent = parentGameObject != null;

    public InstantiateUiPrefabJob(BundleLoadRequest asyncLoad, Node? parentGameObject, UiPrefabReadyCallback? onReady)
        : this(asyncLoad, parentGameObject, Vector3.One, onReady) { }

    public BundleLoadRequest asyncLoad { get; } = asyncLoad;
    public Node? parentGameObject { get; } = parentGameObject;
    public Vector3 localScale { get; } = localScale;

    public override JobStatus Step(JobQueue queue)
    {
        if (!asyncLoad.IsDone) return JobStatus.AsyncLoad;
        // Without a template, or with the parent gone, the job still ends as done, but onReady is
        // not called.
        if (asyncLoad.AssetTransform.Live() is not Node template || hadParent && parentGameObject == null) return JobStatus.Done;
        Node instance = template.Copy(parentGameObject.Live());
        instance.LocalScale = localScale;
        onReady?.Invoke(instance);
        return JobStatus.Done;
    }
}
