namespace Varnel.Base;

/// <summary>Angles are in radians unless it says otherwise.</summary>
public static class Geometry2D
{
    /// <summary>Turns a point about the origin, to the left.</summary>
    public static void Rotate(ref float x, ref float y, float angle)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        (x, y) = (x * cos - y * sin, x * sin + y * cos);
    }

    /// <inheritdoc cref="Rotate(ref float, ref float, float)"/>
    public static void Rotate(ref double x, ref double y, double angle)
    {
        (double sin, double cos) = Math.SinCos(angle);
        (x, y) = (x * cos - y * sin, x * sin + y * cos);
    }

    public static Vector3 RotateToVector(float x, float y, float angle)
    {
        Rotate(ref x, ref y, angle);
        return new Vector3(x, y, 0);
    }

    public static Vector3 RotateToVector(double x, double y, double angle)
    {
        Rotate(ref x, ref y, angle);
        return new Vector3((float)x, (float)y, 0);
    }

    /// <summary>The triangle's angle at its first point, in degrees.</summary>
    public static float AngleAtVertex(Vector2 a, Vector2 b, Vector2 c)
    {
        float ab = Vector2.Distance(a, b), ac = Vector2.Distance(a, c), bc = Vector2.Distance(b, c);
        return MathF.Acos((ab * ab + ac * ac - bc * bc) / (2 * ab * ac)) * 57.29578f;
    }

    public static bool InRange(float min, float value, float max) => min <= value && value <= max;

    /// <summary>Where two stretches cross, each at least the margin (a share of its length) away from its ends.</summary>
    public static bool SegmentIntersection(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4,
        ref Vector2 crossing, float margin)
    {
        float d = (x1 - x2) * (y3 - y4) - (y1 - y2) * (x3 - x4);
        if (d == 0) return false;
        float t = ((y2 - y4) * x3 + (y3 - y2) * x4 + (y4 - y3) * x2) / d;
        if (!InRange(margin, t, 1 - margin)) return false;
        float u = ((x1 - x4) * y2 + (x2 - x1) * y4 + (x4 - x2) * y1) / d;
        if (!InRange(margin, u, 1 - margin)) return false;
        crossing = new Vector2(x1 + (x2 - x1) * (1 - t), y3 + (y4 - y3) * (1 - u));
        return true;
    }

    /// <summary>Only for triangles that turn left. The margin keeps points near the edges out.</summary>
    public static bool PointInTriangle(Vector2 a, Vector2 b, Vector2 c, Vector2 p, float margin) =>
        Cross(c - b, p - b) >= margin && Cross(a - c, p - c) >= margin && Cross(b - a, p - a) >= margin;

    /// <summary>From the line through the origin in that direction.</summary>
    public static float DistanceToLine(float angle, float x, float y) => DistanceToDirection(MathF.Sin(angle), MathF.Cos(angle), x, y);
    public static float DistanceToDirection(float sin, float cos, float x, float y) =>
        MathF.Abs(sin * x - cos * y) / MathF.Sqrt(sin * sin + cos * cos);

    private static float Cross(Vector2 u, Vector2 v) => u.X * v.Y - u.Y * v.X;
}
