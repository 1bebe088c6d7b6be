namespace Game;

public struct DoubleValueLimit
{
    public double minValue;
    public double maxValue;
    public double setToValue;
    public LimitAction action;
}
