/*
 * Holds the range of one saved int; both bounds are allowed values, and setToValue counts only
 * with LimitAction.SetToValue.
 */
namespace Game;

public struct IntValueLimit
{
    public int minValue;
    public int maxValue;
    public int setToValue;
    public LimitAction action;
}
