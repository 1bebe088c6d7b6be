/*
 * Builds a curve from a word or a list of points. Points are checked first, then smoothed
 * together, and slopes that the file states replace the smoothed ones last.
 */
namespace Engine;

/// <summary>Reads "linear", "ease", "arc" and lists of [time, value] or [time, value, slope before, slope after].</summary>
internal static class CurveReader
{
    public static Curve Read(Doc value)
    {
        // The keys of "arc" lie on 4t(1 - t): height 1 at 0.5, slopes 4 and -4 at the ends.
        if (value.Kind == DocKind.Text)
            return value.AsText() switch
            {
                "linear" => Curve.Linear(0, 0, 1, 1),
                "ease" => Curve.Ease(0, 0, 1, 1),
                "arc" => new Curve(new CurveKey(0, 0, 4, 4), new CurveKey(0.5f, 1, 0, 0), new CurveKey(1, 0, -4, -4)),
                _ => throw value.Fault("a curve is \"linear\", \"ease\", \"arc\" or a list of points"),
            };
        if (value.Kind != DocKind.Array) throw value.Fault("a curve is expected here");

        (float Time, float Value)[] points = [.. value.Items.Select(Point)];
        // Equal times are refused too: [0, 0], [0, 1] faults at the second point.
        for (int i = 1; i < points.Length; i++)
            if (points[i].Time <= points[i - 1].Time) throw value.Items[i].Fault("the times of a curve rise from point to point");
        if (points.Length == 0) return new Curve();
        CurveKey[] keys = [.. Curve.Smooth(points).Keys];
        // Keys and points are matched by index. [0, 0, 2, 2] sets both slopes to 2, while [0, 0]
        // keeps the smoothed ones.
        for (int i = 0; i < keys.Length; i++)
            if (value.Items[i].Items is { Count: 4 } key) keys[i] = keys[i] with { In = key[2].AsFloat(), Out = key[3].AsFloat() };
        return new Curve(keys);
    }

    private static (float Time, float Value) Point(Doc point) =>
        point.Kind == DocKind.Array && point.Items.Count is 2 or 4
            ? (point.Items[0].AsFloat(), point.Items[1].AsFloat())
            : throw point.Fault("a point of a curve is [time, value] or [time, value, slope before, slope after]");
}
