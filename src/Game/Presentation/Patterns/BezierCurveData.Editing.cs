namespace Bezier;

/// <summary>For tools that draw curves.</summary>
public sealed partial class BezierCurveData
{
    public void AddPoint(BezierPointData point)
    {
        points = [.. points, point];
        dirty = true;
    }

    public void RemovePoint(BezierPointData point)
    {
        int i = Array.IndexOf(points, point);
        if (i >= 0) points = [.. points[..i], .. points[(i + 1)..]];
        dirty = true;
    }

    public void SwapWithNext(int i)
    {
        if (i < points.Length - 1) (points[i], points[i + 1]) = (points[i + 1], points[i]);
    }

    public void SwapWithPrevious(int i)
    {
        if (i >= 1) (points[i - 1], points[i]) = (points[i], points[i - 1]);
    }
}
