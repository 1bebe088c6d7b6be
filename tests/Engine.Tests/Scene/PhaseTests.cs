/*
 * Pins the order in which one frame tells its callbacks, delays, routines and removals, and what a
 * switch or an exception during a turn changes. The probes of a test write into the one list told,
 * and actions hung onto their calls act in the middle of a turn. A first frame gets the starts
 * over with; the list is then cleared, and the next frames are mostly compared with a full
 * expected list, so an extra call fails as well as a missing one.
 */
namespace Engine.Tests.Scene;

public sealed class PhaseTests
{
    private readonly List<string> told = [];

    /// <summary>
    /// Runs before the probes without an order in the frame turn and after them in the late turn,
    /// so a mix-up of the two numbers shows.
    /// </summary>
    [Order(frame: -5, late: 5)]
    private sealed class EarlyThenLate : Probe;

    [Fact]
    public void A_frame_takes_its_turns_in_this_order()
    {
        using TestHost host = new();
        Probe a = Probe.On("a", told);
        Probe early = Probe.On<EarlyThenLate>(new Node("early"), told);
        host.Frame();
        told.Clear();

        int frame = Time.FrameCount;
        // The line is logged before the message is sent but stands after it in the list: listeners
        // are told later, though before FrameCount rises, hence the 0.
        Log.Received += entry => told.Add("log " + entry.Text + " " + (Time.FrameCount - frame));
        Log.Info("line");
        Messages.Send("a", "Hear", "news");
        Overlay.On = true;
        a.Does["frame"] = () =>
        {
            // A delay of 0 still comes in this frame, after both first routine steps and before
            // the late turn, although the node is removed below.
            a.Delay("Later", 0);
            Routines.Shared.Run(Steps("routine"));
            // The segment does not matter for the first step, which comes at once; step 2 then
            // follows the late callbacks.
            Routines.Shared.Run(Steps("late routine"), Segment.Late);
            // Born during the frame turn, it gets its start and late calls in this frame, but its
            // first frame call only in the next.
            Probe.On("new", told);
            // Takes effect after the late turn, so "a late" is still told but "a overlay" is not.
            a.Remove();
        };
        host.Frame();

        Assert.Equal(
        [
            "a hear news", "log line 0",
            "early frame", "a frame", "routine 1", "late routine 1",
            "a later",
            "new start", "a late", "new late", "early late",
            "a disable", "a destroy",
            "early overlay", "new overlay",
        ], told);

        Overlay.On = false;
        told.Clear();
        host.Frame();
        Assert.Equal(["early frame", "new frame", "routine 2", "new late", "early late", "late routine 2"], told);
        Assert.True(a == null && early != null);
    }

    [Fact]
    public void What_is_switched_on_in_a_turn_waits_for_the_next_turn_and_what_is_switched_off_before_its_turn_is_skipped()
    {
        using TestHost host = new();
        Probe first = Probe.On("first", told), second = Probe.On("second", told), off = Probe.On("off", told);
        // Switched off before its first frame, it has not been started, so its start comes with
        // the first enabling below.
        off.Enabled = false;
        host.Frame();
        told.Clear();

        first.Does["frame"] = () =>
        {
            // Comes before second's own frame turn, which is therefore skipped.
            second.Node.Active = false;
            off.Enabled = true;
        };
        first.Does["late"] = () =>
        {
            // The enabling is told at once, but the late turn already under way passes second by.
            second.Node.Active = true;
            // Disabling itself tells "disable" inside the running callback, which then goes on to
            // its next line.
            first.Enabled = false;
            told.Add("first goes on");
        };
        host.Frame();
        Assert.Equal(
        [
            "first frame", "second disable", "off enable", "off start",
            "first late", "second enable", "first disable", "first goes on", "off late",
        ], told);

        told.Clear();
        host.Frame();
        Assert.Equal(["second frame", "off frame", "second late", "off late"], told);
    }

    [Fact]
    public void An_exception_ends_only_its_own_callback()
    {
        using TestHost host = new();
        Probe bad = Probe.On("bad", told);
        Probe.On("good", told);
        // The exception costs bad neither its late turn nor good its frame turn; the host keeps it
        // until TakeErrors.
        bad.Does["frame"] = () => throw new InvalidOperationException("on purpose");
        host.Frame();
        Assert.Contains("good frame", told);
        Assert.Contains("bad late", told);
        Assert.Equal("on purpose", Assert.Single(host.TakeErrors()).Message);
    }

    /// <summary>
    /// Never ends by itself; the number in each entry tells how often the routine has been resumed.
    /// </summary>
    private IEnumerator<Wait> Steps(string name)
    {
        for (int step = 1; ; step++)
        {
            told.Add(name + " " + step);
            yield return Wait.NextFrame;
        }
    }
}
