namespace Bezier;

/// <summary>The course of something that advances and swings to the sides meanwhile.</summary>
[AssetMenu("Movement/Movement Pattern")]
public sealed class MovementPattern : DataAsset
{
    /// <summary>A chain of more curves than this ends with the next one.</summary>
    private const int LastOfChain = 99;

    public PatternType Type;
    /// <summary>How fast the shape goes by, for each unit of the way.</summary>
    public float Frequency = 1;
    /// <summary>How far the course swings to the sides.</summary>
    public float Amplitude = 1;
    /// <summary>Where in its shape the course begins.</summary>
    public float Offset;
    /// <summary>Another seed gives another noise.</summary>
    public int Seed;
    public Curve AnimationCurve = new();
    /// <summary>Enlarges the Bézier curves, whose y runs forward and x to the side.</summary>
    public float SizeMultiplier = 1;
    public BezierCurveData? BezierCurve;
    /// <summary>Curves that follow each other: each begins where the last one ends, and then the first one again.</summary>
    public BezierCurveData?[] BezierCurveArray = [];

    /// <summary>Where the course is, counted from its start, after that much of the way.</summary>
    public Vector3 PositionAt(float distance, Vector3 forward, Vector3 right)
    {
        float x = Offset + Frequency * distance;
        return Type switch
        {
            PatternType.StraightLine => forward * distance,
            PatternType.PerlinNoise => Swing(MathX.Noise(x, Seed * 10) - 0.5f),
            PatternType.SineWave => Swing(MathF.Sin((x + x) * MathF.PI)),
            PatternType.AnimationCurve => Swing(AnimationCurve.At(x)),
            PatternType.BezierCurve when SizeMultiplier != 0 => Shape(AlongCurve(distance / SizeMultiplier)),
            PatternType.BezierCurveGroup when SizeMultiplier != 0 => Shape(AlongGroup(distance / SizeMultiplier)),
            _ => default,
        };

        Vector3 Swing(float side) => forward * distance + right * side * Amplitude;
        Vector3 Shape(Vector3 at) => (forward * at.Y + right * at.X) * SizeMultiplier;
    }

    private Vector3 AlongCurve(float distance)
    {
        if (BezierCurve == null) return default;
        float length = BezierCurve.length;
        return distance < length ? BezierCurve.PointAtDistance(distance)
            : BezierCurve.PointAtNormalized(1) + BezierCurve.PointAtDistance(distance - length);
    }

    private Vector3 AlongGroup(float distance)
    {
        Vector3 start = default;
        float passed = 0;
        // A whole round of curves that are missing or have no length leads nowhere.
        for (int i = 0, idle = 0; idle < BezierCurveArray.Length; i = (i + 1) % BezierCurveArray.Length)
        {
            idle++;
            BezierCurveData? curve = BezierCurveArray[i];
            if (curve == null) continue;
            float end = passed + curve.length;
            if (!(distance > end) || i > LastOfChain) return start + curve.PointAtDistance(distance - passed);
            if (end > passed) idle = 0;
            start += curve.EndPoint();
            passed = end;
        }
        return start;
    }
}
