// Nothing in the game calls these yet.
namespace Bezier;

public sealed partial class BezierCurveData
{
    public void ForceRebuild()
    {
        dirty = true;
        Rebuild();
    }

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

    /// <summary>A point of a curve with any number of control points; exact for up to 13.</summary>
    public static Vector3 BernsteinPoint(Vector3[] controls, float t)
    {
        t = MathX.Clamp01(t);
        int degree = controls.Length - 1;
        Vector3 sum = default;
        for (int j = 0; j <= degree; j++)
            sum += controls[degree - j] * (MathF.Pow(t, degree - j) * Binomial(j, degree) * MathF.Pow(1 - t, j));
        return sum;
    }

    /// <summary>In how many ways k of n things can be chosen.</summary>
    public static int Binomial(int k, int n)
    {
        int divisor = Factorial(k) * Factorial(n - k);
        return divisor == 0 ? 0 : Factorial(n) / divisor;
    }

    public static int Factorial(int n)
    {
        int product = 1;
        for (int i = 2; i <= n; i++) product *= i;
        return product;
    }
}
