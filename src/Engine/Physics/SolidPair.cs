using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Meetings of two shapes of which neither is a ball.</summary>
internal static class SolidPair
{
    public static bool Touch(in Solid a, in Solid b)
    {
        // Places are taken relative to the first shape: far from the world's origin they would be too coarse.
        bool apart = NarrowPhase.Distance(new Support(a), new Support(b), Of(a.Turn), Of(b.Turn), JVector.Zero, Of(b.Center - a.Center),
            out _, out _, out _, out float distance);
        return !apart || distance <= Solid.Touch;
    }

    /// <summary>Where the moving shape first meets the standing one, with the latter's normal.</summary>
    public static bool Meet(in Solid moving, in Solid standing, Vector3 direction, float length, out float distance, out Vector3 point,
        out Vector3 normal)
    {
        (point, normal) = (default, default);
        bool met = NarrowPhase.Sweep(new Support(standing), new Support(moving), Of(standing.Turn), Of(moving.Turn),
            Of(standing.Center - moving.Center), JVector.Zero, JVector.Zero, Of(direction),
            out JVector on, out _, out JVector outward, out distance);
        if (!met || !(distance <= length) || outward.LengthSquared() < 0.5f) return false;
        point = moving.Center + new Vector3(on.X, on.Y, on.Z);
        normal = new Vector3(outward.X, outward.Y, outward.Z);
        return true;
    }

    private static JVector Of(Vector3 v) => new(v.X, v.Y, v.Z);
    private static JQuaternion Of(Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>The shape as the library asks for it: its farthest point in a direction.</summary>
    private readonly struct Support(in Solid solid) : ISupportMappable
    {
        private readonly Vector3 half = solid.Half;
        private readonly float radius = solid.Radius;

        public void SupportMap(in JVector direction, out JVector result)
        {
            result = new JVector(MathF.CopySign(half.X, direction.X), MathF.CopySign(half.Y, direction.Y),
                MathF.CopySign(half.Z, direction.Z));
            float length = direction.Length();
            if (radius > 0 && length > 0) result += direction * (radius / length);
        }

        public void GetCenter(out JVector point) => point = JVector.Zero;
    }
}
