namespace Varnel.Base;

public static partial class Tools
{
    private const int MostAncestors = 1000;

    /// <summary>"/root/child/leaf", or "null".</summary>
    public static string getFullPath(Node? node)
    {
        string path = node == null ? "null" : "";
        for (int left = MostAncestors; node != null && left > 0; left--, node = node.Parent) path = "/" + node.Name + path;
        return path;
    }

    /// <summary>Removes the object at the end of the frame.</summary>
    public static void Destroy(EngineObject? o)
    {
        if (o == null) return;
        if (GameLog.IsLevelOn(GameLogLevel.DLevel2)) GameLog.Write(typeof(Tools), GameLogLevel.DLevel2, "destroy " + Describe(o));
        o.Remove();
    }

    /// <summary>Ends what the node shows, and removes it when its last particles have lived out.</summary>
    public static void EndEffect(Node? effect)
    {
        if (effect == null) return;
        List<ParticleSystem> all = [];
        effect.GetAllBelow(all);
        float longest = 0;
        foreach (ParticleSystem particles in all)
        {
            particles.StopEmission();
            longest = MathF.Max(longest, particles.Life.Y);
        }
        effect.Remove(longest);
    }

    /// <summary>Removes all children; the node has none when the call returns.</summary>
    public static void destroyChildren(Node node)
    {
        for (int i = node.ChildCount - 1; i >= 0; i--)
        {
            Node child = node.Child(i);
            child.SetParent(null);
            Destroy(child);
        }
    }

    /// <summary>The first such component on the node itself or at most so many levels above it.</summary>
    public static T? FindComponentInParentHierarchy<T>(Node? node, int maxDepth) where T : class
    {
        for (; node != null && maxDepth >= 0; node = node.Parent, maxDepth--)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <inheritdoc cref="AnimatorParameterCache.GetClipLength"/>
    public static float GetAnimationClipLength(Animator? animator, string clipName) =>
        animator == null ? 0 : AnimatorParameterCache.GetClipLength(animator, clipName);

    private static string Describe(EngineObject o) => o switch
    {
        Node node => getFullPath(node),
        Component component => "component " + component.GetType().Name + " from " + getFullPath(component.Node),
        _ => TextUtil.QuoteOrNull(o.Name) + " " + o.GetType().Name,
    };
}
