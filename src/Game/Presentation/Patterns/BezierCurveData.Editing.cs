namespace Bezier;

/// <summary>For tools that draw curves.</summary>
public sealed partial class BezierCurveData
{
}
