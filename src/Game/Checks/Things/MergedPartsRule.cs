/*
 * Finds lane parts and props that are set to be merged although they hold more than merging takes
 * over. Both loops hand HasMore the nodes that are accounted for elsewhere, and it searches the
 * rest.
 */
namespace Game;

/// <summary>Road, land and props are merged into one mesh, which takes the mesh of their roots and nothing else.</summary>
public sealed class MergedPartsRule : IContentCheck
{
    private const string Text = "only the root's mesh is merged: what has more needs CannotOptimizeInstantiate";

    public string Code => "C043";

    public void Check(ContentCheck check)
    {
        foreach (LaneAsset part in check.All<LaneAsset>())
            if (!part.CannotOptimizeInstantiate && (part.VisibilityBlocker != null || HasMore(part.Node, [.. part.Renderers, part.Shadow])))
                check.Error(this, part, nameof(part.CannotOptimizeInstantiate), Text);
        // For props only the shadow is accounted for, while lane parts also list their Renderers.
        foreach (Prop prop in check.All<Prop>())
            if (prop.CanSkipInstantiate && HasMore(prop.Node, [prop.Shadow]))
                check.Error(this, prop, nameof(prop.CannotOptimizeInstantiate), Text);
    }

    /// <summary>
    /// Colliders, animators, clip players and particle systems count wherever they hang, even on
    /// the root. A mesh renderer is let through on the root, on a taken node or directly below one,
    /// but not two levels below.
    /// </summary>
    private static bool HasMore(Node root, Node?[] taken) =>
        root.FindAll<Component>().Exists(component => component is Collider or Animator or ClipPlayer or ParticleSystem
            || component is MeshRenderer && component.Node != root
                && !taken.Any(node => node == component.Node || node == component.Node.Parent));
}
