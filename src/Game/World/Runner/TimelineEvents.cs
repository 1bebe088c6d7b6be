namespace Game;

/// <summary>What the clip of a cut-scene can ask of an object in it, by the names of these methods.</summary>
public sealed class TimelineEvents : Component
{
    public Node? target;
    /// <summary>Moved in place of the object itself.</summary>
    public Node? childObject;

    public void SetTrigger(string trigger) => AnimatorParameterCache.SetOnlyTrigger(Node.Get<Animator>(), trigger);

    /// <summary>Reaches everybody in the cut-scene who knows that trigger.</summary>
    public void SetTriggerForAllAnimators(string trigger)
    {
        List<Animator> animators = [];
        Node.Root.GetAllBelow(animators);
        foreach (Animator animator in animators)
            if (AnimatorParameterCache.HasTrigger(animator, trigger)) animator.SetTrigger(trigger);
    }

    /// <summary>Hangs the object on the target, where it is seen. Without a target it leaves the cut-scene.</summary>
    public void SetObjectToTarget()
    {
        if (childObject == null) childObject = Node;
        childObject.SetParent(target);
    }

    // Nothing in the game calls these yet: no clip names them.

    /// <summary>Children that are switched off hear the trigger too.</summary>
    public void SetTriggerForChildren(string trigger)
    {
        List<Animator> animators = [];
        Node.GetAllBelow(animators, inactive: true);
        foreach (Animator animator in animators) AnimatorParameterCache.SetOnlyTrigger(animator, trigger);
    }

    public void SetParentToTarget() => Node.SetParent(target);
    public void SetParentToRoot()
    {
        if (Node.Parent != null) Node.SetParent(Node.Root);
    }
}
