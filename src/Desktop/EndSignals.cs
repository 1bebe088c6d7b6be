using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Hears the system's requests to end, and keeps them from ending the process at once, until the last save is written. Whoever
/// asks again, or gets no answer because a frame hangs, ends it all the same.
/// </summary>
internal sealed class EndSignals : IDisposable
{
    // The last one comes when the terminal is closed.
    private static readonly PosixSignal[] Heard = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    /// <summary>A terminal or a session manager may send several signals for one request.</summary>
    private static readonly TimeSpan OneRequest = TimeSpan.FromSeconds(0.5);

    private readonly PosixSignalRegistration[] signals;
    private readonly Timer unanswered;
    private readonly TimeSpan patience;
    private readonly Action end;
    private long first;

    /// <param name="patience">How long a request may go without an answer; 5 seconds when nothing is said.</param>
    /// <param name="end">Ends the process at once when nothing is said.</param>
    public EndSignals(TimeSpan? patience = null, Action? end = null)
    {
        this.patience = patience ?? TimeSpan.FromSeconds(5);
        this.end = end ?? Kill;
        unanswered = new Timer(_ => this.end());
        signals = Array.ConvertAll(Heard, signal => PosixSignalRegistration.Create(signal, Keep));
    }

    /// <summary>Whether somebody has asked for the end. Reading it is the answer: from then on the program may take its time.</summary>
    public bool Received
    {
        get
        {
            if (Volatile.Read(ref first) == 0) return false;
            unanswered.Change(Timeout.Infinite, Timeout.Infinite);
            return true;
        }
    }

    /// <summary>Runs on a thread of its own.</summary>
    private void Keep(PosixSignalContext signal)
    {
        signal.Cancel = true;
        long now = Stopwatch.GetTimestamp(), known = Interlocked.CompareExchange(ref first, now, 0);
        if (known == 0) unanswered.Change(patience, Timeout.InfiniteTimeSpan);
        else if (Stopwatch.GetElapsedTime(known, now) > OneRequest) end();
    }

    private static void Kill()
    {
        Console.Error.WriteLine("The program does not end by itself and is stopped.");
        using Process own = Process.GetCurrentProcess();
        own.Kill();
    }

    public void Dispose()
    {
        foreach (PosixSignalRegistration signal in signals) signal.Dispose();
        unanswered.Dispose();
    }
}
