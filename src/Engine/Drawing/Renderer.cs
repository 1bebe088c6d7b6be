namespace Engine;

/// <summary>Draws something of its node. Shared materials are everybody's; reading <see cref="Material"/> makes an own copy once.</summary>
public abstract class Renderer : Component
{
    public Material? SharedMaterial { get; set; }
    [NotStored] public Material Material { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Material?[] SharedMaterials { get; set; } = [];
    public int SortOrder { get; set; }

    /// <summary>The box around what is drawn, in the world.</summary>
    public Bounds Bounds => throw new NotImplementedException();

    /// <summary>A box in the node's own space that replaces the mesh's.</summary>
    [NotStored] public Bounds? LocalBounds { get; set; }

    /// <summary>Adds what the camera of the list sees of this renderer.</summary>
    internal abstract void Collect(DrawList list);
}
