namespace Game;

/// <summary>A range of numbers, both ends included.</summary>
public struct RangedFloat(float minValue, float maxValue)
{
    public float MinValue = minValue;
    public float MaxValue = maxValue;

    public readonly float GetRandomValue() => Rng.Shared.Range(MinValue, MaxValue);
}
