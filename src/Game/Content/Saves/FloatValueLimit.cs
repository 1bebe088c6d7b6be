namespace Game;

public struct FloatValueLimit
{
    public float minValue;
    public float maxValue;
    public float setToValue;
    public LimitAction action;
}
