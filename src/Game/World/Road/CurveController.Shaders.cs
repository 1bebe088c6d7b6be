/*
 * Sends the bend and the fog of the world to global shader values. OnFrame calls WriteCurves and
 * then WriteFog in each frame that has curve settings, once CurveStrength has grown. Reset needs
 * no instance: it writes zero strengths and the least fog, then turns the EDITOR_EDIT_MODE keyword
 * on. The writes of a frame leave that keyword alone, so only SetEditorEditModeKeyword(false) ends
 * that state.
 */
namespace Game;

public sealed partial class CurveController
{
    /// <summary>
    /// WriteFog raises a zero or negative density to this, and Reset writes it in place of zero.
    /// </summary>
    private const float LeastFogDensity = 1e-11f;

    internal static readonly int ConstantH = Shader.Id("_ConstantHCurveStrength");
    internal static readonly int ConstantV = Shader.Id("_ConstantVCurveStrength");
    internal static readonly SegmentIds Curve1 = new("_Curve1"), Curve2 = new("_Curve2");
    internal static readonly SegmentIds VCurve1 = new("_VCurve1"), VCurve2 = new("_VCurve2");
    private static readonly int FogOffset = Shader.Id("_FogOffset");
    private static readonly int FogDensity = Shader.Id("_FogDensity");
    private static readonly int FogColor = Shader.Id("_FogColor");

    /// <summary>Whether the keyword is on that marks what is no run.</summary>
    public static bool EditorEditModeEnabled { get; private set; }

    /// <summary>
    /// Every strength is scaled by CurveStrength, so a bend grows out of a straight road: at 0.25,
    /// a strength of 8 goes out as 2. The horizontal strengths come from the settings, the vertical
    /// ones from the controller's own fields.
    /// </summary>
    private void WriteCurves(CurveSettings settings)
    {
        Shader.SetGlobal(ConstantH, settings.ConstantHCurveStrength * CurveStrength);
        Shader.SetGlobal(ConstantV, settings.ConstantVCurveStrength * CurveStrength);
        Curve1.Write(HCurve1Range, settings.HCurve1Strength * CurveStrength);
        Curve2.Write(HCurve2Range, settings.HCurve2Strength * CurveStrength);
        VCurve1.Write(VCurve1Range, VCurve1Strength * CurveStrength);
        VCurve2.Write(VCurve2Range, VCurve2Strength * CurveStrength);
    }

    private void WriteFog()
    {
        (Color color, float offset, float density) = (Color.White, 0f, 0f);
        // Without a live level even the override is passed over, and white fog with no offset and
        // the least density goes out.
        if (LevelController.instance.Live() is { } level)
        {
            if (OverrideFogSettings) (color, offset, density) = (OverrideFogColor, OverrideFogOffset, OverrideFogDensity);
            else if (level.SiteTemplateForFog.Live() is { } site && level.NextSiteTemplateForFog.Live() is { } next)
            {
                float blend = level.SiteCustomColorEffect;
                color = Color.Lerp(site.FogColor, next.FogColor, blend);
                offset = MathX.LerpFree(site.FogDistance, next.FogDistance, blend);
                density = MathX.LerpFree(site.FogDensity, next.FogDensity, blend);
            }
        }
        Shader.SetGlobal(FogOffset, offset);
        Shader.SetGlobal(FogDensity, MathF.Max(LeastFogDensity, density));
        Shader.SetGlobal(FogColor, color);
    }

    /// <summary>Makes the world straight and takes its fog away, unless a controller wants to keep its own.</summary>
    public static void Reset()
    {
        // Without a live instance this compares null with true, so the bend is taken away then
        // too.
        if (Instance.Live()?.KeepCurveOnPause != true)
        {
            Shader.SetGlobal(ConstantH, 0f);
            Shader.SetGlobal(ConstantV, 0f);
            RangedInt all = new(-5, 419_995);
            Curve1.Write(all, value: 0);
            Curve2.Write(all, value: 0);
            VCurve1.Write(all, value: 0);
            VCurve2.Write(all, value: 0);
            Shader.SetGlobal(ViewPoint.ShaderId, Vector4.UnitW);
        }
        if (Instance.Live()?.KeepFogOnPause != true)
        {
            // The fog colour is not touched and keeps its last value.
            Shader.SetGlobal(FogOffset, 0f);
            Shader.SetGlobal(FogDensity, LeastFogDensity);
        }
        SetEditorEditModeKeyword(true);
    }

    public static void SetEditorEditModeKeyword(bool on)
    {
        // The property mirrors the last value sent from here and starts as false, so a first call
        // with false never reaches the shader.
        if (on == EditorEditModeEnabled) return;
        EditorEditModeEnabled = on;
        Shader.SetKeyword("EDITOR_EDIT_MODE", on);
    }

    /// <summary>
    /// The name is a prefix: "_Curve1" gives the ids of _Curve1Start, _Curve1Length and
    /// _Curve1Strength.
    /// </summary>
    internal readonly struct SegmentIds(string name)
    {
        private readonly int start = Shader.Id(name + "Start"), length = Shader.Id(name + "Length");
        private readonly int strength = Shader.Id(name + "Strength");

        public void Write(RangedInt segment, float value) => Write(segment.MinValue, segment.Range, value);

        public void Write(float from, float reach, float value)
        {
            Shader.SetGlobal(start, from);
            Shader.SetGlobal(length, reach);
            Shader.SetGlobal(strength, value);
        }
    }
}
