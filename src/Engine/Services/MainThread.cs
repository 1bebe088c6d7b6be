/*
 * Remembers one thread's id and compares the calling thread with it.
 */
using System.Diagnostics;

namespace Engine;

/// <summary>Everything but <see cref="Work"/> runs on the main thread.</summary>
public static class MainThread
{
    /// <summary>
    /// Starts as whichever thread initialises this class, until Adopt makes its caller the main
    /// thread.
    /// </summary>
    private static int id = Environment.CurrentManagedThreadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == id;

    internal static void Adopt() => id = Environment.CurrentManagedThreadId;

    [Conditional("DEBUG")]
    internal static void Check()
    {
        if (!IsCurrent) throw new InvalidOperationException("Scene objects and assets belong to the main thread.");
    }
}
