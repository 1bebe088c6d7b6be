/*
 * Measures a host frame over 1,000 nodes with one idle component each and 20 routines that wake in
 * every frame. Since the callbacks are empty, the time is that of calling them and resuming the
 * routines.
 */
namespace Bench;

/// <summary>The engine's own share of a frame without a window: 1,000 components that do nothing when called.</summary>
internal sealed class EmptyFrame : IMeasurement
{
    private const int Frames = 2000, Rounds = 20;
    private const double MostMicroseconds = 15;

    private class Idle : Component
    {
        protected override void OnFrame() { }
    }

    /// <summary>
    /// Inherits the empty OnFrame too, so one node in five, 200 in all, has both callbacks.
    /// </summary>
    private sealed class LateIdle : Idle
    {
        protected override void OnLate() { }
    }

    public bool Run()
    {
        using EngineHost host = new(new HostOptions { Content = new MemorySource() });
        for (int i = 0; i < 1000; i++)
        {
            Node node = new("node");
            if (i % 5 == 0) node.Add<LateIdle>();
            else node.Add<Idle>();
        }
        for (int i = 0; i < 20; i++) Routines.Shared.Run(Forever());

        return SteadyFrames.Measure(Rounds, Frames, MostMicroseconds, _ => host.Frame(1 / 60f));
    }

    private static IEnumerator<Wait> Forever()
    {
        while (true) yield return Wait.NextFrame;
    }
}
