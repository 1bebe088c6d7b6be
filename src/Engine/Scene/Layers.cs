namespace Engine;

/// <summary>The names of the 32 layers, read before any class of the game is initialised.</summary>
public static class Layers
{
    private static Dictionary<string, int> numbers = [];

    internal static IReadOnlyDictionary<string, int> All => numbers;

    /// <summary>−1 for a name that is not in the list.</summary>
    public static int Number(string name) => numbers.GetValueOrDefault(name, -1);

    internal static void Set(Dictionary<string, int> table) => numbers = table;
}
