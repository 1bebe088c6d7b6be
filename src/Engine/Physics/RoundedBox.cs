namespace Engine;

/// <summary>Exact meetings of a ray with a box around the origin and with one whose surface is pushed out by a radius.</summary>
internal static class RoundedBox
{
    /// <summary>Where the ray enters the plain box, with the normal of that face. An origin inside it never enters.</summary>
    public static bool EnterFlat(Vector3 from, Vector3 way, Vector3 half, float length, out float distance, out Vector3 normal)
    {
        (distance, normal) = (0, default);
        float enter = float.NegativeInfinity, leave = length;
        int face = 0;
        for (int axis = 0; axis < 3; axis++)
        {
            if (way[axis] == 0)
            {
                if (MathF.Abs(from[axis]) > half[axis]) return false;
                continue;
            }
            float near = (-MathF.CopySign(half[axis], way[axis]) - from[axis]) / way[axis];
            if (near > enter) (enter, face) = (near, axis);
            leave = MathF.Min(leave, near + 2 * half[axis] / MathF.Abs(way[axis]));
        }
        if (!(enter >= 0 && enter <= leave)) return false;
        distance = enter;
        normal[face] = -MathF.Sign(way[face]);
        return true;
    }

    /// <summary>
    /// Where the ray comes as near to the box as the radius. The squared distance is a parabola between the places
    /// where the ray crosses the planes of the faces, so that each stretch has an exact answer.
    /// </summary>
    public static bool Enter(Vector3 from, Vector3 way, Vector3 half, float radius, float length, out float distance)
    {
        distance = 0;
        double start = 0;
        while (true)
        {
            double end = length;
            // The parabola a t² + 2 b t + c, from the axes on which the ray is beside the box.
            double a = 0, b = 0, c = -(double)radius * radius;
            for (int axis = 0; axis < 3; axis++)
            {
                double d = way[axis], p = from[axis], reach = half[axis];
                double side;
                if (d == 0) side = p > reach ? 1 : p < -reach ? -1 : 0;
                else
                {
                    double ahead = Math.Sign(d), enter = (-ahead * reach - p) / d, leave = (ahead * reach - p) / d;
                    side = start < enter ? -ahead : start >= leave ? ahead : 0;
                    double next = start < enter ? enter : start < leave ? leave : length;
                    end = Math.Min(end, next);
                }
                if (side == 0) continue;
                double apart = p - side * reach;
                a += d * d;
                b += d * apart;
                c += apart * apart;
            }
            if (start == 0 && c < 0) return false;
            // The distance only ever shrinks and then grows.
            if (a * start + b >= 0) return false;
            double root = b * b - a * c;
            if (root >= 0 && c / (Math.Sqrt(root) - b) is var met && met <= end)
            {
                distance = (float)Math.Max(met, start);
                return true;
            }
            if (!(end < length)) return false;
            start = end;
        }
    }
}
