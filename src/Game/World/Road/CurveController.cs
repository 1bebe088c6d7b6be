namespace Game;

/// <summary>Bends the world, and gives it its fog.</summary>
public sealed partial class CurveController : Component
{
    public static CurveController? Instance { get; private set; }

    public RangedInt HCurve1Range;
    public RangedInt HCurve2Range;
    public RangedInt VCurve1Range;
    public float VCurve1Strength;
    public RangedInt VCurve2Range;
    public float VCurve2Strength;
    public bool OverrideFogSettings;
    public Color OverrideFogColor;
    public float OverrideFogDensity;
    public float OverrideFogOffset;
    /// <summary>How far a new bend has grown in, from 0 to 1.</summary>
    public float CurveStrength;
    [IndexedBy(typeof(GroupCurveType))] public GroupCurveSettings[] GroupCurves2 = [];
    public bool KeepCurveOnPause;
    public bool KeepFogOnPause;

    private CurveSettings? currentSettings;

    protected override void OnCreate()
    {
        if (Instance != null) Remove();
        else Instance = this;
    }

    protected override void OnFrame()
    {
        // A bend grows in within half a second, also while the game stands still.
        CurveStrength = MathF.Min(1, CurveStrength + 2 * Time.UnscaledDelta);
        if (currentSettings is not { } settings) return;
        if (LayerIds.PlayerTransform.Live() is { } player) PlaceSegments(settings, player.Position.Z);
        WriteCurves(settings);
        WriteFog();
    }

    /// <summary>Lets another bend grow in; the present one again changes nothing.</summary>
    public void ChangeCurveSettings(CurveSettings? settings)
    {
        if (ReferenceEquals(settings, currentSettings)) return;
        CurveStrength = 0;
        currentSettings = settings;
    }

    public void SetOverrideFogSettings(bool overrideFog, Color color, float offset, float density)
    {
        OverrideFogSettings = overrideFog;
        OverrideFogColor = color;
        OverrideFogOffset = offset;
        OverrideFogDensity = density;
    }
}
