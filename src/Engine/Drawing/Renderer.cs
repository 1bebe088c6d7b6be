namespace Engine;

/// <summary>Draws something of its node. Shared materials are everybody's; reading <see cref="Material"/> makes an own copy once.</summary>
public abstract class Renderer : Component
{
    /// <summary>Units of the interface that make one of the world, for sprites and texts that stand in it.</summary>
    public const float InterfaceUnits = 100;

    private Material?[] materials = [null];
    private bool ownsMaterial;
    private bool boundsStale = true;
    private Bounds bounds;
    private Bounds boundsOf;

    public Material? SharedMaterial
    {
        get => materials[0];
        set
        {
            MainThread.Check();
            materials[0] = value;
            ownsMaterial = false;
        }
    }

    /// <summary>None only where there is no shared material to copy.</summary>
    [NotStored]
    public Material Material
    {
        get
        {
            if (!ownsMaterial && SharedMaterial != null)
            {
                materials[0] = SharedMaterial.Copy();
                ownsMaterial = true;
            }
            return materials[0]!;
        }
        set
        {
            SharedMaterial = value;
            ownsMaterial = true;
        }
    }

    /// <summary>One for each sub-mesh; an empty entry draws nothing.</summary>
    public Material?[] SharedMaterials
    {
        get => [.. materials];
        set
        {
            MainThread.Check();
            materials = value.Length == 0 ? [null] : [.. value];
            ownsMaterial = false;
        }
    }

    public int SortOrder { get; set; }

    /// <summary>The box around what is drawn, in the world.</summary>
    public Bounds Bounds => InWorld(LocalBounds ?? Measure());

    /// <summary>A box in the node's own space that replaces the mesh's.</summary>
    public Bounds? LocalBounds { get; set; }

    /// <summary>The materials themselves, not a copy for the caller to keep.</summary>
    private protected ReadOnlySpan<Material?> Materials => materials;

    /// <summary>Adds what the camera of the list sees of this renderer.</summary>
    /// <param name="center">The middle of its <see cref="Bounds"/>, which the camera has just asked for.</param>
    internal abstract void Collect(DrawList list, Vector3 center);

    /// <summary>The box around what is drawn, in the node's own space.</summary>
    private protected abstract Bounds Measure();

    internal bool IsSeen(in Frustum frustum, in BentRoad road, in Bounds box) =>
        FollowsBend() ? !road.IsLostInFog(box) && frustum.Sees(road.Around(box)) : frustum.Sees(box);

    internal override void NodeMoved() => boundsStale = true;

    private protected override void Attached() => Node.Watch(this);
    private protected override void Destroyed() => Node.Unwatch(this);

    private protected override void RunningChanged(bool running)
    {
        if (running) DrawnFrame.Current.Renderers.Add(this);
        else DrawnFrame.Current.Renderers.Remove(this);
    }

    private Bounds InWorld(in Bounds local)
    {
        if (!boundsStale && local == boundsOf) return bounds;
        boundsOf = local;
        boundsStale = false;
        return bounds = local.Transformed(Node.ToWorld);
    }

    private bool FollowsBend()
    {
        foreach (Material? material in materials)
            if (material != null && material.Shader.FollowsBend) return true;
        return false;
    }
}
