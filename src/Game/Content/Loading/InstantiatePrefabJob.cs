namespace Varnel.Base;

/// <summary>Places a copy of a template, once that is loaded.</summary>
public sealed class InstantiatePrefabJob(BundleLoadRequest? asyncLoad, Node? prefab, Node? parent, Vector3 position, Vector3 scale,
    Quaternion rotation, bool localPosition, bool usePrefabScale) : JobStep
{
    public BundleLoadRequest? asyncLoad { get; set; } = asyncLoad;
    public Node? prefab { get; set; } = prefab;
    /// <summary>The copy; none as long as the job has not come to it, or when there is no template.</summary>
    public Node? instance { get; private set; }
    public Node? parent { get; set; } = parent;
    public Vector3 position { get; set; } = position;
    public Vector3 scale { get; set; } = scale;
    public Quaternion rotation { get; set; } = rotation;
    /// <summary>Position and rotation count from the parent.</summary>
    public bool localPosition { get; set; } = localPosition;
    public bool usePrefabScale { get; set; } = usePrefabScale;
    /// <summary>Also called when there was nothing to copy.</summary>
    public InstantiateDoneCallback? onDone { get; set; }

    public static InstantiatePrefabJob CreateFromRequest(BundleLoadRequest asyncLoad, Node? parent, Vector3 position, Quaternion rotation,
        Vector3 scale, bool usePrefabScale, bool localPosition) =>
        new(asyncLoad, prefab: null, parent, position, scale, rotation, localPosition, usePrefabScale);

    public override JobStatus Step(JobQueue queue)
    {
        if (asyncLoad is { IsDone: false }) return JobStatus.AsyncLoad;
        if (asyncLoad is not null) prefab = asyncLoad.AssetTransform;
        if (prefab != null) instance = Place(prefab);
        onDone?.Invoke(this);
        return JobStatus.Done;
    }

    private Node Place(Node template)
    {
        if (usePrefabScale) scale = template.LocalScale;
        Node copy;
        if (localPosition)
        {
            copy = template.Copy(parent.Live());
            copy.LocalPosition = position;
            copy.LocalRotation = rotation;
        }
        else copy = template.Copy(position, rotation, parent.Live());
        // The parent's scale counts axis by axis, not as a direction: a parent that is turned round must not mirror the copy.
        copy.LocalScale = localPosition || parent == null ? scale : Below(parent.WorldScale);
        return copy;
    }

    /// <summary>Below a parent that has shrunk away no scale gives the size asked for: the copy has it when the parent is back.</summary>
    private Vector3 Below(Vector3 parentScale) =>
        scale / new Vector3(OneForNone(parentScale.X), OneForNone(parentScale.Y), OneForNone(parentScale.Z));

    private static float OneForNone(float scale) => scale == 0 ? 1 : scale;

    // Nothing in the game calls these yet.
    public static InstantiatePrefabJob CreateFromTemplate(Node template, Node? parent, Vector3 position, Quaternion rotation,
        Vector3 scale, bool usePrefabScale, bool localPosition) =>
        new(asyncLoad: null, template, parent, position, scale, rotation, localPosition, usePrefabScale);
}
