/*
 * Checks how a saved int or long is held to the limits entry that stands at the position of its
 * id. The one test builds both tables with the same entry at index 1, so each case runs through
 * applyIntLimit and applyLongLimit, and then asks for ids without a limit.
 */
namespace Game.Tests;

public class SaveValueLimitsTests
{
    /// <summary>
    /// Bounds count as inside. With min 10 above max 5 the minimum wins: 7 is below 10 and becomes
    /// 10, while 12 passes it and is cut to 5.
    /// </summary>
    [Theory]
    [InlineData(LimitAction.Clamp, 0, 100, -5, 0)]
    [InlineData(LimitAction.Clamp, 0, 100, 150, 100)]
    [InlineData(LimitAction.Clamp, 0, 100, 100, 100)]
    [InlineData(LimitAction.Clamp, 10, 5, 3, 10)]
    [InlineData(LimitAction.Clamp, 10, 5, 7, 10)]
    [InlineData(LimitAction.Clamp, 10, 5, 12, 5)]
    [InlineData(LimitAction.Zero, 0, 10, 11, 0)]
    [InlineData(LimitAction.Zero, 0, 10, 10, 10)]
    [InlineData(LimitAction.SetToValue, 1, 5, 9, 77)]
    [InlineData(LimitAction.SetToValue, 1, 5, 5, 5)]
    [InlineData(LimitAction.None, 1, 5, 9, 9)]
    public void A_value_outside_its_range_becomes_what_the_designer_chose(LimitAction action, int min, int max, int value, int expected)
    {
        SaveValueLimitsAsset limits = new()
        {
            intLimits = [default, new() { action = action, minValue = min, maxValue = max, setToValue = 77 }],
            longLimits = [default, new() { action = action, minValue = min, maxValue = max, setToValue = 77 }],
        };
        Assert.Equal(expected, limits.applyIntLimit((SaveItemId)1, value));
        Assert.Equal(expected, limits.applyLongLimit((SaveStringId)1, value));
        // Id 0 has a default entry and id 2 lies past the end of the table, and both hand the
        // value back.
        Assert.Equal(value, limits.applyIntLimit(0, value));
        Assert.Equal(value, limits.applyIntLimit((SaveItemId)2, value));
    }
}
