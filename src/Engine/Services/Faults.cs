namespace Engine;

/// <summary>Where exceptions of callbacks end: they are logged and the game goes on; tests look at what was caught.</summary>
internal static partial class Faults
{
    // A program in which nobody looks must not fill its memory with a fault of every frame.
    private const int Most = 100;

    private static readonly Lock Guard = new();
    private static List<Exception> caught = [];

    /// <summary>Keeps an exception that is already in the log.</summary>
    public static void Keep(Exception exception)
    {
        lock (Guard)
            if (caught.Count < Most) caught.Add(exception);
    }

    /// <summary>The exceptions since the last call.</summary>
    public static IReadOnlyList<Exception> Take()
    {
        lock (Guard)
        {
            if (caught.Count == 0) return [];
            List<Exception> taken = caught;
            caught = [];
            return taken;
        }
    }
}
