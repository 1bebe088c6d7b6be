namespace Engine;

/// <summary>A value over time: keys with slopes, held outside the first and the last one.</summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    public Curve(params CurveKey[] keys) => this.keys = [.. keys.OrderBy(static key => key.Time)];

    public IReadOnlyList<CurveKey> Keys => keys;

    public static Curve Linear(float fromTime, float fromValue, float toTime, float toValue) =>
        Smooth((fromTime, fromValue), (toTime, toValue));

    /// <summary>Starts and ends gently.</summary>
    public static Curve Ease(float fromTime, float fromValue, float toTime, float toValue) =>
        new(new CurveKey(fromTime, fromValue, 0, 0), new CurveKey(toTime, toValue, 0, 0));

    /// <summary>Slopes are chosen smooth and without overshoot.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points)
    {
        (float Time, float Value)[] sorted = [.. points.OrderBy(static point => point.Time)];
        CurveKey[] keys = new CurveKey[sorted.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            float slope = SlopeAt(sorted, i);
            keys[i] = new CurveKey(sorted[i].Time, sorted[i].Value, slope, slope);
        }
        return new Curve(keys);
    }

    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (!(time > keys[0].Time)) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;

        int after = 1;
        while (keys[after].Time <= time) after++;
        ref readonly CurveKey a = ref keys[after - 1], b = ref keys[after];
        // An endless slope marks a step.
        if (!float.IsFinite(a.Out) || !float.IsFinite(b.In)) return a.Value;
        float span = b.Time - a.Time, t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Out
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.In;
    }

    /// <summary>The weighted harmonic mean of the slopes on both sides; level at peaks, so that no value goes beyond the points.</summary>
    private static float SlopeAt((float Time, float Value)[] points, int i)
    {
        if (points.Length < 2) return 0;
        if (i == 0) return EndSlope(points, 0, 1, 2);
        if (i == points.Length - 1) return EndSlope(points, i, i - 1, i - 2);
        float before = Slope(points, i - 1, i), after = Slope(points, i, i + 1);
        if (before * after <= 0) return 0;
        float spanBefore = points[i].Time - points[i - 1].Time, spanAfter = points[i + 1].Time - points[i].Time;
        float weightBefore = 2 * spanAfter + spanBefore, weightAfter = spanAfter + 2 * spanBefore;
        return (weightBefore + weightAfter) / (weightBefore / before + weightAfter / after);
    }

    /// <summary>The slope of the parabola through the last three points, held back where it would overshoot.</summary>
    private static float EndSlope((float Time, float Value)[] points, int end, int next, int second)
    {
        float near = Slope(points, end, next);
        if (points.Length < 3) return near;
        float far = Slope(points, next, second);
        float nearSpan = MathF.Abs(points[next].Time - points[end].Time), farSpan = MathF.Abs(points[second].Time - points[next].Time);
        if (nearSpan + farSpan == 0) return 0;
        float slope = near + (near - far) * nearSpan / (nearSpan + farSpan);
        if (slope * near <= 0) return 0;
        return near * far < 0 && MathF.Abs(slope) > 3 * MathF.Abs(near) ? 3 * near : slope;
    }

    private static float Slope((float Time, float Value)[] points, int a, int b)
    {
        float span = points[b].Time - points[a].Time;
        return span == 0 ? 0 : (points[b].Value - points[a].Value) / span;
    }
}
