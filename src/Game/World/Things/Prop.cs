namespace Game;

/// <summary>A thing beside the road.</summary>
public sealed partial class Prop : Component
{
    /// <summary>The shadow, whose first child holds the mesh.</summary>
    public Node? Shadow;
    public Renderer? RandomizeColorRenderer;
    /// <summary>The prop has more than one still mesh and must stand as an object of its own.</summary>
    public bool CannotOptimizeInstantiate;

    public bool CanSkipInstantiate => RandomizeColorRenderer == null && !CannotOptimizeInstantiate;

    public void Init(in BlockInfo.Prop placement)
    {
        if (placement.DisableShadow && Shadow != null) Shadow.Active = false;
        if (RandomizeColorRenderer != null) LaneObject.RandomizeColor(RandomizeColorRenderer);
    }
}
