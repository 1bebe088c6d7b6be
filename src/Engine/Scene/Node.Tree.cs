namespace Engine;

public sealed partial class Node
{
    private readonly List<Node> children = [];
    private Node? parent;

    public Node? Parent => parent;
    public int ChildCount => children.Count;
    public Node Root => parent is null ? this : parent.Root;

    public Node Child(int index) => children[index];

    /// <summary>The first direct child of that name.</summary>
    public Node? Child(string name)
    {
        foreach (Node child in children)
            if (child.Name == name) return child;
        return null;
    }

    /// <summary>Hangs the node, as last child, below another one or, with none, at the top level. A removed one stays away.</summary>
    public void SetParent(Node? parent, bool keepWorld = true)
    {
        MainThread.Check();
        if (parent == null) parent = null;
        if (IsRemoved || ReferenceEquals(parent, this.parent) || !ActiveInTree && HasEnded) return;
        if (parent is not null && parent.IsWithin(this)) throw new ArgumentException("A node cannot hang below itself: " + Path);
        if (parent is not null && parent.IsTemplate != IsTemplate)
            throw new ArgumentException("Templates and scenes do not mix: " + Path);

        Vector3 position = Position;
        Quaternion rotation = Rotation;
        Vector3 scale = WorldScale;
        LeaveParent();
        if (parent is null)
        {
            if (!IsTemplate) World.Current.Roots.Add(this);
        }
        else Adopt(parent);
        MarkMoved();
        if (keepWorld)
        {
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.WorldScale);
            Position = position;
        }
        RefreshActivity();
    }

    /// <summary>Something here or below has had its last callbacks: the tree is being removed, and there is no way back.</summary>
    private bool HasEnded =>
        components.Exists(static component => component.IsOver) || children.Exists(static child => child.HasEnded);

    /// <summary>Whether this is the other node or hangs below it.</summary>
    internal bool IsWithin(Node top)
    {
        Node? n = this;
        while (n is not null && !ReferenceEquals(n, top)) n = n.parent;
        return n is not null;
    }

    /// <summary>The place among the parent's children, or among the top-level nodes.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            List<Node> siblings = Siblings;
            if (!siblings.Remove(this)) return;    // removed
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            MarkMoved();
            TellPlacement();
        }
    }

    private List<Node> Siblings => parent is not null ? parent.children : IsTemplate ? [this] : World.Current.Roots;

    private void Adopt(Node parent)
    {
        this.parent = parent;
        parent.children.Add(this);
        TellPlacement();
    }

    private void LeaveParent()
    {
        TellPlacement();
        if (parent is not null) parent.children.Remove(this);
        else if (!IsTemplate) World.Current.Roots.Remove(this);
        parent = null;
    }

    private void TellPlacement()
    {
        for (Node? n = this; n is not null; n = n.parent)
        {
            if (n.placement is null) continue;
            n.placement.BranchChanged(this);
            return;
        }
    }
}
