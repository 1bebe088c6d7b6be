namespace Game;

/// <summary>Shrinks and fades the shadow on the ground while the player rises above it.</summary>
[Order(late: 110)]
public sealed class ShadowController : Component
{
    private static readonly int ColorId = Shader.Id("_Color");

    /// <summary>From here up there is no shadow.</summary>
    public float ZeroScaleHeight = 20;

    private Material shadowMaterial = null!;
    private Vector3 baseScale;
    private Vector4 shadowColor;
    private float baseAlpha;

    public Node? Target { get; set; }
    /// <summary>A size that replaces the one by height; zero for none.</summary>
    public Vector3 customScale { get; set; }

    protected override void OnCreate()
    {
        shadowMaterial = Node.Child(0).Child(0).Get<Renderer>()!.Material;
        baseScale = Node.LocalScale;
        shadowColor = shadowMaterial.Get(ColorId);
        baseAlpha = shadowColor.W;
    }

    protected override void OnEnable()
    {
        if (LevelController.instance != null && LayerIds.PlayerTransform.Live() is { } player)
            Node.Position = player.Position with { Y = LevelController.GetGroundYPos() };
    }

    protected override void OnLate()
    {
        if (Target == null) return;
        float size = MathX.Clamp01(1 - MathF.Abs(Node.Position.Y - Target.Position.Y) / ZeroScaleHeight);
        Node.LocalScale = customScale.LengthSquared() > 0 ? customScale : baseScale * size;
        shadowColor.W = size * baseAlpha;
        shadowMaterial.Set(ColorId, shadowColor);
    }
}
