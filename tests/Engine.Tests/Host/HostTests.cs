/*
 * Checks the life of a host: its end and exit code, its log, pause and focus, and the services
 * App, Work, Rng and ProgramFolder around it. Probe components write the callbacks they get into
 * the list told, which is then compared in exact order. Tests that look at the end of a host
 * dispose it by hand; the others leave that to using.
 */
using Engine.Tests.Scene;

namespace Engine.Tests.Host;

public sealed class HostTests
{
    private readonly List<string> told = [];

    [Fact]
    public void The_end_tells_all_components_then_removes_them_and_keeps_the_first_code()
    {
        TestHost host = new();
        Probe a = Probe.On("a", told), hidden = Probe.On("hidden", told);
        hidden.Node.Active = false;
        a.Node.Persistent = true;
        host.Frame();
        told.Clear();
        a.Does["frame"] = () =>
        {
            // Quit only asks: the frame goes on to its late callback with Quitting still false,
            // and the code 4 is ignored since 3 came first.
            App.Quit(3);
            App.Quit(4);
            told.Add("quitting " + App.Quitting);
        };
        a.Does["quit"] = () => told.Add("quitting " + App.Quitting);
        host.Frame();
        Assert.True(host.QuitRequested);
        // The inactive node hears of quit and destroy but not of disable, as it was not enabled,
        // and being persistent does not spare the other. The second Dispose must add nothing.
        host.Dispose();
        host.Dispose();
        Assert.Equal(
        [
            "a frame", "quitting False", "a late", "a quit", "quitting True", "hidden quit", "a disable", "a destroy", "hidden destroy",
        ], told);
        Assert.Equal(3, host.ExitCode);
    }

    [Fact]
    public void After_the_end_nothing_is_written_to_a_writer_that_may_be_closed()
    {
        StringWriter log = new();
        new TestHost(new HostOptions { Content = new MemorySource(), Log = log }).Dispose();
        log.Dispose();
        // Log must have let go of the writer by now, as a closed StringWriter throws on a write.
        Log.Error("before the next host");
        Assert.Empty(log.ToString());
    }

    [Fact]
    public void Pause_and_focus_reach_disabled_components_of_active_nodes_once_a_change()
    {
        using TestHost host = new();
        // Only the component is disabled here and its node stays active, so it is told. The
        // repeated Pause(true) is no change, and neither is Focus(true) on a host that starts with
        // the focus.
        Probe.On("a", told).Enabled = false;
        Probe.On("hidden", told).Node.Active = false;
        told.Clear();
        host.Pause(true);
        host.Pause(true);
        host.Pause(false);
        host.Focus(true);
        host.Focus(false);
        Assert.Equal(["a pause", "a resume", "a unfocus"], told);
    }

    [Fact]
    public void Lines_reach_their_listeners_when_the_terminal_is_closed()
    {
        using StreamWriter closed = new(new ClosedTerminal()) { AutoFlush = true };
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Log = closed });
        Log.Received += entry => told.Add(entry.Text);
        Log.Info("a");
        host.Frame();
        Assert.Equal(["a"], told);
    }

    private sealed class ClosedTerminal : MemoryStream
    {
        /// <summary>
        /// AutoFlush makes the StreamWriter hand on its text with each write, so a log line fails
        /// at once and not first at disposal.
        /// </summary>
        public override void Write(ReadOnlySpan<byte> buffer) => throw new IOException();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_tests_know_what_chance_brings(bool test)
    {
        int[][] runs = new int[2][];
        // With ref, numbers stands for the element of the array, so the assignment below fills
        // runs.
        foreach (ref int[] numbers in runs.AsSpan())
        {
            using TestHost host = new(new HostOptions { Content = new MemorySource(), TestClock = test });
            numbers = [.. Enumerable.Range(0, 4).Select(_ => Rng.Shared.Range(0, int.MaxValue))];
        }
        Assert.Equal(test, runs[0].SequenceEqual(runs[1]));
    }

    [Fact]
    public void A_second_run_of_a_program_is_kept_out_of_its_folder()
    {
        string path = Directory.CreateTempSubdirectory().FullName;
        // OpenAt gives null while the folder is held, and leaving the using block frees it for the
        // next.
        using (ProgramFolder? first = ProgramFolder.OpenAt(path))
        {
            Assert.NotNull(first);
            Assert.Null(ProgramFolder.OpenAt(path));
        }
        using (ProgramFolder? next = ProgramFolder.OpenAt(path)) Assert.NotNull(next);
        // No folder can be made below a file. The program starts all the same, and tells the player.
        using (ProgramFolder? none = ProgramFolder.OpenAt(Path.Combine(path, "lock", "below"))) Assert.NotNull(none);
        Directory.Delete(path, recursive: true);
    }

    [Fact]
    public void Only_web_addresses_are_opened()
    {
        using TestHost host = new();
        // The space is escaped while $(d) stays as it is. Another scheme, a missing one and an
        // option are not opened.
        App.OpenUrl("https://example.org/a b?c=$(d)");
        App.OpenUrl("file:///etc/passwd");
        App.OpenUrl("example.org");
        App.OpenUrl("--help");
        Assert.Equal("https://example.org/a%20b?c=$(d)", Assert.Single(host.OpenedUrls));
    }

    [Fact]
    public void A_program_of_the_current_folder_is_none_of_the_systems()
    {
        Assert.True(Path.IsPathFullyQualified(App.FindProgram("sh")!));
        const string download = "fenwold-test-download";
        File.WriteAllText(download, "");
        // The file lies in the working folder, so finding it would mean that FindProgram looks
        // there.
        Assert.Null(App.FindProgram(download));
        File.Delete(download);
    }

    [Fact]
    public void Work_runs_on_the_spot_in_tests_and_a_thread_beside_them_and_both_report_what_they_throw()
    {
        using TestHost host = new();
        bool done = false;
        // In a test host Start has run the work before it returns. Thread takes a real thread,
        // which go holds back so that IsAlive can be seen as true.
        Assert.False(Work.Start("sum", () => done = true).IsAlive);
        Assert.True(done);
        using ManualResetEventSlim go = new();
        Work thread = Work.Thread("wait", () =>
        {
            go.Wait();
            throw new InvalidOperationException("on purpose");
        });
        Assert.True(thread.IsAlive);
        go.Set();
        SpinWait.SpinUntil(() => !thread.IsAlive, 5000);
        Assert.Equal("on purpose", Assert.Single(host.TakeErrors()).Message);
    }
}
