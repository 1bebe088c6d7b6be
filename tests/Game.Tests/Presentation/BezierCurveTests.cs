/*
 * Checks how BezierCurveData measures a curve and finds points on it, by distance or by share of
 * the length. Most curves here are made of points without handles, so their lengths can be worked
 * out as plain straight lines.
 */
using System.Numerics;
using Bezier;

namespace Game.Tests;

public sealed class BezierCurveTests
{
    private static BezierPointData At(float x, float y) => new(new Vector3(x, y, 0));

    /// <summary>
    /// The curve is a straight line of length 10. Distances below zero stay at the start, and those
    /// past the end run on in the same direction, so 25 gives 25. The normalized form stops at the
    /// end instead, hence the minimum with 10.
    /// </summary>
    [Theory]
    [InlineData(-3, 0)]
    [InlineData(4, 4)]
    // The last of the thirty pieces stands for its end.
    [InlineData(9.8f, 10)]
    [InlineData(10, 10)]
    [InlineData(25, 25)]
    public void A_curve_goes_on_beyond_its_end(float distance, float y)
    {
        BezierCurveData curve = new() { points = [At(0, 0), At(0, 10)] };
        Assert.Equal(y, curve.PointAtDistance(distance).Y, 1e-4f);
        Assert.Equal(MathF.Min(y, 10), curve.PointAtNormalized(distance / 10).Y, 1e-4f);
    }

    /// <summary>
    /// A handle is an offset from its own point, and a zero handle counts as none. The number of
    /// controls therefore goes from two to three to four and back to three, and each time the
    /// result must equal the Bernstein form at 0.3.
    /// </summary>
    [Fact]
    public void Handles_bend_the_way_between_two_points()
    {
        BezierPointData a = new(new Vector3(1, 0, 2)), b = new(new Vector3(5, 1, 0));
        Vector3 out1 = new(0, 4, 0), in2 = new(-1, 3, 1);
        Check(a.position, b.position);
        a.handle2 = out1;
        Check(a.position, a.position + out1, b.position);
        b.handle1 = in2;
        Check(a.position, a.position + out1, b.position + in2, b.position);
        a.handle2 = default;
        Check(a.position, b.position + in2, b.position);

        void Check(params Vector3[] controls)
        {
            Vector3 expected = BezierCurveData.BernsteinPoint(controls, 0.3f);
            Assert.True(Vector3.Distance(expected, BezierCurveData.PointBetween(a, b, 0.3f)) < 1e-5f);
        }
    }

    [Fact]
    public void A_changed_curve_is_measured_anew()
    {
        BezierPointData middle = At(0, 3);
        BezierCurveData curve = new() { points = [At(0, 0), middle] };
        Assert.Equal(3, curve.length, 1e-4f);
        // Closing adds the way back to the first point: 3 + 3.
        curve.close = true;
        Assert.Equal(6, curve.length, 1e-4f);
        curve.close = true;
        // Setting the value that it already has must not call for a new measurement.
        Assert.False(curve.dirty);
        curve.AddPoint(At(4, 3));
        Assert.Equal(3 + 4 + 5, curve.length, 1e-4f);
        // Three units lead up to the middle point, and the other two go along X.
        Assert.Equal(2, curve.PointAtDistance(5).X, 1e-4f);
        curve.SwapWithNext(2);
        curve.SwapWithPrevious(0);
        curve.RemovePoint(middle);
        // The two swaps are asked for at the ends of the list. Whatever order they leave, the two
        // remaining points lie 5 apart, there and back.
        Assert.Equal(10, curve.length, 1e-4f);
    }

    [Fact]
    public void A_curve_without_length_stays_at_its_start()
    {
        foreach (bool close in new[] { false, true })
        {
            Assert.Equal(default, new BezierCurveData { close = close }.PointAtDistance(5));
            Assert.Equal(default, new BezierCurveData { close = close }.PointAtNormalized(1));
            BezierCurveData point = new() { points = [At(2, 1)], close = close };
            Assert.Equal([At(2, 1).position, At(2, 1).position, At(2, 1).position],
                [point.PointAtDistance(5), point.PointAtNormalized(0.5f), point.EndPoint()]);
        }
        BezierCurveData coarse = new() { points = [At(0, 0), At(0, 10)], resolution = 0 };
        // A resolution of zero must still give a length, without a division by zero.
        Assert.Equal((10, 20), (coarse.length, coarse.PointAtDistance(15).Y));
    }
}
