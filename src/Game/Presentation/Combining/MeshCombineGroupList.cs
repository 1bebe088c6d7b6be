namespace Game;

/// <summary>A request to merge the meshes below a node.</summary>
public sealed partial class MeshCombineGroupList(Node parent)
{
    public List<CombineGroup> listGroups { get; } = new(5);
    public Node Parent { get; } = parent;
    public CombineFlags flags { get; private set; }
    internal int totalVertsAllGroups { get; set; }

    public bool IsDone => HasFlag(CombineFlags.Done);
    public bool HasFlag(CombineFlags mask) => (flags & mask) == mask;
    public void SetFlag(CombineFlags mask, bool on) => flags = on ? flags | mask : flags & ~mask;

    /// <summary>The group of a material, but for those that are reserved for one object.</summary>
    public CombineGroup GetOrAddGroup(Material material, Node parent) => NotYet.Answer(new CombineGroup(parent, material));
}
