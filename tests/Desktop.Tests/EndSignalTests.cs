using System.Diagnostics;

namespace Desktop.Tests;

public sealed class EndSignalTests
{
    [Fact]
    public void A_request_that_is_answered_ends_nothing_and_repeated_signals_are_the_same_request()
    {
        int ended = 0;
        using EndSignals signals = new(TimeSpan.FromSeconds(1), () => ended++);
        Assert.False(signals.Received);
        Send("TERM", "HUP");
        Assert.True(SpinWait.SpinUntil(() => signals.Received, 10_000));
        Thread.Sleep(1200);
        Assert.Equal(0, ended);
        // Not the one of the keyboard: what runs in the background of a shell never gets it.
        Send("TERM");
        Assert.True(SpinWait.SpinUntil(() => ended == 1, 10_000), "asking again does not end the process");
    }

    [Fact]
    public void One_without_an_answer_ends_the_process()
    {
        int ended = 0;
        using EndSignals signals = new(TimeSpan.FromSeconds(0.2), () => ended++);
        Send("TERM");
        Assert.True(SpinWait.SpinUntil(() => ended == 1, 10_000));
    }

    /// <summary>All from one shell: on a busy machine a second one may come too late to count as the same request.</summary>
    private static void Send(params string[] signals)
    {
        // Not every machine has a program of that name, but each shell knows the command.
        string commands = string.Join(';', signals.Select(static signal => $"kill -{signal} {Environment.ProcessId}"));
        using Process kill = Process.Start("/bin/sh", ["-c", commands]);
        kill.WaitForExit();
    }
}
