namespace Engine;

/// <summary>A named place in the tree of scene objects: pose, layer, tag, children and components.</summary>
public sealed partial class Node : EngineObject
{
    /// <summary>Last callbacks may add what has last callbacks too; one that never ends must not hold up the program.</summary>
    internal const int MostRounds = 10;

    private int layer;
    private bool persistent;

    /// <summary>A node of the current scene, or of the template that its parent belongs to.</summary>
    public Node(string name = "", Node? parent = null) : this(name, parent == null || !parent.IsTemplate)
    {
        if (parent == null) World.Current.Roots.Add(this);
        else Adopt(parent);
        ActiveInTree = parent == null || parent.ActiveInTree;
    }

    private Node(string name, bool live)
    {
        MainThread.Check();
        Name = name;
        IsTemplate = !live;
        ActiveInTree = true;
    }

    /// <summary>A tree outside every scene, whose components never get callbacks.</summary>
    internal static Node Template(string name) => new(name, live: false);

    internal bool IsTemplate { get; }

    public int Layer
    {
        get => layer;
        set => layer = value is >= 0 and < 32 ? value : throw new ArgumentOutOfRangeException(nameof(value), "Layers run from 0 to 31.");
    }

    public string Tag { get; set; } = "";

    /// <summary>Survives scene changes with everything below it. Setting it marks the root.</summary>
    public bool Persistent
    {
        get
        {
            for (Node? n = this; n is not null; n = n.parent)
                if (n.persistent) return true;
            return false;
        }
        set => Root.persistent = value;
    }

    /// <summary>This node's own mark, which it keeps wherever it is hung.</summary>
    internal bool OwnPersistence { get => persistent; set => persistent = value; }

    /// <summary>"/root/child/leaf"</summary>
    public string Path => (parent is null ? "" : parent.Path) + "/" + Name;

    private protected override void Destroy()
    {
        if (leaving) return;
        leaving = true;
        List<Component> all = ListPool<Component>.Rent();
        GetAllBelow(all, inactive: true);
        SetActivity(false, null);
        foreach (Component component in all) component.Refresh();
        for (int round = 0; round < MostRounds && all.Count > 0; round++)
        {
            // What a last callback hangs elsewhere lives on: pools take their nodes back this way.
            foreach (Component component in all)
                if (component.Node.IsWithin(this)) component.EndLife();
            all.Clear();
            GetAllBelow(all, inactive: true);
            all.RemoveAll(static component => component.IsOver);
        }
        ListPool<Component>.Return(all);
        LeaveParent();
        MarkRemoved();
    }

    private void MarkRemoved()
    {
        IsRemoved = true;
        foreach (Component component in components) component.MarkRemoved();
        foreach (Node child in children) child.MarkRemoved();
    }
}
