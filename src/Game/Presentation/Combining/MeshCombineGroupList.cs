namespace Game;

/// <summary>A request to merge the meshes below a node.</summary>
public sealed class MeshCombineGroupList(Node parent)
{
    public List<CombineGroup> listGroups { get; } = new(5);
    public Node Parent { get; } = parent;
    /// <summary>The number of the request in the log.</summary>
    internal int Id { get; set; }
    public CombineFlags flags { get; private set; }
    internal int totalVertsAllGroups { get; set; }
    /// <summary>Who works on the request; none before and after.</summary>
    internal MeshCombiner? meshCombiner { get; set; }

    public bool IsDone => HasFlag(CombineFlags.Done);
    public bool HasFlag(CombineFlags mask) => (flags & mask) == mask;
    public void SetFlag(CombineFlags mask, bool on) => flags = on ? flags | mask : flags & ~mask;

    /// <summary>The request has ended, whether anything was merged or not.</summary>
    internal void MarkDone()
    {
        SetFlag(CombineFlags.Done, true);
        meshCombiner = null;
    }

    /// <summary>The group of a material, but for those that are reserved for one object.</summary>
    public CombineGroup GetOrAddGroup(Material material, Node parent)
    {
        foreach (CombineGroup group in listGroups)
            if (!group.FirstOneIsParent && ReferenceEquals(group.Material, material)) return group;
        CombineGroup added = new(parent, material);
        listGroups.Add(added);
        return added;
    }
}
