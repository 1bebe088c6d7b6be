using System.Diagnostics;

namespace Varnel.Base;

/// <summary>A stopwatch that runs from the moment it is made.</summary>
public sealed class RestartableStopwatch : Stopwatch
{
    public RestartableStopwatch() => Start();

    public long ElapsedMicroseconds => Elapsed.Ticks / TimeSpan.TicksPerMicrosecond;

    // Nothing in the game calls these yet.
    public float ElapsedMillisecondsFloat => ElapsedMilliseconds;
    /// <summary>In steps of a thousandth.</summary>
    public float ElapsedSeconds => (float)(ElapsedMilliseconds / 1000.0);
}
