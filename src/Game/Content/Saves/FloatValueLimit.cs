namespace Game;

/// <summary>The range of a value with a fraction. No value is saved as one yet.</summary>
public struct FloatValueLimit
{
    public float minValue;
    public float maxValue;
    public float setToValue;
    public LimitAction action;
}
