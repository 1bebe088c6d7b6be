namespace Game;

/// <summary>What the builder of blocks needs to know of a lane part.</summary>
public sealed class LaneAsset : Component
{
    public LaneType LaneType;
    /// <summary>Has no effect.</summary>
    public bool LaneDependent;
    /// <summary>Has no effect.</summary>
    public LaneSide Lane;
    public byte used;
    /// <summary>Hides what lies behind an entrance until the runner is there.</summary>
    public Node? VisibilityBlocker;
    public Node? Shadow;
    /// <summary>The part has more than meshes and must be copied whole.</summary>
    public bool CannotOptimizeInstantiate;
    public Node[] Renderers = [];
    /// <summary>Has no effect.</summary>
    public bool FetchRenderers;
}
