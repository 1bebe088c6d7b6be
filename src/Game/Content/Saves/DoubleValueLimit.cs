namespace Game;

/// <summary>The range of a value with a long fraction. No value is saved as one yet.</summary>
public struct DoubleValueLimit
{
    public double minValue;
    public double maxValue;
    public double setToValue;
    public LimitAction action;
}
