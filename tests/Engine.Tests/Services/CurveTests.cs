/*
 * Checks how curves run between, at and beyond their points. Smooth is held to a known parabola
 * and to the range of neighbouring points, and Ease to flat ends; explicit keys show an infinite
 * slope.
 */
namespace Engine.Tests.Services;

public sealed class CurveTests
{
    [Fact]
    public void Three_points_of_a_parabola_give_the_parabola()
    {
        // 4t(1 - t) passes through the three points; at t = 0.25 it gives 0.75, where straight
        // lines would give 0.5.
        Curve arc = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));
        for (float t = 0; t <= 1; t += 0.05f) Assert.Equal(4 * t * (1 - t), arc.At(t), 1e-5f);
    }

    [Fact]
    public void Values_are_held_outside_and_points_come_in_any_order()
    {
        Curve line = Curve.Smooth((3, 30), (1, 10), (2, 20));
        Assert.Equal([10, 10, 15, 20, 27.5f, 30, 30], new[] { -5, 1, 1.5f, 2, 2.75f, 3, 9 }.Select(line.At));
        Assert.Equal(0.5f, Curve.Ease(0, 0, 1, 1).At(0.5f));
        Assert.True(Curve.Ease(0, 0, 1, 1).At(0.1f) < 0.03f);
        // A curve without points gives 0 instead of failing.
        Assert.Equal(0, new Curve().At(1));
    }

    [Fact]
    public void Smooth_slopes_never_go_beyond_the_points()
    {
        (float, float)[] points = [(0, 0), (0.1f, 5), (1, 5), (1.1f, 4.9f), (4, 0), (4, 2), (5, 2.1f)];
        Curve curve = Curve.Smooth(points);
        for (int i = 1; i < points.Length; i++)
            for (float part = 0; part < 1; part += 0.1f)
            {
                ((float t0, float v0), (float t1, float v1)) = (points[i - 1], points[i]);
                // Two points share the time 4, a jump without a stretch between them, so that pair
                // is left out.
                if (t0 < t1) Assert.InRange(curve.At(t0 + (t1 - t0) * part), MathF.Min(v0, v1) - 1e-4f, MathF.Max(v0, v1) + 1e-4f);
            }
    }

    [Fact]
    public void An_endless_slope_is_a_step()
    {
        // The infinite slope leaving the first key holds its value 1 right up to the second key.
        Curve step = new(new CurveKey(0, 1, 0, float.PositiveInfinity), new CurveKey(1, 2, 0, 0));
        Assert.Equal([1, 1, 2], new[] { 0, 0.99f, 1 }.Select(step.At));
    }
}
