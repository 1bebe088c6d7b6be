/*
 * Does for 64-bit values what IntValueLimit does for ints; applyLongLimit reads it.
 */
namespace Game;

public struct LongValueLimit
{
    public long minValue;
    public long maxValue;
    public long setToValue;
    public LimitAction action;
}
