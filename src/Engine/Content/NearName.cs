namespace Engine;

/// <summary>Finds what somebody may have meant by a name that does not exist.</summary>
internal static class NearName
{
    /// <summary>", did you mean X?" when a name is near, else nothing.</summary>
    public static string Hint(string wrong, IEnumerable<string> names)
    {
        string? best = null;
        int least = Math.Max(wrong.Length / 3, 1) + 1;
        foreach (string name in names)
        {
            if (Math.Abs(name.Length - wrong.Length) >= least) continue;
            int distance = Distance(wrong, name);
            if (distance >= least) continue;
            least = distance;
            best = name;
        }
        return best is null ? "" : ", did you mean " + best + "?";
    }

    /// <summary>How many letters have to be changed, added or left out; a wrong case counts nothing.</summary>
    private static int Distance(string a, string b)
    {
        int[] row = [.. Enumerable.Range(0, b.Length + 1)];
        for (int i = 1; i <= a.Length; i++)
        {
            int diagonal = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int change = diagonal + (char.ToUpperInvariant(a[i - 1]) == char.ToUpperInvariant(b[j - 1]) ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[b.Length];
    }
}
