namespace Engine;

/// <summary>One value over a clip's time. Turns are Euler degrees, so that a clip can turn a wheel more than once around.</summary>
internal sealed class ClipTrack
{
    private readonly float[] times;
    private readonly Vector4[] values;
    /// <summary>Change per second at each key; none for straight lines.</summary>
    private readonly Vector4[]? slopes;

    /// <param name="period">The length of a clip that loops; 0 for others.</param>
    public ClipTrack(TrackTarget target, List<(float Time, Vector4 Value)> keys, float period, bool smooth)
    {
        Target = target;
        Period = period;
        if (period > 0 && keys.Count > 1 && keys[^1].Time - keys[0].Time < period - 1e-4f)
            keys = [.. keys, (keys[0].Time + period, keys[0].Value)];   // a loop runs back to its first key
        times = [.. keys.Select(key => key.Time)];
        values = [.. keys.Select(key => key.Value)];
        if (smooth && keys.Count > 1) slopes = Slopes();
    }

    public TrackTarget Target { get; }
    private float Period { get; }

    public Vector4 At(float time, bool stepped)
    {
        if (Period > 0 && time < times[0]) time += Period;
        int next = 0;
        while (next < times.Length && times[next] <= time) next++;
        if (next == 0) return values[0];
        if (stepped || next == times.Length) return values[next - 1];

        Vector4 a = values[next - 1], b = values[next];
        float span = times[next] - times[next - 1], t = (time - times[next - 1]) / span;
        if (slopes is null) return Vector4.Lerp(a, b, t);
        float t2 = t * t, t3 = t2 * t;
        return a * (2 * t3 - 3 * t2 + 1) + b * (3 * t2 - 2 * t3)
            + (slopes[next - 1] * (t3 - 2 * t2 + t) + slopes[next] * (t3 - t2)) * span;
    }

    /// <summary>A movement begins and ends at rest; a loop goes through its seam as through any other key.</summary>
    private Vector4[] Slopes()
    {
        int count = times.Length;
        Vector4[] found = new Vector4[count];
        (float, float)[] points = new (float, float)[count + 2];
        for (int part = 0; part < 4; part++)
        {
            float span = times[^1] - times[0], drift = values[^1][part] - values[0][part];
            points[0] = (times[^2] - span, values[^2][part] - drift);
            for (int i = 0; i < count; i++) points[i + 1] = (times[i], values[i][part]);
            points[^1] = (times[1] + span, values[1][part] + drift);
            IReadOnlyList<CurveKey> keys = Curve.Smooth(points).Keys;
            for (int i = 0; i < count; i++) found[i][part] = keys[i + 1].Out;
        }
        if (Period <= 0) found[0] = found[^1] = Vector4.Zero;
        return found;
    }
}
