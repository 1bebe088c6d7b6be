/*
 * Checks saved numbers against the table row of their key. The int and long methods differ only in
 * table and number type; both hand the row to the generic Apply, which decides the result.
 */
namespace Game;

public sealed partial class SaveValueLimitsAsset
{
    public int applyIntLimit(SaveItemId key, int value)
    {
        // Key 0 is None; it and keys past the end of the table leave the value as it is.
        if (key <= 0 || (int)key >= intLimits.Length) return value;
        ref readonly IntValueLimit limit = ref intLimits[(int)key];
        return Apply(limit.action, value, limit.minValue, limit.maxValue, limit.setToValue);
    }

    public long applyLongLimit(SaveStringId key, long value)
    {
        if (key <= 0 || (int)key >= longLimits.Length) return value;
        ref readonly LongValueLimit limit = ref longLimits[(int)key];
        return Apply(limit.action, value, limit.minValue, limit.maxValue, limit.setToValue);
    }

    private static T Apply<T>(LimitAction action, T value, T min, T max, T setTo) where T : INumber<T>
    {
        // The action matters only outside the bounds: with a range of 0 to 10, 12 becomes 0, 10 or
        // setTo, while None keeps 12. A row of zeros therefore changes nothing.
        if (value >= min && value <= max) return value;
        return action switch
        {
            LimitAction.Zero => T.Zero,
            LimitAction.Clamp => value < min ? min : max,
            LimitAction.SetToValue => setTo,
            _ => value,
        };
    }
}
