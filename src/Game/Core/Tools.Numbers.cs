namespace Varnel.Base;

public static partial class Tools
{
    public static bool flagCheck(int value, int mask) => (value & mask) == mask;
    public static int flagSet(int value, int mask) => value | mask;
    public static int flagClear(int value, int mask) => value & ~mask;
    public static int intToFlag(int n) => 1 << n;

    /// <summary>Draws an index whose chance grows with its weight; −1 when there is none.</summary>
    public static int doRandomSelect(float[] weights) => Select(weights, Rng.Shared.Value);

    /// <inheritdoc cref="doRandomSelect(float[])"/>
    public static int doRandomSelect(float[] weights, MTRandom random) => Select(weights, random.NextUInt() / (float)uint.MaxValue);

    private static int Select(float[] weights, float drawn)
    {
        float sum = 0;
        foreach (float weight in weights) sum += weight;
        float left = sum * drawn;
        for (int i = 0; i < weights.Length; i++)
        {
            if (weights[i] > left) return i;
            left -= weights[i];
        }
        return weights.Length - 1;
    }
}
