/*
 * Keeps ActiveInTree in step with a node's own switch and its ancestors. A change first sets the
 * state of the whole branch and gathers its components, and only then lets each of them refresh,
 * which may run callbacks.
 */
namespace Engine;

public sealed partial class Node
{
    private bool active = true;
    private bool leaving;

    /// <summary>The node's own switch; the ancestors' count too, see <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            MainThread.Check();
            if (active == value) return;
            active = value;
            TellPlacement();
            RefreshActivity();
        }
    }

    public bool ActiveInTree { get; private set; }

    private void RefreshActivity()
    {
        bool now = active && !leaving && (parent is null || parent.ActiveInTree);
        if (now == ActiveInTree) return;
        List<Component> changed = ListPool<Component>.Rent();
        SetActivity(now, changed);
        // Callbacks may change the tree, so the loop goes over a gathered list and reads the
        // node's state afresh after each Refresh.
        foreach (Component component in changed)
        {
            component.Refresh();
            if (!component.Node.ActiveInTree) World.Current.NodeSwitchedOff(component);
        }
        ListPool<Component>.Return(changed);
    }

    /// <summary>Sets the whole branch's state before any callback can read it; parents come first.</summary>
    private void SetActivity(bool now, List<Component>? changed)
    {
        ActiveInTree = now;
        changed?.AddRange(components);
        // A child switched off itself is already inactive with all below it, so its branch is left
        // out.
        foreach (Node child in children)
            if (child.active && !child.leaving && child.ActiveInTree != now) child.SetActivity(now, changed);
    }
}
