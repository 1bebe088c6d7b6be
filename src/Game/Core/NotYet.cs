using System.Runtime.CompilerServices;

namespace Game;

/// <summary>
/// Stands in operations that are declared before they are written. Each says so once in the log and gives a neutral answer.
/// </summary>
internal static class NotYet
{
    private static readonly HashSet<(string File, string Member)> Said = [];

    public static void Say([CallerFilePath] string file = "", [CallerMemberName] string member = "")
    {
        lock (Said)
            if (!Said.Add((file, member))) return;
        Log.Warn("Not written yet: " + Path.GetFileNameWithoutExtension(file) + "." + member);
    }

    public static T Answer<T>(T answer, [CallerFilePath] string file = "", [CallerMemberName] string member = "")
    {
        Say(file, member);
        return answer;
    }

    /// <summary>A routine that ends at once.</summary>
    public static IEnumerator<Wait> Routine([CallerFilePath] string file = "", [CallerMemberName] string member = "") =>
        Answer(Enumerable.Empty<Wait>().GetEnumerator(), file, member);
}
