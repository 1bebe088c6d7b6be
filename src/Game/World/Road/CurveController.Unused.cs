// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CurveController
{
    public float GetYDeviation() => Deviation(VCurve1Range, VCurve1Strength) + Deviation(VCurve2Range, VCurve2Strength);
}
