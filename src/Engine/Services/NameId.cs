using System.Collections.Concurrent;

namespace Engine;

/// <summary>Numbers for names that are looked up often: the same in every run, and never 0.</summary>
internal static class NameId
{
    private static readonly ConcurrentDictionary<int, string> Names = new();

    public static int Of(string name)
    {
        uint hash = 2166136261;
        foreach (char c in name) hash = (hash ^ c) * 16777619;
        int id = hash == 0 ? 1 : (int)hash;
        string known = Names.GetOrAdd(id, name);
        return known == name ? id
            : throw new InvalidOperationException("The names " + known + " and " + name + " share a number: rename one.");
    }

    /// <summary>The name of a number that <see cref="Of"/> has given; of others the figures.</summary>
    public static string NameOf(int id) => Names.TryGetValue(id, out string? name) ? name : id.ToString(CultureInfo.InvariantCulture);
}
