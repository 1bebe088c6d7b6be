namespace Bezier;

public sealed partial class BezierCurveData
{
    /// <summary>A point on the way from a to b, which bends as far as the handles between them ask for it.</summary>
    public static Vector3 PointBetween(BezierPointData a, BezierPointData b, float t)
    {
        Vector3 from = a.position, to = b.position;
        return (IsSet(a.handle2), IsSet(b.handle1)) switch
        {
            (true, true) => CubicPoint(from, from + a.handle2, to + b.handle1, to, t),
            (true, false) => QuadraticPoint(from, from + a.handle2, to, t),
            (false, true) => QuadraticPoint(from, to + b.handle1, to, t),
            _ => LinearPoint(from, to, t),
        };

        static bool IsSet(Vector3 handle) => handle.LengthSquared() >= 1e-10f;
    }

    public static Vector3 CubicPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        t = MathX.Clamp01(t);
        float u = 1 - t;
        return u * u * u * p0 + t * (u * u * 3) * p1 + t * t * (u * 3) * p2 + t * t * t * p3;
    }

    public static Vector3 QuadraticPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t)
    {
        t = MathX.Clamp01(t);
        float u = 1 - t;
        return u * u * p0 + t * (u + u) * p1 + t * t * p2;
    }

    /// <summary>The line goes on beyond both ends.</summary>
    public static Vector3 LinearPoint(Vector3 p0, Vector3 p1, float t) => MathX.LerpFree(p0, p1, t);
}
