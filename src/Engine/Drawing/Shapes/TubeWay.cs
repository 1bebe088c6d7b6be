/*
 * Prepares a tube's line in three steps that build on each other: Rounded gives the points,
 * Directions the stretches between them, and Sides a vector across each stretch. All three need
 * the same closed flag, and a closed way comes without its first point repeated at the end, as
 * indices wrap round.
 */
namespace Engine;

/// <summary>The middle line of a tube: its bends and how the tube is turned along it.</summary>
internal static class TubeWay
{
    private const float DegreesPerStep = 30;

    /// <summary>Replaces each corner by a bend; points that fall together become one.</summary>
    public static Vector3[] Rounded(Vector3[] way, bool closed, float reach)
    {
        List<Vector3> points = [];
        for (int i = 0; i < way.Length; i++)
        {
            if (reach <= 0 || !closed && (i == 0 || i == way.Length - 1)) Add(way[i]);
            else Bend(way[(i + way.Length - 1) % way.Length], way[i], way[(i + 1) % way.Length]);
        }
        if (closed && Near(points[0], points[^1])) points.RemoveAt(points.Count - 1);
        return [.. points];

        void Bend(Vector3 before, Vector3 corner, Vector3 after)
        {
            Vector3 back = before - corner, on = after - corner;
            // Half the shorter stretch is the limit, so neighbouring bends cannot overlap; an
            // endless reach thus bends from half-way.
            float length = MathF.Min(reach, MathF.Min(back.Length(), on.Length()) / 2);
            Vector3 start = corner + Vector3.Normalize(back) * length, end = corner + Vector3.Normalize(on) * length;
            // A right angle turns by 90 degrees, and 90 / 30 - 0.01 rounds up to 3 steps; without
            // the 0.01, a tiny rounding error would make it 4.
            int steps = Math.Max(1, (int)MathF.Ceiling((180 - MathX.Angle(back, on)) / DegreesPerStep - 0.01f));
            for (int step = 0; step <= steps; step++)
            {
                float t = (float)step / steps;
                // Two nested blends draw a quadratic curve from start to end that is pulled
                // towards the corner.
                Add(Vector3.Lerp(Vector3.Lerp(start, corner, t), Vector3.Lerp(corner, end, t), t));
            }
        }

        void Add(Vector3 point)
        {
            // Points that coincide would give Directions a stretch of no length, which cannot be
            // normalized.
            if (points.Count == 0 || !Near(points[^1], point)) points.Add(point);
        }
    }

    /// <summary>From each point to the next.</summary>
    public static Vector3[] Directions(Vector3[] way, bool closed)
    {
        // Four points have three stretches when open and four when closed, the last leading back
        // to the start.
        Vector3[] directions = new Vector3[closed ? way.Length : way.Length - 1];
        for (int i = 0; i < directions.Length; i++) directions[i] = Vector3.Normalize(way[(i + 1) % way.Length] - way[i]);
        return directions;
    }

    /// <summary>A direction across each stretch, carried on without twisting; what a closed way twists is spread over its length.</summary>
    public static Vector3[] Sides(Vector3[] ahead, bool closed)
    {
        Vector3[] sides = new Vector3[ahead.Length];
        Vector3 first = Vector3.Cross(Vector3.UnitY, ahead[0]);
        // A vertical stretch has no cross product with the y axis, so x serves instead.
        sides[0] = first.LengthSquared() < 1e-6f ? Vector3.UnitX : Vector3.Normalize(first);
        for (int i = 1; i < sides.Length; i++) sides[i] = Vector3.Transform(sides[i - 1], MathX.FromTo(ahead[i - 1], ahead[i]));
        if (!closed) return sides;

        Vector3 end = Vector3.Transform(sides[^1], MathX.FromTo(ahead[^1], ahead[0]));
        float twist = MathF.Atan2(Vector3.Dot(Vector3.Cross(sides[0], end), ahead[0]), Vector3.Dot(sides[0], end));
        // With a twist of 40 degrees over four stretches, the sides turn back by 0, 10, 20 and 30,
        // which leaves 10 at each joint, the closing one included.
        for (int i = 1; i < sides.Length; i++)
            sides[i] = Vector3.Transform(sides[i], Quaternion.CreateFromAxisAngle(ahead[i], -twist * i / sides.Length));
        return sides;
    }

    private static bool Near(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;
}
