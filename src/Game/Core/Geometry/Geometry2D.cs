namespace Varnel.Base;

/// <summary>Turns and tests in the plane. Angles are in radians unless a member says otherwise.</summary>
public static partial class Geometry2D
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

    /// <summary>Whether the point lies in the triangle, whose corners must turn left. The margin keeps points near the edges out.</summary>
    public static bool PointInTriangle(Vector2 a, Vector2 b, Vector2 c, Vector2 p, float margin) =>
        Cross(c - b, p - b) >= margin && Cross(a - c, p - c) >= margin && Cross(b - a, p - a) >= margin;

    private static float Cross(Vector2 u, Vector2 v) => u.X * v.Y - u.Y * v.X;
}
