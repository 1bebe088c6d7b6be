namespace Game;

/// <summary>How the world bends: the chance of bends along the road, and how strong they are.</summary>
public sealed class CurveSettings
{
    public RangedInt CurveGap = new(0, 2000);
    public RangedInt CurveLength = new(500, 2000);
    public float ConstantVCurveStrength = -0.001f;
    public float ConstantHCurveStrength;
    public bool RandomizeVerticalCurve;
    public RangedInt VerticalCurveGap = new(0, 200);
    public RangedInt VerticalCurveLength = new(100, 200);
    public RangedFloat VerticalCurveStrengthRange = new(10, 20);
    public float HCurve1Strength = 0.001f;
    public float HCurve2Strength = 0.001f;
}
