namespace Engine;

/// <summary>A value over time: keys with slopes, held outside the first and the last one.</summary>
public sealed class Curve
{
    public Curve(params CurveKey[] keys) => Keys = keys;

    public IReadOnlyList<CurveKey> Keys { get; }

    public static Curve Linear(float fromTime, float fromValue, float toTime, float toValue) => throw new NotImplementedException();
    public static Curve Ease(float fromTime, float fromValue, float toTime, float toValue) => throw new NotImplementedException();

    /// <summary>Slopes are chosen smooth and without overshoot.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points) => throw new NotImplementedException();

    public float At(float time) => throw new NotImplementedException();
}
