namespace Game;

/// <summary>Shrinks and fades the shadow on the ground while the player rises above it.</summary>
[Order(late: 110)]
public sealed partial class ShadowController : Component
{
    /// <summary>From here up there is no shadow.</summary>
    public float ZeroScaleHeight = 20;

    public Node? Target { get; set; }
    public Node myTransform => Node;
    /// <summary>Holds in place of the size by height; zero for none.</summary>
    public Vector3 customScale { get; set; }

    protected override void OnLate() => NotYet.Say();
}
