/*
 * Checks a growing value against worked numbers, with its cap and a level below zero.
 */
namespace Game.Tests;

public sealed class LevelableFloatTests
{
    /// <summary>
    /// Last level 5 caps 9: 10 + 5 * 1 = 15. Exponential 3 gives 10 + 10 * 1.1^3.
    /// </summary>
    [Theory]
    [InlineData(LevelingType.Percentage, 3, 13)]
    [InlineData(LevelingType.Percentage, 9, 15)]
    [InlineData(LevelingType.Flat, 3, 40)]
    [InlineData(LevelingType.Flat, -1, 0)]
    [InlineData(LevelingType.Exponential, 0, 20)]
    [InlineData(LevelingType.Exponential, 3, 23.31)]
    public void Grows_with_the_level_up_to_the_last_one(LevelingType type, int level, float value) =>
        Assert.Equal(value, new LevelableFloat(10, 10, type, 5).GetValue(level), 0.001f);
}
