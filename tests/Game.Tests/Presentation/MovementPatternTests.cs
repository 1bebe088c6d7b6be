/*
 * Checks where a MovementPattern puts something after a given distance, with Z as the way forward
 * and X as the side. The patterns are read from an asset text or built directly, and PositionAt is
 * compared with values worked out by hand.
 */
using System.Numerics;
using Bezier;

namespace Game.Tests;

public sealed class MovementPatternTests
{
    /// <summary>
    /// In a curve Y leads forward and X to the side. The group holds a way of 4 forward and one of
    /// 6 sideways, with a null and an empty curve that must be passed over.
    /// </summary>
    private const string Curves = """
        "BezierCurve": { "points": [{}, { "position": [0, 10, 0] }] },
        "BezierCurveArray": [null, { "points": [{}, { "position": [0, 4, 0] }] }, {}, { "points": [{}, { "position": [6, 0, 0] }] }]
        """;

    /// <summary>
    /// The sine with an offset of 0.25 at 0.5 is at three quarters of its wave, hence -1. The
    /// animation curve at 1 * 0.5 gives 1.5. In the group, 5 is 4 forward and 1 aside; 12 uses up
    /// both curves, 4 and 6, and the last 2 go straight ahead, which makes 6 and 6.
    /// </summary>
    [Theory]
    [InlineData(""" "Type": "None" """, 7, 0, 0)]
    [InlineData(""" "Type": "StraightLine" """, 3, 0, 3)]
    [InlineData(""" "Type": "SineWave", "Amplitude": 2 """, 0.25f, 2, 0.25f)]
    [InlineData(""" "Type": "SineWave", "Offset": 0.25 """, 0.5f, -1, 0.5f)]
    [InlineData(""" "Type": "AnimationCurve", "Frequency": 0.5, "AnimationCurve": [[0, 0], [1, 3]] """, 1, 1.5f, 1)]
    [InlineData(""" "Type": "BezierCurve", "SizeMultiplier": 2 """, 30, 0, 30)]
    [InlineData(""" "Type": "BezierCurve", "SizeMultiplier": 0 """, 30, 0, 0)]
    [InlineData(""" "Type": "BezierCurveGroup" """, 3, 0, 3)]
    [InlineData(""" "Type": "BezierCurveGroup" """, 5, 1, 4)]
    [InlineData(""" "Type": "BezierCurveGroup" """, 12, 6, 6)]
    public void A_pattern_leads_to_the_side_as_it_goes_on(string fields, float distance, float side, float forward)
    {
        string file = "{ \"type\": \"MovementPattern\", " + Curves + ", " + fields + " }";
        using TestHost host = new(new MemorySource { ["builtin/Course.asset"] = file }, typeof(GameInfo).Assembly);
        MovementPattern pattern = (MovementPattern)Assets.BuiltIn.Load("builtin/Course.asset")!;
        Vector3 at = pattern.PositionAt(distance, Vector3.UnitZ, Vector3.UnitX);
        Assert.True(Vector3.Distance(new Vector3(side, 0, forward), at) < 1e-4f, at.ToString());
    }

    /// <summary>
    /// The same seed must repeat its course exactly. With an amplitude of 2 the values stay between
    /// -1 and 1, and they must reach at least 0.2 on either side.
    /// </summary>
    [Fact]
    public void Noise_wanders_to_both_sides_and_each_seed_has_its_own()
    {
        float[] first = Course(1), other = Course(2);
        Assert.Equal(first, Course(1));
        Assert.NotEqual(first, other);
        Assert.InRange(first.Min(), -1, -0.2f);
        Assert.InRange(first.Max(), 0.2f, 1);

        static float[] Course(int seed)
        {
            MovementPattern noise = new() { Type = PatternType.PerlinNoise, Seed = seed, Amplitude = 2 };
            return [.. Enumerable.Range(0, 100).Select(i => noise.PositionAt(i * 0.3f, Vector3.UnitZ, Vector3.UnitX).X)];
        }
    }

    /// <summary>
    /// None of these chains has any length to use up, so a search for the next usable curve must
    /// stop by itself. The result is the start, not 5 straight ahead.
    /// </summary>
    [Fact]
    public void A_chain_that_leads_nowhere_has_an_end()
    {
        BezierCurveData point = new() { points = [new BezierPointData()] };
        MovementPattern pattern = new() { Type = PatternType.BezierCurveGroup };
        foreach (BezierCurveData?[] chain in new BezierCurveData?[][] { [], [null], [point, null, new()] })
        {
            pattern.BezierCurveArray = chain;
            Assert.Equal(default, pattern.PositionAt(5, Vector3.UnitZ, Vector3.UnitX));
        }
    }
}
