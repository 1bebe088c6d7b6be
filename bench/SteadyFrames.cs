using System.Diagnostics;

namespace Bench;

/// <summary>Measures what comes once a frame: it has to be quick, and may allocate nothing.</summary>
internal static class SteadyFrames
{
    /// <param name="frame">Gets the number of the frame in its round.</param>
    public static bool Measure(int rounds, int frames, double mostMicroseconds, Action<int> frame)
    {
        // The best round tells what the code costs; the others also what the machine did meanwhile.
        double best = double.MaxValue;
        long bytes = 0;
        for (int round = 0; round < rounds; round++)
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread(), started = Stopwatch.GetTimestamp();
            for (int i = 0; i < frames; i++) frame(i);
            best = Math.Min(best, Stopwatch.GetElapsedTime(started).TotalMicroseconds / frames);
            bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  {best:0.0} µs a frame (at most {mostMicroseconds}), {(double)bytes / frames:0.##} bytes allocated (none allowed)"));
        return best < mostMicroseconds && bytes == 0;
    }
}
