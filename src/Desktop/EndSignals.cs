using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Hears the system's requests to end, and keeps them from ending the process at once, until the last save is written: a terminal or
/// a session manager may send more than one.
/// </summary>
internal sealed class EndSignals : IDisposable
{
    // The last one comes when the terminal is closed.
    private static readonly PosixSignal[] Heard = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    private readonly PosixSignalRegistration[] signals;
    private volatile bool received;

    public EndSignals() => signals = Array.ConvertAll(Heard, signal => PosixSignalRegistration.Create(signal, Keep));

    public bool Received => received;

    /// <summary>Runs on a thread of its own.</summary>
    private void Keep(PosixSignalContext signal)
    {
        signal.Cancel = true;
        received = true;
    }

    public void Dispose()
    {
        foreach (PosixSignalRegistration signal in signals) signal.Dispose();
    }
}
