namespace Varnel.Base;

/// <summary>Small help that the whole game uses. Here are flags in a number, and draws by weight.</summary>
/// <remarks>
/// Clocks: what time it is, by the system's clock and by the player's.<br/>
/// Interface: what lies under a point of the picture, places on a canvas, and marks on it.<br/>
/// Scene: paths of nodes, the end of objects and effects, components further up.<br/>
/// Texts: sizes in bytes, long numbers, the width of a text.<br/>
/// Durations (in Content): how long something still takes, in the player's language.<br/>
/// </remarks>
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
