/*
 * Checks noise, rotations, stepping and the comparison of floats against values that can be worked
 * out by hand. Samples and cases are fixed, so a failure repeats.
 */
namespace Engine.Tests.Services;

public sealed class MathTests
{
    [Fact]
    public void Noise_is_smooth_even_and_the_same_each_time()
    {
        // least and most start at the opposite ends, so the samples have to move them.
        float sum = 0, least = 1, most = 0;
        for (int i = 0; i < 10_000; i++)
        {
            // x runs from -1800 to about 1900, so negative coordinates are covered too.
            float x = i * 0.37f - 1800, y = i % 100 * 0.61f, noise = MathX.Noise(x, y);
            Assert.Equal(noise, MathX.Noise(x + 0.001f, y), 0.01f);
            (sum, least, most) = (sum + noise, MathF.Min(least, noise), MathF.Max(most, noise));
        }
        Assert.Equal(0.5f, sum / 10_000, 0.02f);
        Assert.InRange(least, 0, 0.15f);
        Assert.InRange(most, 0.85f, 1);
    }

    [Fact]
    public void Rotations_blend_by_the_shorter_way()
    {
        Quaternion a = MathX.FromEuler(0, 350, 0), b = MathX.FromEuler(0, 20, 0);
        // From 350 over 0 to 20 degrees is 30; the other way round would be 330.
        Assert.Equal(30, MathX.Angle(a, b), 0.01f);
        // A quaternion and its negative are the same rotation, so the sign must not lead to the
        // long way.
        Assert.Equal(30, MathX.Angle(a, -b), 0.01f);
        foreach (Quaternion middle in new[] { MathX.Slerp(a, b, 0.5f), MathX.Blend(a, -b, 0.5f) })
            Assert.Equal(0, MathX.Angle(middle, MathX.FromEuler(0, 5, 0)), 0.01f);
        // The fraction 7 is cut to 1 and ends at b.
        Assert.Equal(0, MathX.Angle(MathX.Slerp(a, b, 7), b), 0.01f);
    }

    /// <summary>
    /// A step of 3 from 9 would reach 12, so it stops at the target 10.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 3, 3)]
    [InlineData(0, -10, 3, -3)]
    [InlineData(9, 10, 3, 10)]
    [InlineData(4, 4, 0, 4)]
    public void Steps_stop_at_the_target(float from, float to, float step, float expected)
    {
        Assert.Equal(expected, MathX.MoveTowards(from, to, step));
        Assert.Equal(new Vector3(0, expected, 0), MathX.MoveTowards(new Vector3(0, from, 0), new Vector3(0, to, 0), step));
    }

    /// <summary>
    /// The half at one million is a relative 5e-7 and passes; 1e-5 at 1 does not. Next to 0 even
    /// 1e-20 is not near.
    /// </summary>
    [Theory]
    [InlineData(1, 1.0000005f, true)]
    [InlineData(1, 1.00001f, false)]
    [InlineData(1e6f, 1000000.5f, true)]
    [InlineData(0, 1e-20f, false)]
    public void Near_is_relative(float a, float b, bool near) => Assert.Equal(near, MathX.Approximately(a, b));
}
