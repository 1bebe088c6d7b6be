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

    /// <summary>How many letters have to be changed, swapped, added or left out; a wrong case counts nothing.</summary>
    private static int Distance(string a, string b)
    {
        a = a.ToUpperInvariant();
        b = b.ToUpperInvariant();
        int[,] steps = new int[a.Length + 1, b.Length + 1];
        for (int i = 0; i <= a.Length; i++) steps[i, 0] = i;
        for (int j = 0; j <= b.Length; j++) steps[0, j] = j;
        for (int i = 1; i <= a.Length; i++)
            for (int j = 1; j <= b.Length; j++)
            {
                int change = steps[i - 1, j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1);
                steps[i, j] = Math.Min(change, Math.Min(steps[i - 1, j], steps[i, j - 1]) + 1);
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1])
                    steps[i, j] = Math.Min(steps[i, j], steps[i - 2, j - 2] + 1);
            }
        return steps[a.Length, b.Length];
    }
}
