/*
 * Keeps the ranges and strengths of the bend and the values of the fog as public fields, and makes
 * itself reachable through Instance when it is created.
 */
namespace Game;

/// <summary>Bends the world, and gives it its fog.</summary>
public sealed partial class CurveController : Component
{
    /// <summary>
    /// Null until a controller has been created, so code that may run earlier has to check it.
    /// </summary>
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
    /// <summary>From 0 to 1: a new bend grows in.</summary>
    public float CurveStrength;
    /// <summary>
    /// The attribute ties places in the array to GroupCurveType, so reordering either one changes
    /// which settings a type gets.
    /// </summary>
    [IndexedBy(typeof(GroupCurveType))] public GroupCurveSettings[] GroupCurves2 = [];
    public bool KeepCurveOnPause;
    public bool KeepFogOnPause;

    public void ChangeCurveSettings(CurveSettings? settings) => NotYet.Say();
    public float GetXDeviation() => NotYet.Answer(0f);
    public float GetYDeviation() => NotYet.Answer(0f);
    public void SetOverrideFogSettings(bool overrideFog, Color color, float offset, float density) => NotYet.Say();
    public static void Reset() => NotYet.Say();
    public static void SetEditorEditModeKeyword(bool on) => NotYet.Say();

    /// <summary>
    /// A controller created later takes the place of the earlier one.
    /// </summary>
    protected override void OnCreate() => Instance = this;
}
