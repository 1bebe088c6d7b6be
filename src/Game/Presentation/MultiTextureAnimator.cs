namespace Game;

/// <summary>Moves the three layers of a scrolling material along curves, when it is asked to. Nothing in the game uses it yet.</summary>
public sealed class MultiTextureAnimator : Component
{
    private static readonly int Scroll1Id = Shader.Id("_Scroll1"), Scroll2Id = Shader.Id("_Scroll2"), Scroll3Id = Shader.Id("_Scroll3");

    /// <summary>Has no effect.</summary>
    public bool UpdateEditMode;
    public float AnimSpeed = 0.1f;
    // Of each layer: how often a second its curves are run through, and how far they reach.
    public float CurveSpeed1 = 0.1f;
    public float CurveScale1 = 1;
    public Curve ScrollCurveX1 = new();
    public Curve ScrollCurveY1 = new();
    public float CurveSpeed2 = 0.1f;
    public float CurveScale2 = 1;
    public Curve ScrollCurveX2 = new();
    public Curve ScrollCurveY2 = new();
    public float CurveSpeed3 = 0.1f;
    public float CurveScale3 = 1;
    public Curve ScrollCurveX3 = new();
    public Curve ScrollCurveY3 = new();

    private float time1, time2, time3;

    public Material? MyMaterial { get; private set; }
    public Vector2 ScrollValue1 { get; private set; }
    public Vector2 ScrollValue2 { get; private set; }
    public Vector2 ScrollValue3 { get; private set; }

    public void ScrollStep()
    {
        if (MyMaterial == null) MyMaterial = FindMaterial();
        if (MyMaterial == null) return;
        float seconds = Time.UnscaledDelta, step = seconds * AnimSpeed;
        time1 = (time1 + seconds * CurveSpeed1) % 1;
        time2 = (time2 + seconds * CurveSpeed2) % 1;
        time3 = (time3 + seconds * CurveSpeed3) % 1;
        // The first layer rises and falls with the second.
        ScrollValue1 += step * CurveScale1 * new Vector2(ScrollCurveX1.At(time1), ScrollCurveY1.At(time2));
        ScrollValue2 += step * CurveScale2 * new Vector2(ScrollCurveX2.At(time2), ScrollCurveY2.At(time2));
        ScrollValue3 += step * CurveScale3 * new Vector2(ScrollCurveX3.At(time3), ScrollCurveY3.At(time3));
        MyMaterial.Set(Scroll1Id, new Vector4(ScrollValue1, 0, 0));
        MyMaterial.Set(Scroll2Id, new Vector4(ScrollValue2, 0, 0));
        MyMaterial.Set(Scroll3Id, new Vector4(ScrollValue3, 0, 0));
    }

    private Material? FindMaterial()
    {
        Renderer? renderer = Node.Get<ParticleSystem>();
        if (renderer == null || renderer.SharedMaterial == null) renderer = Node.Get<MeshRenderer>();
        return renderer != null && renderer.SharedMaterial != null ? renderer.Material : null;
    }
}
