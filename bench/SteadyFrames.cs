using System.Diagnostics;

namespace Bench;

/// <summary>Measures what comes once a frame.</summary>
internal static class SteadyFrames
{
    /// <summary>Measures a frame, which has to be quick and may allocate nothing.</summary>
    /// <param name="frame">Gets the number of the frame in its round.</param>
    public static bool Measure(int rounds, int frames, double mostMicroseconds, Action<int> frame)
    {
        (double milliseconds, _, long bytes) = Best(rounds, frames, frame);
        double best = milliseconds * 1000;
        return Measurements.Tell(best < mostMicroseconds && bytes == 0,
            $"{best:0.0} µs a frame (at most {mostMicroseconds}), {(double)bytes / frames:0.##} bytes allocated (none allowed)");
    }

    /// <summary>Milliseconds of a frame in the best round, and what the most frugal and the last round allocated.</summary>
    public static (double Milliseconds, long LeastBytes, long LastBytes) Best(int rounds, int frames, Action<int> frame)
    {
        // The best round tells what the code costs; the others also what the machine did meanwhile.
        double best = double.MaxValue;
        long least = long.MaxValue, last = 0;
        for (int round = 0; round < rounds; round++)
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread(), started = Stopwatch.GetTimestamp();
            for (int i = 0; i < frames; i++) frame(i);
            best = Math.Min(best, Stopwatch.GetElapsedTime(started).TotalMilliseconds / frames);
            last = GC.GetAllocatedBytesForCurrentThread() - allocated;
            least = Math.Min(least, last);
        }
        return (best, least, last);
    }
}
