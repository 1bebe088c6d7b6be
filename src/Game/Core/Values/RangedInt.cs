namespace Game;

/// <summary>A range of whole numbers; a draw includes the lower end and leaves out the upper one.</summary>
public struct RangedInt(int minValue, int maxValue)
{
    public int MinValue = minValue;
    public int MaxValue = maxValue;

    public int Range { readonly get => MaxValue - MinValue; set => MaxValue = MinValue + value; }

    public readonly int GetRandomValue() => Rng.Shared.Range(MinValue, MaxValue);
}
