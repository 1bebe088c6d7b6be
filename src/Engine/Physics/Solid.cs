namespace Engine;

/// <summary>
/// A convex shape in the world: a turned box whose surface is pushed out by a radius. Without a radius it is a plain box;
/// a ball is a point with one and a capsule a line with one, so that few formulas serve them all.
/// </summary>
internal readonly record struct Solid(Vector3 Center, Quaternion Turn, Vector3 Half, float Radius)
{
    /// <summary>Surfaces that come as near as this touch.</summary>
    public const float Touch = 1e-4f;

    public bool IsBall => Half == Vector3.Zero;

    public Bounds Bounds
    {
        get
        {
            if (IsBall) return new Bounds(Center, new Vector3(Radius));
            Vector3 reach = new Bounds(Vector3.Zero, Half).Transformed(Matrix4x4.CreateFromQuaternion(Turn)).Extents;
            return new Bounds(Center, reach + new Vector3(Radius));
        }
    }

    public static Solid Capsule(Vector3 a, Vector3 b, float radius)
    {
        float length = Vector3.Distance(a, b);
        bool isLong = length > 1e-6f;
        return new Solid((a + b) / 2, isLong ? MathX.FromTo(Vector3.UnitY, b - a) : Quaternion.Identity,
            new Vector3(0, isLong ? length / 2 : 0, 0), MathF.Max(radius, 0));
    }

    public bool Touches(in Solid other)
    {
        if (other.IsBall) return Touches(other.Center, other.Radius);
        return IsBall ? other.Touches(Center, Radius) : SolidPair.Touch(this, other);
    }

    /// <summary>Where this shape, on its way in a direction of length 1, first meets a standing one.</summary>
    public bool Meet(in Solid standing, Vector3 direction, float length, out float distance, out Vector3 point, out Vector3 normal)
    {
        // A shape that comes closer than any gap that can be seen touches, though the exact answer may be a miss.
        if (IsBall)
            return standing.Meet(Center, Radius, direction, length, out distance, out point, out normal)
                || standing.Meet(Center, Radius + Touch, direction, length, out distance, out point, out normal);
        if (!standing.IsBall) return SolidPair.Meet(this, standing, direction, length, out distance, out point, out normal);
        // Seen from this shape the ball comes the other way.
        bool met = Meet(standing.Center, standing.Radius, -direction, length, out distance, out _, out normal)
            || Meet(standing.Center, standing.Radius + Touch, -direction, length, out distance, out _, out normal);
        normal = -normal;
        point = standing.Center + normal * standing.Radius;
        return met;
    }

    /// <summary>Where a flying ball first meets this shape. One that overlaps it at the start meets nothing.</summary>
    public bool Meet(Vector3 center, float radius, Vector3 direction, float length, out float distance, out Vector3 point,
        out Vector3 normal)
    {
        point = default;
        Vector3 from = ToLocal(center - Center), way = ToLocal(direction);
        float grown = Radius + radius;
        bool isFlat = grown < Touch / 10;
        if (isFlat)
        {
            if (!RoundedBox.EnterFlat(from, way, Half, length, out distance, out normal)) return false;
        }
        else
        {
            normal = default;
            if (!RoundedBox.Enter(from, way, Half, grown, length, out distance)) return false;
        }
        Vector3 at = from + way * distance, core = Vector3.Clamp(at, -Half, Half);
        if (!isFlat) normal = Vector3.Normalize(at - core);
        point = Center + Vector3.Transform(core + normal * Radius, Turn);
        normal = Vector3.Transform(normal, Turn);
        return true;
    }

    private bool Touches(Vector3 center, float radius)
    {
        Vector3 local = ToLocal(center - Center);
        float reach = Radius + radius + Touch;
        return (local - Vector3.Clamp(local, -Half, Half)).LengthSquared() <= reach * reach;
    }

    private Vector3 ToLocal(Vector3 offset) => Vector3.Transform(offset, Quaternion.Conjugate(Turn));
}
