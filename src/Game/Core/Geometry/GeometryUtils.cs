namespace Varnel.Base;

public static class GeometryUtils
{
    public static Vector3 Cross(Vector3 a, Vector3 b) => Vector3.Cross(a, b);

    /// <summary>The normal of a triangle, the longer the larger the triangle is.</summary>
    public static Vector3 TriangleNormal(Vector3 p0, Vector3 p1, Vector3 p2) => Cross(p1 - p0, p2 - p0);

    // Nothing in the game calls these yet.
    public static Vector3 ClosestPointOnLine(Vector3 origin, Vector3 direction, Vector3 point)
    {
        Vector3 along = Vector3.Normalize(direction);
        return origin + along * Vector3.Dot(point - origin, along);
    }
}
