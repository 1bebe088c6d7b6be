// Nothing in the game calls these yet.
namespace Varnel.Base;

public static partial class Geometry2D
{
    /// <summary>The triangle's angle at its first point, in degrees.</summary>
    public static float AngleAtVertex(Vector2 a, Vector2 b, Vector2 c)
    {
        float ab = Vector2.Distance(a, b), ac = Vector2.Distance(a, c), bc = Vector2.Distance(b, c);
        return MathF.Acos((ab * ab + ac * ac - bc * bc) / (2 * ab * ac)) * 57.29578f;
    }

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

    public static bool InRange(float min, float value, float max) => min <= value && value <= max;

    /// <summary>How far the point is from the line through the origin in that direction.</summary>
    public static float DistanceToLine(float angle, float x, float y) => DistanceToDirection(MathF.Sin(angle), MathF.Cos(angle), x, y);

    /// <inheritdoc cref="DistanceToLine"/>
    public static float DistanceToDirection(float sin, float cos, float x, float y) =>
        MathF.Abs(sin * x - cos * y) / MathF.Sqrt(sin * sin + cos * cos);
}
