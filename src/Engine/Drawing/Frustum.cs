/*
 * Culls boxes against planes that the constructor takes from the matrix's columns; Sees stops at
 * the first plane with the whole box behind it.
 */
namespace Engine;

/// <summary>What a camera can see, as the inner sides of six planes.</summary>
internal readonly struct Frustum
{
    private readonly Vector4 left, right, bottom, top, near, far;

    /// <param name="m">From the world into the clip cube.</param>
    public Frustum(in Matrix4x4 m)
    {
        Vector4 x = Column(m.M11, m.M21, m.M31, m.M41), y = Column(m.M12, m.M22, m.M32, m.M42);
        Vector4 z = Column(m.M13, m.M23, m.M33, m.M43), w = Column(m.M14, m.M24, m.M34, m.M44);
        // A row vector times the matrix gives clip x as the dot product with column x, so -w <= x
        // turns into w + x >= 0.
        left = w + x;
        right = w - x;
        bottom = w + y;
        top = w - y;
        near = w + z;
        far = w - z;

        static Vector4 Column(float a, float b, float c, float d) => new(a, b, c, d);
    }

    public bool Sees(in Bounds box) => Inside(near, box) && Inside(far, box)
        && Inside(left, box) && Inside(right, box) && Inside(bottom, box) && Inside(top, box);

    private static bool Inside(in Vector4 plane, in Bounds box)
    {
        Vector3 normal = new(plane.X, plane.Y, plane.Z);
        // The extents add the reach of the farthest corner: -1.5 + 1 + 1 = 0.5 keeps the box. Only
        // the sign counts, so the normals need no unit length.
        return Vector3.Dot(normal, box.Center) + plane.W + Vector3.Dot(Vector3.Abs(normal), box.Extents) >= 0;
    }
}
