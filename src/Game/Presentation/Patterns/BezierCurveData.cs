namespace Bezier;

/// <summary>
/// A curve through points, asked by distance. It is cut into short straight pieces when it is first asked after a change;
/// who writes into its points says so with <see cref="dirty"/>.
/// </summary>
[AssetMenu("Movement/Bezier Curve")]
public sealed partial class BezierCurveData : DataAsset
{
    public BezierPointData[] points = [];
    /// <summary>Steps from one point to the next.</summary>
    public int resolution = 30;
    [Stored] private bool _close;

    private float _length;

    public List<Segment> segments { get; } = [];
    /// <summary>The pieces and the length are out of date.</summary>
    public bool dirty { get; set; } = true;

    public float length
    {
        get
        {
            if (dirty) Rebuild();
            return _length;
        }
    }

    /// <summary>The last point leads back to the first.</summary>
    public bool close
    {
        get => _close;
        set
        {
            if (value == _close) return;
            _close = value;
            dirty = true;
        }
    }

    private Vector3 StartPoint => points.Length > 0 ? points[0].position : default;

    protected override void OnLoaded() => dirty = true;

    /// <summary>
    /// Beyond its end the curve goes on from there with its own shape, without a gap if its first point is the origin.
    /// </summary>
    public Vector3 PointAtDistance(float distance)
    {
        if (distance <= 0 || length <= 0) return StartPoint;
        int rounds = 0;
        if (distance >= _length)
        {
            rounds = (int)(distance / _length);
            distance -= _length * rounds;
        }
        float passed = 0;
        Segment? segment = null;
        // The last piece stands for its end.
        for (int i = 0; i < segments.Count - 1 && segment is null; i++)
        {
            if (passed + segments[i].length > distance) segment = segments[i];
            else passed += segments[i].length;
        }
        if (_close) segment ??= segments[0];
        Vector3 end = segments[^1].endPoint;
        return segment is null ? end * (rounds + 1) : segment.PointAtDistance(distance - passed) + end * rounds;
    }

    /// <summary>The point at a share of the length: 0 is the start of the curve, 1 its last point.</summary>
    public Vector3 PointAtNormalized(float t)
    {
        if (t >= 1 && points.Length > 0) return points[^1].position;
        if (t <= 0 || length <= 0) return StartPoint;
        float passed = 0;
        Segment? segment = null;
        for (int i = 0; i < segments.Count - 1 && segment is null; i++)
        {
            float share = segments[i].length / _length;
            if (passed + share > t) segment = segments[i];
            else passed += share;
        }
        if (_close) segment ??= segments[0];
        return segment is null ? segments[^1].endPoint : segment.PointAtFraction((t - passed) * _length / segment.length);
    }

    /// <summary>The end as of the last rebuild: ask for the <see cref="length"/> first.</summary>
    public Vector3 EndPoint() => segments.Count > 0 ? segments[^1].endPoint : StartPoint;

    public void Rebuild()
    {
        _length = 0;
        segments.Clear();
        for (int i = 0; i < points.Length - 1; i++) _length += SamplePiece(points[i], points[i + 1]);
        if (_close && points.Length > 0) _length += SamplePiece(points[^1], points[0]);
        dirty = false;
    }

    /// <summary>Adds the way between two points and returns its length.</summary>
    private float SamplePiece(BezierPointData a, BezierPointData b)
    {
        float sum = 0;
        Vector3 previous = a.position;
        for (int i = 0; i <= resolution; i++)
        {
            // Without any step there is only the end.
            Vector3 point = PointBetween(a, b, resolution == 0 ? 1 : (float)i / resolution);
            Segment segment = new(previous, point);
            segments.Add(segment);
            sum += segment.length;
            previous = point;
        }
        return sum;
    }
}
