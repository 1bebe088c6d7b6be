namespace Engine;

/// <summary>
/// Questions about where things are. Masks choose layers, triggers are reported like others, results come nearest
/// first and the nearest stay when the span is too short. What only touches counts too.
/// </summary>
public static class Physics
{
    /// <summary>No world is as large, and numbers stay finite.</summary>
    private const float Farthest = 1e7f;

    /// <summary>
    /// What a ball meets on its way. Colliders that it touches at the start have distance 0, the point (0, 0, 0) and a
    /// normal against the direction; so it is with all sweeps.
    /// </summary>
    public static int SweepSphere(Vector3 center, float radius, Vector3 direction, float length, int mask, Span<Hit> hits) =>
        Sweep(new Solid(center, Quaternion.Identity, Vector3.Zero, MathF.Max(radius, 0)), direction, length, mask, hits);

    /// <summary>A box along the world's axes.</summary>
    public static int SweepBox(Vector3 center, Vector3 half, Vector3 direction, float length, int mask, Span<Hit> hits) =>
        Sweep(new Solid(center, Quaternion.Identity, Vector3.Abs(half), 0), direction, length, mask, hits);

    /// <summary>A capsule between the middles of its two caps.</summary>
    public static int SweepCapsule(Vector3 a, Vector3 b, float radius, Vector3 direction, float length, int mask, Span<Hit> hits) =>
        Sweep(Solid.Capsule(a, b, radius), direction, length, mask, hits);

    public static int OverlapSphere(Vector3 center, float radius, int mask, Span<Collider?> found) =>
        Overlap(new Solid(center, Quaternion.Identity, Vector3.Zero, MathF.Max(radius, 0)), mask, found);

    public static int OverlapBox(Vector3 center, Vector3 half, int mask, Span<Collider?> found) =>
        Overlap(new Solid(center, Quaternion.Identity, Vector3.Abs(half), 0), mask, found);

    public static int OverlapCapsule(Vector3 a, Vector3 b, float radius, int mask, Span<Collider?> found) =>
        Overlap(Solid.Capsule(a, b, radius), mask, found);

    /// <summary>The nearest collider on the way; one that contains the origin is not met.</summary>
    public static bool Ray(Vector3 origin, Vector3 direction, float length, int mask, out Hit hit)
    {
        hit = default;
        return RayAll(origin, direction, length, mask, new Span<Hit>(ref hit)) > 0;
    }

    public static int RayAll(Vector3 origin, Vector3 direction, float length, int mask, Span<Hit> hits)
    {
        if (!Aim(ref direction, ref length)) return 0;
        HitList list = new(hits);
        ColliderList colliders = ColliderList.Current;
        Bounds way = Swept(new Bounds(origin, Vector3.Zero), direction * length);
        for (int i = colliders.Next(0, way); i >= 0; i = colliders.Next(i + 1, way))
            if (IsIn(mask, colliders[i]) && colliders[i].Meet(origin, direction, length, out Hit hit)) list.Add(hit);
        return list.Count;
    }

    /// <summary>The nearest collider between two points.</summary>
    public static bool Line(Vector3 a, Vector3 b, int mask, out Hit hit) => Ray(a, b - a, Vector3.Distance(a, b), mask, out hit);

    /// <summary>Gives the direction the length 1. False when there is no way to go.</summary>
    internal static bool Aim(ref Vector3 direction, ref float length)
    {
        float size = direction.Length();
        if (!(size > 1e-12f && size < float.PositiveInfinity && length > 0)) return false;
        direction /= size;
        length = MathF.Min(length, Farthest);
        return true;
    }

    private static int Sweep(in Solid moving, Vector3 direction, float length, int mask, Span<Hit> hits)
    {
        if (!Aim(ref direction, ref length)) (direction, length) = (Vector3.Zero, 0);
        HitList list = new(hits);
        ColliderList colliders = ColliderList.Current;
        Bounds way = Swept(moving.Bounds, direction * length);
        for (int i = colliders.Next(0, way); i >= 0; i = colliders.Next(i + 1, way))
        {
            if (colliders[i] is not ConvexCollider collider || !IsIn(mask, collider)) continue;
            if (moving.Touches(collider.Solid)) list.Add(new Hit { Collider = collider, Normal = -direction });
            else if (length > 0 && moving.Meet(collider.Solid, direction, length, out float distance, out Vector3 point,
                out Vector3 normal))
                list.Add(Hit.At(collider, distance, point, normal));
        }
        return list.Count;
    }

    private static int Overlap(in Solid solid, int mask, Span<Collider?> found)
    {
        int count = 0;
        ColliderList colliders = ColliderList.Current;
        Bounds within = Swept(solid.Bounds, Vector3.Zero);
        for (int i = colliders.Next(0, within); i >= 0; i = colliders.Next(i + 1, within))
        {
            if (colliders[i] is not ConvexCollider collider || !IsIn(mask, collider) || !solid.Touches(collider.Solid)) continue;
            // In the order in which they were made.
            int at = count;
            while (at > 0 && found[at - 1]!.InstanceId > collider.InstanceId) at--;
            if (at == found.Length) continue;
            if (count < found.Length) count++;
            found[at..(count - 1)].CopyTo(found[(at + 1)..]);
            found[at] = collider;
        }
        return count;
    }

    /// <summary>The box around something and its way, with room for what only touches.</summary>
    private static Bounds Swept(Bounds start, Vector3 way) =>
        new(start.Center + way / 2, start.Extents + Vector3.Abs(way / 2) + new Vector3(2 * Solid.Touch));

    private static bool IsIn(int mask, Collider collider) => (mask >> collider.Node.Layer & 1) != 0;
}
