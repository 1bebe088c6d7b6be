namespace Engine;

/// <summary>Cuts flat faces, hollow outlines included, into triangles that run the same way round.</summary>
internal static class Triangulator
{
    /// <summary>Adds the triangles' corners as numbers into the list of points.</summary>
    public static void Cut(ReadOnlySpan<Vector3> points, Vector3 normal, List<int> into)
    {
        if (points.Length == 3 || points.Length == 4 && IsHollowFree(points, normal))
        {
            for (int i = 2; i < points.Length; i++) into.AddRange([0, i - 1, i]);
            return;
        }
        // Seen along the strongest axis of its normal a face keeps its form well enough.
        Vector3 strength = Vector3.Abs(normal);
        int axis = strength.X > strength.Y && strength.X > strength.Z ? 0 : strength.Y > strength.Z ? 1 : 2;
        float sign = MathF.Sign(normal[axis]);
        Vector2[] flat = new Vector2[points.Length];
        List<int> left = new(points.Length);
        for (int i = 0; i < flat.Length; i++)
        {
            flat[i] = new Vector2(points[i][(axis + 1) % 3], points[i][(axis + 2) % 3] * sign);
            left.Add(i);
        }
        // Going on behind each cut spreads the triangles over the face instead of gathering them at one corner.
        for (int at = 0, misses = 0; left.Count > 3; at++)
        {
            at %= left.Count;
            int a = left[(at + left.Count - 1) % left.Count], b = left[at], c = left[(at + 1) % left.Count];
            if (misses < left.Count && !IsEar(flat, left, a, b, c))
            {
                misses++;
                continue;
            }
            into.AddRange([a, b, c]);
            left.RemoveAt(at);
            misses = 0;
        }
        into.AddRange(left);
    }

    /// <summary>Whether both triangles behind the first corner of four look the way the face does.</summary>
    private static bool IsHollowFree(ReadOnlySpan<Vector3> p, Vector3 normal) =>
        Vector3.Dot(Vector3.Cross(p[1] - p[0], p[2] - p[0]), normal) > 0
            && Vector3.Dot(Vector3.Cross(p[2] - p[0], p[3] - p[0]), normal) > 0;

    private static bool IsEar(Vector2[] flat, List<int> left, int a, int b, int c)
    {
        if (Side(flat[a], flat[b], flat[c]) <= 0) return false;
        foreach (int other in left)
        {
            Vector2 p = flat[other];
            if (other == a || other == b || other == c || p == flat[a] || p == flat[b] || p == flat[c]) continue;
            if (Side(flat[a], flat[b], p) >= 0 && Side(flat[b], flat[c], p) >= 0 && Side(flat[c], flat[a], p) >= 0) return false;
        }
        return true;
    }

    private static float Side(Vector2 a, Vector2 b, Vector2 p) => (b.X - a.X) * (p.Y - a.Y) - (b.Y - a.Y) * (p.X - a.X);
}
