/*
 * Makes deep copies of node trees and brings them to life in fixed stages. Clone builds nodes and
 * components and then fills their fields, Enter hangs the copy into the tree and sets its
 * activity, and waking runs the callbacks last. While cloning, each original points to its copy
 * through Twin.
 */
namespace Engine;

public sealed partial class Node
{
    /// <summary>A deep copy in the scene, with the template's local pose below the parent or at the top level.</summary>
    public Node Copy(Node? parent = null)
    {
        Node copy = Clone();
        copy.Enter(parent);
        copy.WakeBranch();
        return copy;
    }

    /// <summary>A deep copy at a world pose.</summary>
    public Node Copy(Vector3 position, Quaternion rotation, Node? parent = null)
    {
        Node copy = Clone();
        copy.Enter(parent);
        // Position is the template's own here. When the authored place is kept, the given rotation
        // is not applied either.
        bool authored = copy.placement is { KeepsAuthoredPlace: true } && position == Position;
        if (!authored)
        {
            copy.Position = position;
            copy.Rotation = rotation;
        }
        // Waking comes after the pose is set, so that callbacks already find the node at its final
        // place.
        copy.WakeBranch();
        return copy;
    }

    /// <summary>Copies of a scene's top-level nodes, woken together because they may refer to each other.</summary>
    internal static void CopyChildrenToTop(Node template)
    {
        Node copy = template.Clone();
        List<Node> roots = [.. copy.children];
        foreach (Node root in roots)
        {
            // The copied root only carries the others and never enters the scene; its children are
            // cut from it and become top-level nodes.
            root.parent = null;
            root.Enter(null);
        }
        List<Component> all = ListPool<Component>.Rent();
        foreach (Node root in roots) root.GetAllBelow(all, inactive: true);
        WakeAll(all);
        ListPool<Component>.Return(all);
    }

    private Node Clone()
    {
        MainThread.Check();
        // Shapes come first, so that every object of the tree has its Twin before any field is
        // copied. The twins are cleared even when copying throws, or a later copy could meet old
        // ones.
        try
        {
            Node copy = CloneShape();
            CloneFields();
            return copy;
        }
        finally { ForgetTwins(); }
    }

    private Node CloneShape()
    {
        // Only a copy of a template takes over persistent; a copy of a live node starts without
        // it.
        Node copy = new(Name, live: true)
        {
            layer = layer, Tag = Tag, active = active, persistent = persistent && IsTemplate,
            localPosition = LocalPosition, localRotation = localRotation, localScale = localScale, rest = rest,
        };
        Twin = copy;
        foreach (Component component in components)
        {
            Component twin = component.Class.Create();
            component.Twin = twin;
            copy.Attach(twin);
        }
        foreach (Node child in children) child.CloneShape().Adopt(copy);
        return copy;
    }

    private void CloneFields()
    {
        foreach (Component component in components) StoredClass.Of(component.GetType()).Copy(component, component.Twin!);
        foreach (Node child in children) child.CloneFields();
    }

    private void ForgetTwins()
    {
        Twin = null;
        foreach (Component component in components) component.Twin = null;
        foreach (Node child in children) child.ForgetTwins();
    }

    /// <summary>Takes the finished copy into the tree; its activity is right before the first callback.</summary>
    private void Enter(Node? parent)
    {
        // The comparison also holds for a removed parent, so a copy meant for one lands at the top
        // level.
        if (parent == null) World.Current.Roots.Add(this);
        else if (parent.IsTemplate) throw new ArgumentException("Copies live in scenes, not in templates: " + parent.Path);
        else Adopt(parent);
        MarkMoved();
        EnterActivity(parent == null || parent.ActiveInTree);
    }

    private void EnterActivity(bool above)
    {
        // Set directly, without refreshing components, as none of them is awake yet. Under an
        // inactive parent the whole copy becomes inactive, whatever its own switches say.
        ActiveInTree = above && active;
        foreach (Node child in children) child.EnterActivity(ActiveInTree);
    }

    private void WakeBranch()
    {
        List<Component> all = ListPool<Component>.Rent();
        // Inactive nodes are included because OnCreate runs on them too; Wake then leaves their
        // components not running.
        GetAllBelow(all, inactive: true);
        WakeAll(all);
        ListPool<Component>.Return(all);
    }

    private static void WakeAll(List<Component> all)
    {
        // Two passes let every OnCreate finish before the first OnEnable, so components can rely
        // on each other's set-up. IsRemoved is asked each time because an earlier callback may
        // have removed a later component.
        foreach (Component component in all)
            if (!component.IsRemoved) component.Create();
        foreach (Component component in all)
            if (!component.IsRemoved) component.Wake();
    }
}
