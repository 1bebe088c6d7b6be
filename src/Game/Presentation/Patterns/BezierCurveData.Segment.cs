namespace Bezier;

public sealed partial class BezierCurveData
{
    /// <summary>A straight piece of the curve.</summary>
    public sealed class Segment
    {
        public Vector3 startPoint { get; }
        public Vector3 endPoint { get; }
        public float length { get; }
        /// <summary>Of length 1, or 0 for a piece without length.</summary>
        public Vector3 direction { get; }

        public Segment(Vector3 start, Vector3 end)
        {
            (startPoint, endPoint) = (start, end);
            Vector3 way = end - start;
            length = way.Length();
            if (length > 1e-5f) direction = way / length;
        }

        /// <summary>Distances beyond the piece give its start.</summary>
        public Vector3 PointAtDistance(float d) => d < 0 || d > length ? startPoint : startPoint + direction * d;

        /// <inheritdoc cref="PointAtDistance"/>
        public Vector3 PointAtFraction(float f) => f is >= 0 and <= 1 ? startPoint + direction * length * f : startPoint;
    }
}
